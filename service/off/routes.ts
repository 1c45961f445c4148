/*
 * Serves pack lookups by barcode or by words to a signed-in caller. The query is read before a
 * lookup is spent from the person's sixty a minute, and kept answers cost one too.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { MINUTE_MS } from '@/lib/time/instant';
import { requireCaller } from '../auth/caller';
import { Barcode, textUpTo } from '../http/fields';
import { readQuery } from '../http/input';
import { type Limit, spend } from '../limits/limits';
import type { Services } from '../services';
import { packByBarcode, packsByText } from './packs';

const LOOKUPS_A_MINUTE: Limit = { name: 'off-search', max: 60, windowMs: MINUTE_MS };

/**
 * The first shape that fits wins, so a query with both a valid barcode and q is a barcode lookup.
 */
const Lookup = v.union([
  v.object({ barcode: Barcode, retry: v.optional(v.literal('1')) }),
  v.object({ q: v.pipe(textUpTo(200), v.trim()) }),
]);

export function offRoutes(services: Services): Hono {
  const { db } = services;
  return new Hono().get('/off-search', async (c) => {
    const person = await requireCaller(c, db);
    const lookup = readQuery(c, Lookup);
    await spend(db, LOOKUPS_A_MINUTE, person.id);
    if ('q' in lookup) return c.json(await packsByText(services, lookup.q));
    return c.json(await packByBarcode(services, lookup.barcode, lookup.retry === '1'));
  });
}
