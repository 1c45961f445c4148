/*
 * Holds the sums over model calls that the cost figures are built from. SPENDING is spread into
 * each select, and DEAREST_FIRST orders by the same expressions, so lists by kind, person or model
 * count and rank alike.
 */
import { and, asc, count, desc, type SQL, type SQLWrapper, sql } from 'drizzle-orm';
import type { DaySpending, KindSpending } from '@/lib/admin/cost/wire';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';
import { dayOf, daysOf, type Period, within } from '../period';

export function sumOf(column: SQLWrapper): SQL<number> {
  // A sum over no rows is null in SQL, hence the coalesce. Number is applied because the driver
  // may hand sums over as text.
  return sql`coalesce(sum(${column}), 0)`.mapWith(Number);
}

export function failuresAmong(ok: SQLWrapper): SQL<number> {
  return sql`count(*) filter (where not ${ok})`.mapWith(Number);
}

/** What is selected of a group of model calls. */
export const SPENDING = { calls: count(), cost: sumOf(modelCalls.cost) };

/**
 * The number of calls decides between equal costs, as among models without rates, which all cost
 * 0.
 */
export const DEAREST_FIRST = [desc(SPENDING.cost), desc(SPENDING.calls)];

export async function spendingIn(db: Db, period: Period) {
  const [spending] = await db
    .select({ ...SPENDING, failures: failuresAmong(modelCalls.ok) })
    .from(modelCalls)
    .where(within(modelCalls.createdAt, period));
  return spending ?? { calls: 0, cost: 0, failures: 0 };
}

/** An entry for every day of the period, of all calls or `only` of some. */
export async function spendingByDay(db: Db, period: Period, only?: SQL): Promise<DaySpending[]> {
  const dayOfCall = dayOf(modelCalls.createdAt);
  const rows = await db
    .select({ day: dayOfCall, ...SPENDING })
    .from(modelCalls)
    .where(and(within(modelCalls.createdAt, period), only))
    .groupBy(dayOfCall);
  const byDay = new Map(rows.map((row) => [row.day, row]));
  // The query gives no row for a day without calls, so the days are taken from the period and the
  // gaps filled with zeros. This also puts them in order, which the query leaves open.
  return daysOf(period).map((day) => byDay.get(day) ?? { day, calls: 0, cost: 0 });
}

export function spendingByKind(db: Db, calls: SQL | undefined): Promise<KindSpending[]> {
  return db
    .select({ kind: modelCalls.kind, ...SPENDING })
    .from(modelCalls)
    .where(calls)
    .groupBy(modelCalls.kind)
    .orderBy(...DEAREST_FIRST, asc(modelCalls.kind));
}
