/*
 * The HTTP side of the review: it checks queries and bodies, works out who is deciding, and hands
 * over to the lists, the decisions and the gone links. The handlers that read do not ask for an
 * admin themselves and rely on the guard that the parent routes put before "/admin". Those that
 * write call requireAdmin again where they need the operator's identity for the record.
 */
import { and, eq } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import { PROPOSAL_LISTS, REJECT_REASONS } from '@/lib/admin/review/wire';
import { Barcode, Uuid } from '../../http/fields';
import { readBody, readQuery } from '../../http/input';
import { jpegReply } from '../../photos/photoReply';
import { applyProposal, markReviewed, rejectProposal } from '../../proposals/decisions';
import { ExternalId } from '../../proposals/request';
import { proposalPhotos } from '../../proposals/schema';
import type { Services } from '../../services';
import type { Operator } from '../accounts/sessions';
import { requireAdmin } from '../caller';
import { PageNumber } from '../paging';
import { listGoneLinks, type Reviewer, settleGoneLink } from './goneLinks';
import { proposalPage } from './lists';
import { replacementFinder } from './replacements';

const ListQuery = v.object({ list: v.picklist(PROPOSAL_LISTS), page: PageNumber });
/**
 * The position arrives as text of one or two digits and becomes a number: "7" gives 7, while "100"
 * or "-1" is refused.
 */
const PhotoQuery = v.object({ id: Uuid, n: v.pipe(v.string(), v.regex(/^\d{1,2}$/), v.transform(Number)) });

/**
 * The action selects the shape. A rejection must give a reason, and may say which status the
 * operator saw, so that a proposal decided in the meantime can be refused.
 */
const Decision = v.variant('action', [
  v.object({ action: v.literal('approve'), id: Uuid }),
  v.object({ action: v.literal('seen'), id: Uuid }),
  v.object({
    action: v.literal('reject'),
    id: Uuid,
    reason: v.picklist(REJECT_REASONS),
    status: v.optional(v.picklist(['pending', 'applied'])),
  }),
]);

/**
 * Removal has no "to", and settleGoneLink takes exactly that absence as the order to remove the
 * link.
 */
const Settlement = v.variant('action', [
  v.object({ action: v.literal('repoint'), code: Barcode, from: ExternalId, to: ExternalId }),
  v.object({ action: v.literal('remove-gone'), code: Barcode, from: ExternalId }),
]);

/**
 * The owner is the plain string "owner" instead of a record, so an id and a name are made up here;
 * decisions are then stored as "admin:owner".
 */
function reviewerOf(operator: Operator): Reviewer {
  const { id, name } = operator === 'owner' ? { id: 'owner', name: 'Owner' } : operator;
  return { name, decidedBy: `admin:${id}` };
}

export function reviewRoutes(services: Services): Hono {
  const { db } = services;
  // Made once for these routes, so requests share one suggester instead of building it anew.
  const findReplacement = replacementFinder(services);

  return new Hono()
    .get('/admin/proposals', async (c) => {
      const { list, page } = readQuery(c, ListQuery);
      return c.json(await proposalPage(services, list, page));
    })
    .post('/admin/proposals', async (c) => {
      const { decidedBy } = reviewerOf(await requireAdmin(c, services));
      const decision = await readBody(c, Decision);
      // The schema leaves "seen" as the one action for the last branch. A new action added to
      // Decision would end up there too, unless it gets a branch of its own.
      if (decision.action === 'reject') await rejectProposal(db, decision, decidedBy);
      else if (decision.action === 'approve') await applyProposal(db, decision.id, decidedBy);
      else await markReviewed(db, decision.id);
      return c.json({ ok: true });
    })
    .get('/admin/label-photo', async (c) => {
      const { id, n } = readQuery(c, PhotoQuery);
      const [photo] = await db
        .select({ jpeg: proposalPhotos.jpeg })
        .from(proposalPhotos)
        .where(and(eq(proposalPhotos.proposalId, id), eq(proposalPhotos.position, n)));
      return jpegReply(c, photo);
    })
    .get('/admin/barcodes', async (c) => {
      // The count is the length of the list itself, as this list is not paged.
      const gone = await listGoneLinks(services, findReplacement);
      return c.json({ counts: { gone: gone.length }, gone });
    })
    .post('/admin/barcodes', async (c) => {
      const reviewer = reviewerOf(await requireAdmin(c, services));
      await settleGoneLink(services, await readBody(c, Settlement), reviewer);
      return c.json({ ok: true });
    });
}
