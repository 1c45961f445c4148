import { and, count, desc, eq, type SQL, type SQLWrapper, sql } from 'drizzle-orm';
import type { PeopleFilters, PeoplePage, PeopleSort, PeopleStatus, PersonRow } from '@/lib/admin/people/wire';
import { instantOf } from '@/lib/time/instant';
import { collate } from '@/lib/values/text/collate';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';
import { type Person, people } from '../../people/schema';
import { SPENDING } from '../cost/spending';
import { activeDays } from '../home/habits';
import { pageOf } from '../paging';
import { type Period, within } from '../period';
import { factsOf } from './person';

const PAGE_SIZE = 25;

const HAVING_STATUS: Record<PeopleStatus, SQL | undefined> = {
  all: undefined,
  active: eq(people.inactive, false),
  inactive: eq(people.inactive, true),
  trusted: eq(people.trusted, true),
};

const ASCENDING: Record<PeopleSort, (a: PersonRow, b: PersonRow) => number> = {
  name: (a, b) => collate(a.name, b.name),
  lastSeen: (a, b) => instantOf(a.lastSeen) - instantOf(b.lastSeen),
  created: (a, b) => instantOf(a.createdAt) - instantOf(b.createdAt),
  activeDays: (a, b) => a.activeDays - b.activeDays,
  calls: (a, b) => a.calls - b.calls,
  cost: (a, b) => a.cost - b.cost,
};

/** Searched and sorted here: what a database makes of Greek capitals and accents depends on how it was set up. */
export async function peoplePage(db: Db, query: Period & PeopleFilters): Promise<PeoplePage> {
  const { q, status, sort, dir, page } = query;
  // The sort is stable, so this order settles its ties in the same way on every page.
  const everyone = await db
    .select()
    .from(people)
    .where(HAVING_STATUS[status])
    .orderBy(desc(people.createdAt), people.id);
  const wanted = fold(q);
  const matching = everyone.filter(({ name, email }) => fold(name, email).includes(wanted));

  // Figures are slow to count, so beyond the page only the one that decides the order is.
  let rows = matching.map(withoutFigures);
  if (sort === 'activeDays') rows = await withActiveDays(db, rows, query);
  if (sort === 'calls' || sort === 'cost') rows = await withSpending(db, rows, query);
  const sign = dir === 'asc' ? 1 : -1;
  rows.sort((a, b) => sign * ASCENDING[sort](a, b));

  const { paging, offset } = pageOf(page, PAGE_SIZE, rows.length);
  const shown = await withActiveDays(db, rows.slice(offset, offset + PAGE_SIZE), query);
  return { ...paging, people: await withSpending(db, shown, query) };
}

/** The last letter typed in capitals becomes a final sigma, though the name may go on. */
function fold(...texts: string[]): string {
  return foldMarks(...texts).replaceAll('ς', 'σ');
}

function withoutFigures(person: Person): PersonRow {
  return { ...factsOf(person), lastSeen: person.lastSeenAt?.toISOString() ?? null, activeDays: 0, calls: 0, cost: 0 };
}

/** The ids go as one array: there may be more of them than a statement has parameters. */
function isAmong(personId: SQLWrapper, rows: PersonRow[]): SQL {
  return sql`${personId} = any(${sql.param(rows.map(({ id }) => id))}::uuid[])`;
}

async function withActiveDays(db: Db, rows: PersonRow[], period: Period): Promise<PersonRow[]> {
  const active = activeDays(db, period);
  const activity = await db
    .select({ id: active.personId, days: count() })
    .from(active)
    .where(isAmong(active.personId, rows))
    .groupBy(active.personId);
  const daysOf = new Map(activity.map(({ id, days }) => [id, days]));
  return rows.map((row) => ({ ...row, activeDays: daysOf.get(row.id) ?? 0 }));
}

async function withSpending(db: Db, rows: PersonRow[], period: Period): Promise<PersonRow[]> {
  const spending = await db
    .select({ id: modelCalls.personId, ...SPENDING })
    .from(modelCalls)
    .where(and(isAmong(modelCalls.personId, rows), within(modelCalls.createdAt, period)))
    .groupBy(modelCalls.personId);
  const spentBy = new Map(spending.map(({ id, ...spent }) => [id, spent]));
  return rows.map((row) => ({ ...row, ...spentBy.get(row.id) }));
}
