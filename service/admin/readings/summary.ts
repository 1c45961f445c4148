import { avg, count, desc, eq, sql } from 'drizzle-orm';
import type { FailureGroup, ModelFigures, ReadingsSummary } from '@/lib/admin/readings/wire';
import { sumBy } from '@/lib/values/lists';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';
import { failuresAmong, spendingIn, sumOf } from '../cost/spending';
import { type Period, within } from '../period';

/** Errors are grouped by their text, which is slow over a year of calls. The latest tell how the models do now. */
export const MOST_SUMMARIZED = 20_000;
const MOST_FAILURE_GROUPS = 10;

type Calls = ReturnType<typeof latestCalls>;

export async function readingsSummary(db: Db, period: Period): Promise<ReadingsSummary> {
  const { calls: total, failures: failedAll } = await spendingIn(db, period);
  const calls = latestCalls(db, period);
  const models = await modelFigures(db, calls);
  return {
    limited: total > MOST_SUMMARIZED,
    total,
    outcomes: { readings: sumBy(models, ({ n }) => n), failed: sumBy(models, ({ failed }) => failed), failedAll },
    failures: await failureGroups(db, calls),
    models,
  };
}

function latestCalls(db: Db, period: Period) {
  return db
    .select()
    .from(modelCalls)
    .where(within(modelCalls.createdAt, period))
    .orderBy(desc(modelCalls.createdAt))
    .limit(MOST_SUMMARIZED)
    .as('calls');
}

function failureGroups(db: Db, calls: Calls): Promise<FailureGroup[]> {
  return db
    .select({
      error: sql<string>`coalesce(${calls.error}, '')`,
      kinds: sql<string[]>`array_agg(distinct ${calls.kind})`,
      n: count(),
    })
    .from(calls)
    .where(eq(calls.ok, false))
    .groupBy(calls.error)
    .orderBy(desc(count()), calls.error)
    .limit(MOST_FAILURE_GROUPS);
}

function modelFigures(db: Db, calls: Calls): Promise<ModelFigures[]> {
  return db
    .select({
      model: calls.model,
      n: count(),
      failed: failuresAmong(calls.ok),
      ms: avg(calls.ms).mapWith(Number),
      cost: sumOf(calls.cost),
    })
    .from(calls)
    .groupBy(calls.model)
    .orderBy(desc(count()), calls.model);
}
