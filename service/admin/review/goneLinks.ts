/*
 * Finds the approved links whose product has left the shelf catalog, and lets an operator repoint
 * or remove one. The listing reduces the links in force to the one served for a barcode, then adds
 * a suggested replacement and the number of links behind it. Settling tests the same condition
 * again under the lock of the code and inserts a new applied proposal, without touching the old
 * row.
 */
import { and, eq, inArray, like } from 'drizzle-orm';
import type { GoneLink, LinkedProduct } from '@/lib/admin/review/wire';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import { groupBy } from '@/lib/values/lists';
import { Failure } from '../../http/failure';
import { approvedFor, IN_FORCE, inForceFor, servedAmong } from '../../proposals/approved';
import { type Decider, withCodeLocked } from '../../proposals/decisions';
import { type Proposal, proposals } from '../../proposals/schema';
import { hasLeftShelf, linkTo, shelfProductOf } from '../../proposals/shelfProducts';
import type { Services } from '../../services';
import type { FindReplacement } from './replacements';

export interface Reviewer {
  name: string;
  decidedBy: Decider;
}

interface Settlement {
  code: string;
  from: string;
  /** Without it the link is removed. */
  to?: string;
}

/** The approved links that barcodes go by, of those whose product the catalog no longer holds. */
export async function servedGoneLinks({ db, products }: Services): Promise<(Proposal & LinkedProduct)[]> {
  // SQL can narrow the rows to shelf targets by their prefix, but whether a product is gone is
  // asked of the loaded products, so that filter runs afterwards.
  const toShelf = await db
    .select({ code: proposals.code, target: proposals.target })
    .from(proposals)
    .where(and(IN_FORCE, like(proposals.target, `${PK_PREFIX}%`)));
  const codes = toShelf.filter(({ target }) => hasLeftShelf(products, target)).map(({ code }) => code);

  // Everything in force for these codes is read again, not just the links found above: another
  // proposal may be the one served now, and a barcode whose served target is still on the shelf
  // drops out here.
  return [...groupBy(await inForceFor(db, codes), ({ code }) => code).values()].flatMap((ofCode) => {
    const served = servedAmong(ofCode);
    return served?.target && hasLeftShelf(products, served.target) ? [{ ...served, target: served.target }] : [];
  });
}

export async function listGoneLinks(services: Services, findReplacement: FindReplacement): Promise<GoneLink[]> {
  const gone = await servedGoneLinks(services);
  const ids = gone.map(({ id }) => id);
  const agreeing = await services.db
    .select({ lead: proposals.agreesWith })
    .from(proposals)
    .where(and(eq(proposals.status, 'applied'), eq(proposals.kind, 'link'), inArray(proposals.agreesWith, ids)));

  return gone.map((link) => {
    const { id, code, target, name } = link;
    // The served link counts itself, and an applied link that names it in agreesWith adds one: a
    // lead with one agreeing link gives 2.
    const links = 1 + agreeing.filter(({ lead }) => lead === id).length;
    return { code, target, name, links, suggestion: findReplacement(link) };
  });
}

/** Done by a proposal of the operator's own, applied at once: so it shows in the history, and can be undone there. */
export async function settleGoneLink(
  { db, products }: Services,
  { code, from, to }: Settlement,
  { name: operator, decidedBy }: Reviewer,
): Promise<void> {
  const product = shelfProductOf(products, to ?? null);
  if (to && !product) throw new Failure(404, 'No such product is on the shelf');

  await withCodeLocked(db, code, async (tx) => {
    const base = await approvedFor(tx, [code]);
    // Tested inside the lock, so when two operators settle the same link, the second finds a base
    // that no longer points at "from" and gets the 409.
    if (base?.source !== 'link' || base.link.target !== from || !hasLeftShelf(products, from)) {
      throw new Failure(409, 'This barcode does not point at a product that left the shelf');
    }
    const decidedAt = new Date();
    // Without a product the row carries no target, just the name of the link that it removes.
    // Setting reviewedAt along with decidedAt puts it in the history at once, not among the
    // automatic ones.
    await tx.insert(proposals).values({
      ...(product ? linkTo(product) : { name: base.link.name }),
      kind: 'link',
      code,
      operator,
      base,
      checks: [],
      status: 'applied',
      decidedBy,
      decidedAt,
      reviewedAt: decidedAt,
    });
  });
}
