/*
 * Reads a person's long lists piece by piece for the account export. Each function returns an
 * async generator, so no query runs until somebody iterates, and one page or month is fetched at a
 * time. Meals go month by month, while the other lists share `paged`.
 */
import { and, eq } from 'drizzle-orm';
import type { Meal } from '@/lib/meal/records';
import { type Db, inSnapshot } from '../db/database';
import { feedback } from '../feedback/schema';
import type { Person } from '../people/schema';
import { photos } from '../photos/schema';
import { notHidden } from '../sync/deleted';
import { readMonth, readVersions } from '../sync/months';
import { appOpens, events } from '../usage/schema';

const ROWS_PER_PAGE = 1000;

interface OrderedQuery<Row> {
  $dynamic(): { limit(rows: number): { offset(rows: number): PromiseLike<Row[]> } };
}

/**
 * The query needs a fixed order, or pages could repeat or skip rows. A page that is not full ends
 * the list: 2000 rows give two full pages and an empty one, and no rows give one empty page.
 */
export async function* paged<Row>(query: OrderedQuery<Row>): AsyncGenerator<Row[]> {
  for (let offset = 0; ; offset += ROWS_PER_PAGE) {
    const page = await query.$dynamic().limit(ROWS_PER_PAGE).offset(offset);
    yield page;
    if (page.length < ROWS_PER_PAGE) return;
  }
}

export async function* mealsOf(db: Db, person: Person): AsyncGenerator<Meal[]> {
  for (const { key } of await readVersions(db, person.id)) {
    // Each month has a snapshot of its own, so none stays open for the whole export. Tombstones
    // are dropped, and such a month may yield an empty list.
    const { meals } = await inSnapshot(db, (tx) => readMonth(tx, person.id, key));
    yield meals.filter((meal) => !meal.deletedAt);
  }
}

/** The app hands the export on as text, so photos are listed and not included. */
export function photosOf(db: Db, person: Person) {
  const { id, createdAt, personId } = photos;
  const shown = and(eq(personId, person.id), notHidden('photos'));
  return paged(db.select({ id, createdAt }).from(photos).where(shown).orderBy(id));
}

export function eventsOf(db: Db, person: Person) {
  const { id, name, at, props, device, platform, appVersion, personId } = events;
  const fields = { name, at, props, device, platform, appVersion };
  return paged(db.select(fields).from(events).where(eq(personId, person.id)).orderBy(id));
}

export function appOpensOf(db: Db, person: Person) {
  const { at, personId } = appOpens;
  return paged(db.select({ at }).from(appOpens).where(eq(personId, person.id)).orderBy(at));
}

export function feedbackOf(db: Db, person: Person) {
  const { text, createdAt, personId } = feedback;
  return paged(db.select({ text, createdAt }).from(feedback).where(eq(personId, person.id)).orderBy(createdAt));
}
