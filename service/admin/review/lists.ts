/*
 * Builds one page of the review lists. The filters and orders in LISTS drive both the counts and
 * the rows, so a proposal is counted by the same condition that lists it. For the rows of the
 * page, related proposals and photo positions are fetched in a few queries, and describe then
 * works from these without asking the database again for each row.
 */
import { and, asc, count, desc, eq, inArray, isNotNull, isNull, lt, or, sql } from 'drizzle-orm';
import { alias } from 'drizzle-orm/pg-core';
import type { ProposalList, ProposalPage } from '@/lib/admin/review/wire';
import type { Db } from '../../db/database';
import { people } from '../../people/schema';
import { inForceFor } from '../../proposals/approved';
import { type Proposal, proposalPhotos, proposals } from '../../proposals/schema';
import type { Services } from '../../services';
import { pageOf } from '../paging';
import { codesOf, describe, type Surroundings } from './describe';

const PAGE_SIZE = 20;

/** What has waited longest comes first, and of the rest the latest. */
const LISTS = {
  pending: { holds: eq(proposals.status, 'pending'), order: asc(proposals.createdAt) },
  auto: { holds: and(eq(proposals.status, 'applied'), isNull(proposals.reviewedAt)), order: desc(proposals.decidedAt) },
  history: { holds: isNotNull(proposals.reviewedAt), order: desc(proposals.decidedAt) },
};

export async function proposalCounts(db: Db): Promise<ProposalPage['counts']> {
  const sizeOf = (list: ProposalList) => db.$count(proposals, LISTS[list].holds);
  return { pending: await sizeOf('pending'), auto: await sizeOf('auto'), history: await sizeOf('history') };
}

/**
 * A subquery tied to the outer row: it counts what the same person sent before this proposal and
 * which now has the given status. A proposal without a person compares with null, matches nothing
 * and counts 0.
 */
function makersEarlier(db: Db, status: Proposal['status']) {
  const earlier = alias(proposals, 'earlier');
  const isEarlier = and(eq(earlier.personId, proposals.personId), lt(earlier.createdAt, proposals.createdAt));
  const counted = db
    .select({ count: count() })
    .from(earlier)
    .where(and(isEarlier, eq(earlier.status, status)));
  // Wrapped in raw sql the count loses its own conversion, and Postgres sends a bigint as text, so
  // it is mapped to a number here.
  return sql`${counted}`.mapWith(Number);
}

/**
 * Related proposals are found in both directions: those filed under a code or target of the page,
 * and those that point at one of its codes. Without the second half, a shelf table would not find
 * the link that is its partner.
 */
async function surroundingsOf({ db, products }: Services, listed: Proposal[]): Promise<Surroundings> {
  const codes = listed.flatMap((proposal) => codesOf(products, proposal));
  const targets = listed.flatMap(({ target }) => target ?? []);
  const isRelated = or(inArray(proposals.code, [...codes, ...targets]), inArray(proposals.target, codes));
  return {
    inForce: await inForceFor(db, codes),
    waiting: await db.select().from(proposals).where(and(LISTS.pending.holds, isRelated)),
  };
}

function photosOf(db: Db, listed: Proposal[]) {
  const { proposalId, position } = proposalPhotos;
  const ids = listed.map(({ id }) => id);
  return db.select({ proposalId, position }).from(proposalPhotos).where(inArray(proposalId, ids)).orderBy(position);
}

export async function proposalPage(services: Services, list: ProposalList, asked: number): Promise<ProposalPage> {
  const { db } = services;
  // The counts come first because the paging needs the total: with 21 waiting, asking for page 9
  // gives page 2, which starts after 20 rows.
  const counts = await proposalCounts(db);
  const { paging, offset } = pageOf(asked, PAGE_SIZE, counts[list]);
  // The left join keeps proposals that an operator made, which have no person. The id breaks ties
  // between equal times, so that a row neither repeats nor goes missing between pages.
  const rows = await db
    .select({
      proposal: proposals,
      maker: { name: people.name, trusted: people.trusted },
      makerApplied: makersEarlier(db, 'applied'),
      makerRejected: makersEarlier(db, 'rejected'),
    })
    .from(proposals)
    .leftJoin(people, eq(people.id, proposals.personId))
    .where(LISTS[list].holds)
    .orderBy(LISTS[list].order, proposals.id)
    .limit(PAGE_SIZE)
    .offset(offset);

  const listed = rows.map(({ proposal }) => proposal);
  const around = await surroundingsOf(services, listed);
  const photos = await photosOf(db, listed);
  // What remains in record are the two counts of the maker's earlier proposals. The name falls
  // back to the operator, and is null when the row has neither.
  const described = rows.map(({ proposal, maker, ...record }) => ({
    ...describe(services, proposal, around),
    ...record,
    maker: maker?.name ?? proposal.operator,
    trusted: maker?.trusted,
    photos: photos.filter(({ proposalId }) => proposalId === proposal.id).map(({ position }) => position),
  }));
  return { counts, proposals: described, ...paging };
}
