/*
 * Builds the report on one person for a period, from the person's row, the days, the spending by
 * kind, the links they proposed and their latest model calls. The row is looked up first and
 * passes through found, and the remaining queries then run one after another, each awaited in
 * turn. Days, kinds and recent calls are bounded by the period, while the links are counted over
 * all time.
 */
import { and, count, desc, eq, isNotNull, type SQL } from 'drizzle-orm';
import type { PersonFacts, PersonReport, RecentCall } from '@/lib/admin/people/wire';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';
import { type Person, people } from '../../people/schema';
import { proposals } from '../../proposals/schema';
import { appOpens } from '../../usage/schema';
import { spendingByDay, spendingByKind } from '../cost/spending';
import { countsByDay, dayOf, type Period, within } from '../period';
import { found } from './access';

const RECENT_CALLS = 12;

export function factsOf({ id, name, email, trusted, inactive, createdAt }: Person): PersonFacts {
  return { id, name, email, trusted, inactive, createdAt: createdAt.toISOString() };
}

export async function personReport(db: Db, id: string, period: Period): Promise<PersonReport> {
  // An unknown id gives no rows and leaves person undefined, which found receives before the
  // queries below start.
  const [person] = await db.select().from(people).where(eq(people.id, id));
  return {
    person: factsOf(found(person)),
    days: await perDay(db, id, period),
    kinds: await spendingByKind(db, callsOf(id, period)),
    proposals: await linksByStatus(db, id),
    recent: await recentCalls(db, id, period),
  };
}

/**
 * Given two conditions, and() yields one. The undefined in the type is for a call without
 * conditions, so the filter can't fall away here.
 */
function callsOf(id: string, period: Period): SQL | undefined {
  return and(eq(modelCalls.personId, id), within(modelCalls.createdAt, period));
}

async function perDay(db: Db, id: string, period: Period): Promise<PersonReport['days']> {
  const spending = await spendingByDay(db, period, eq(modelCalls.personId, id));
  // The same expression is selected and grouped by, so opens fall on Greek days: one at 22:30 UTC
  // on 30 June counts for 1 July.
  const openDay = dayOf(appOpens.at);
  const opens = await db
    .select({ day: openDay, n: count() })
    .from(appOpens)
    .where(and(eq(appOpens.personId, id), within(appOpens.at, period)))
    .groupBy(openDay);

  const opensOn = countsByDay(opens);
  // The spending rows decide which days appear, and a day without opens gets 0.
  return spending.map((spent) => ({ ...spent, opens: opensOn(spent.day) }));
}

/** A link without a target only reports another as wrong. */
async function linksByStatus(db: Db, id: string): Promise<Record<string, number>> {
  const counted = await db
    .select({ status: proposals.status, links: count() })
    .from(proposals)
    .where(and(eq(proposals.personId, id), eq(proposals.kind, 'link'), isNotNull(proposals.target)))
    .groupBy(proposals.status)
    .orderBy(proposals.status);
  // A status that no link has is missing from the record rather than 0.
  return Object.fromEntries(counted.map(({ status, links }) => [status, links]));
}

async function recentCalls(db: Db, id: string, period: Period): Promise<RecentCall[]> {
  const calls = await db
    .select()
    .from(modelCalls)
    .where(callsOf(id, period))
    .orderBy(desc(modelCalls.createdAt))
    .limit(RECENT_CALLS);
  return calls.map(({ createdAt, kind, ok, cost }) => ({ at: createdAt.toISOString(), kind, ok, cost }));
}
