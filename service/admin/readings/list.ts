/*
 * Lists the model calls of a period a page at a time, together with the number of calls of each
 * kind. One condition built from the filters serves both the total and the rows, so the paging
 * fits what is listed. The counts by kind get the period alone. Rows are then shaped for the
 * console, with the model's answer reduced to what it can show.
 */
import { and, count, desc, eq, type SQL } from 'drizzle-orm';
import type { AiReading, ReadingOutcome, ReadingsPage } from '@/lib/admin/readings/wire';
import { isFilledText, isRecord } from '@/lib/values/json';
import type { Db } from '../../db/database';
import { type CallKind, modelCallContents, modelCalls } from '../../modelCalls/schema';
import { people } from '../../people/schema';
import { notHidden } from '../../sync/deleted';
import { pageOf } from '../paging';
import { type Period, within } from '../period';

const PAGE_SIZE = 25;

interface ReadingsFilter extends Period {
  kind?: CallKind;
  outcome: ReadingOutcome;
  user?: string;
  page: number;
}

export async function readingsPage(
  db: Db,
  { kind, outcome, user, page, ...period }: ReadingsFilter,
): Promise<ReadingsPage> {
  const inPeriod = within(modelCalls.createdAt, period);
  // Filters that aren't set are undefined, which and() drops. The period always remains, so the
  // list is never unbounded.
  const wanted = and(
    inPeriod,
    kind && eq(modelCalls.kind, kind),
    outcome === 'failed' ? eq(modelCalls.ok, false) : undefined,
    user ? eq(modelCalls.personId, user) : undefined,
  );
  // The count must use the same condition as the rows. With 26 matches and 25 to a page, page 9
  // becomes page 2 with offset 25.
  const { paging, offset } = pageOf(page, PAGE_SIZE, await db.$count(modelCalls, wanted));
  return {
    ...paging,
    kinds: await countsByKind(db, inPeriod),
    analyses: await latestReadings(db, wanted, offset),
  };
}

async function countsByKind(db: Db, calls: SQL): Promise<Record<string, number>> {
  const kinds = await db
    .select({ kind: modelCalls.kind, n: count() })
    .from(modelCalls)
    .where(calls)
    .groupBy(modelCalls.kind)
    .orderBy(desc(count()), modelCalls.kind);
  // The object keeps the order of the rows, so the kind with the most calls comes first.
  return Object.fromEntries(kinds.map(({ kind, n }) => [kind, n]));
}

/** The joins are outer ones, since a call outlives both its person and its contents. */
async function latestReadings(db: Db, calls: SQL | undefined, offset: number): Promise<AiReading[]> {
  const { input, output, mediaType } = modelCallContents;
  // Whether contents are hidden is tested in the join, not in the where clause, so a hidden
  // reading still shows its row, only without contents. The id settles the order of calls made at
  // the same instant, which keeps pages from overlapping.
  const rows = await db
    .select({ call: modelCalls, name: people.name, input, output, mediaType })
    .from(modelCalls)
    .leftJoin(people, eq(people.id, modelCalls.personId))
    .leftJoin(modelCallContents, and(eq(modelCallContents.callId, modelCalls.id), notHidden('readings')))
    .where(calls)
    .orderBy(desc(modelCalls.createdAt), modelCalls.id)
    .limit(PAGE_SIZE)
    .offset(offset);

  // Nulls of the contents and the error become undefined and so drop out of the JSON, while name
  // and userId stay as null for a call without a person.
  return rows.map(({ call, name, input, output, mediaType }) => ({
    id: call.id,
    at: call.createdAt.toISOString(),
    name,
    userId: call.personId,
    kind: call.kind,
    ok: call.ok,
    ms: call.ms,
    cost: call.cost,
    models: [call.model],
    media: mediaType ? { type: mediaType } : undefined,
    error: call.error ?? undefined,
    input: input ?? undefined,
    output: output ? shownAnswer(output) : undefined,
  }));
}

/** The console knows meals and plain texts, so of a pack or its label it is told which product was read, with its table. */
function shownAnswer(output: object): object {
  const product = 'label' in output ? output.label : output;
  // Missing or empty words are skipped, and the English name stands in when name is null or
  // undefined: brand "Δέλτα" and name "Γάλα 1,5%" give "Δέλτα Γάλα 1,5%".
  const words = isRecord(product) ? [product.brand, product.name ?? product.nameEn].filter(isFilledText) : [];
  // The table is passed on even when the label names no product, and the text is then empty.
  if ('label' in output) return { text: words.join(' '), table: product };
  // An answer without brand or name, such as a meal, goes out unchanged.
  return words.length > 0 ? { text: words.join(' ') } : output;
}
