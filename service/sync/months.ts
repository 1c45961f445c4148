import { randomInt } from 'node:crypto';
import { and, eq, inArray } from 'drizzle-orm';
import type { MonthKey } from '@/lib/diary/monthKeys';
import type { MonthSnapshot } from '@/lib/diary/sync/wire';
import type { Meal, MealFields, MealItem } from '@/lib/meal/records';
import { chunk, groupBy } from '@/lib/values/lists';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { photos } from '../photos/schema';
import { mealItems, meals, months } from './schema';

/** Keeps a statement well under the number of parameters that PostgreSQL takes. */
const ROWS_PER_STATEMENT = 1000;

/** As many as the column holds. */
const VERSIONS = 2 ** 31;

export interface Month {
  key: MonthKey;
  /** 0 for a month that was never written. */
  version: number;
  meals: Meal[];
}

export function withItems(records: MealFields[], items: MealItem[]): Meal[] {
  const itemsOf = groupBy(items, (item) => item.mealId);
  return records.map((meal) => ({ ...meal, items: itemsOf.get(meal.id) ?? [] }));
}

/** A backup can be older than a photo, so the device that still has one is asked for it. */
export async function snapshotOf(db: Db, personId: string, month: Month): Promise<MonthSnapshot> {
  const named = month.meals.filter((meal) => meal.photoRemotePath && !meal.deletedAt).map((meal) => meal.id);
  const stored =
    named.length > 0
      ? await db
          .select({ id: photos.id })
          .from(photos)
          .where(and(eq(photos.personId, personId), inArray(photos.id, named)))
      : [];
  const storedIds = new Set(stored.map((photo) => photo.id));
  const missingPhotos = named.filter((id) => !storedIds.has(id));
  return {
    meals: month.meals.map(({ items: _items, ...fields }) => fields),
    items: month.meals.flatMap((meal) => meal.items),
    updatedAt: String(month.version),
    ...(missingPhotos.length > 0 && { missingPhotos }),
  };
}

export function readVersions(db: Db, personId: string) {
  return db
    .select({ key: months.month, version: months.version })
    .from(months)
    .where(eq(months.personId, personId))
    .orderBy(months.month);
}

/** Three reads that must agree: call it in a snapshot, or in the person's turn. */
export async function readMonth(tx: Db, personId: string, key: MonthKey): Promise<Month> {
  const [month] = await tx
    .select({ version: months.version })
    .from(months)
    .where(inMonth(months, personId, key));
  if (!month) return { key, version: 0, meals: [] };

  const mealRows = await tx
    .select({ record: meals.record })
    .from(meals)
    .where(inMonth(meals, personId, key))
    .orderBy(meals.createdAt, meals.id);
  const itemRows = await tx
    .select({ record: mealItems.record })
    .from(mealItems)
    .where(inMonth(mealItems, personId, key))
    .orderBy(mealItems.position);
  return { key, version: month.version, meals: withItems(mealRows.map(recordOf), itemRows.map(recordOf)) };
}

/** Puts the meals into a month that was read in this same turn, and gives the month as it is afterwards. */
export async function writeMeals(tx: Db, personId: string, month: Month, changed: Meal[]): Promise<Month> {
  if (changed.length === 0) return month;
  const { key } = month;
  const version = randomInt(1, VERSIONS);

  for (const batch of chunk(changed, ROWS_PER_STATEMENT)) {
    const ids = batch.map((meal) => meal.id);
    await tx.delete(mealItems).where(and(inMonth(mealItems, personId, key), inArray(mealItems.mealId, ids)));
    await tx.delete(meals).where(and(inMonth(meals, personId, key), inArray(meals.id, ids)));
  }
  const place = { personId, month: key };
  await insertAll(tx, meals, place, changed.map(mealRow));
  await insertAll(tx, mealItems, place, changed.flatMap(itemRows));
  await tx
    .insert(months)
    .values({ ...place, version })
    .onConflictDoUpdate({ target: [months.personId, months.month], set: { version } });

  const byId = new Map([...month.meals, ...changed].map((meal) => [meal.id, meal]));
  return { key, version, meals: [...byId.values()] };
}

/** For when a meal's photo arrives: a backup from before then must not pass for the month as it is now. */
export async function renewMonthOf(db: Db, personId: string, mealId: string): Promise<void> {
  const month = db
    .select({ key: meals.month })
    .from(meals)
    .where(and(eq(meals.personId, personId), eq(meals.id, mealId)));
  await db
    .update(months)
    .set({ version: randomInt(1, VERSIONS) })
    .where(and(eq(months.personId, personId), inArray(months.month, month)));
}

async function insertAll(
  tx: Db,
  table: typeof meals | typeof mealItems,
  place: { personId: string; month: MonthKey },
  rows: (ReturnType<typeof mealRow> | ReturnType<typeof itemRows>[number])[],
): Promise<void> {
  for (const batch of chunk(rows, ROWS_PER_STATEMENT)) {
    const inserted = await tx
      .insert(table)
      .values(batch.map((row) => ({ ...place, ...row })))
      .onConflictDoNothing()
      .returning({ id: table.id });
    if (inserted.length < batch.length) throw new Failure(409, 'An id is already in use elsewhere in the diary');
  }
}

function mealRow({ items: _items, ...record }: Meal) {
  // A clock that runs ahead must not put off the day on which the meal is forgotten.
  const deletedAt = record.deletedAt ? new Date(Math.min(Date.parse(record.deletedAt), Date.now())) : null;
  return { id: record.id, createdAt: new Date(record.createdAt), deletedAt, record };
}

function itemRows(meal: Meal) {
  return meal.items.map((record, position) => ({ id: record.id, mealId: meal.id, position, record }));
}

function inMonth(table: typeof months | typeof meals | typeof mealItems, personId: string, key: MonthKey) {
  return and(eq(table.personId, personId), eq(table.month, key));
}

function recordOf<Stored>(row: { record: Stored }): Stored {
  return row.record;
}
