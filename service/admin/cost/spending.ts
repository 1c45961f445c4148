import { asc, count, desc, type SQL, type SQLWrapper, sql } from 'drizzle-orm';
import type { KindSpending } from '@/lib/admin/cost/wire';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';

export function sumOf(column: SQLWrapper): SQL<number> {
  return sql`coalesce(sum(${column}), 0)`.mapWith(Number);
}

export function failuresAmong(ok: SQLWrapper): SQL<number> {
  return sql`count(*) filter (where not ${ok})`.mapWith(Number);
}

/** What is selected of a group of model calls. */
export const SPENDING = { calls: count(), cost: sumOf(modelCalls.cost) };

export const DEAREST_FIRST = [desc(SPENDING.cost), desc(SPENDING.calls)];

export function spendingByKind(db: Db, calls: SQL | undefined): Promise<KindSpending[]> {
  return db
    .select({ kind: modelCalls.kind, ...SPENDING })
    .from(modelCalls)
    .where(calls)
    .groupBy(modelCalls.kind)
    .orderBy(...DEAREST_FIRST, asc(modelCalls.kind));
}
