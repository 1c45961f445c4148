/*
 * Builds the HTTP routes for looking up a barcode's approved link, for making and withdrawing
 * proposals, and for following what became of them. Each handler awaits requireCaller before it
 * reads any input, and the proposal routes pass on the person it returns, so whose proposals are
 * meant is not taken from the query or body.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { requireCaller } from '../auth/caller';
import { Barcode, PHOTO_BODY_BYTES, Uuid } from '../http/fields';
import { readBody, readQuery } from '../http/input';
import type { Services } from '../services';
import { approvedFor } from './approved';
import { acknowledge, myProposals, withdrawLink } from './mine';
import { propose } from './propose';
import { ProposalRequest } from './request';
import { linkTo, shelfProductOf } from './shelfProducts';

const OfCode = v.object({ code: Barcode });
const Seen = v.object({ ids: v.array(Uuid) });
/**
 * "a,,b" is split into "a" and "b" before the Uuid check. A missing ids gives an empty list;
 * without the filter it would be one empty string and fail.
 */
const Asked = v.object({
  ids: v.pipe(
    v.optional(v.string(), ''),
    v.transform((ids) => ids.split(',').filter(Boolean)),
    v.array(Uuid),
  ),
});

export function proposalRoutes(services: Services): Hono {
  const { db, products } = services;
  return new Hono()
    .get('/barcodes', async (c) => {
      await requireCaller(c, db);
      const { code } = readQuery(c, OfCode);
      const approved = await approvedFor(db, [code]);
      // Covers both a code with nothing approved and one whose approved entry is a table.
      if (approved?.source !== 'link') return c.json({ link: null });
      // A device has no food for a listing that was merged into another.
      const product = shelfProductOf(products, approved.link.target);
      // A product that is found gives its present id and name, and otherwise the stored link goes
      // out unchanged, with a null target if it has none.
      return c.json({ link: { code, ...(product ? linkTo(product) : approved.link) } });
    })
    .post('/proposals', async (c) => {
      const person = await requireCaller(c, db);
      return c.json(await propose(services, person, await readBody(c, ProposalRequest, PHOTO_BODY_BYTES)));
    })
    .post('/proposals/withdraw', async (c) => {
      const person = await requireCaller(c, db);
      await withdrawLink(db, person, (await readBody(c, OfCode)).code);
      return c.json({ ok: true });
    })
    .get('/proposals/mine', async (c) => {
      const person = await requireCaller(c, db);
      return c.json(await myProposals(db, person, readQuery(c, Asked).ids));
    })
    .post('/proposals/seen', async (c) => {
      const person = await requireCaller(c, db);
      await acknowledge(db, person, (await readBody(c, Seen)).ids);
      return c.json({ ok: true });
    });
}
