/*
 * Runs the queries behind the repository's reads and turns the rows they find into records. Most
 * meal queries are a condition handed to `selectWithItems`, which uses it once for the meals and
 * once, as a subquery, for their items. The results then go through the shared rules or a filter
 * in code. Nothing here queues or opens a transaction, so the caller has to supply a database that
 * no write is changing meanwhile.
 */
import type { LoggedFoodRank, LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import type { DiaryRows, Meal, MealFields } from '@/lib/meal/records';
import type { SqlDatabase, SqlValue } from '@/platform/database/database.port';
import { type MonthKey, monthKeyOf } from '../../monthKeys';
import { SHARED_ID_LENGTH } from '../../movedMeals';
import type { PhotoRow, PushCandidates, RecentDay } from '../repository';
import { joinedMeals, liveMeals, type PhotoFacts, photoRowOf } from '../rules';
import { itemFromSqlite, mealFromSqlite } from './rows';
import { AWAITS_UPLOAD, DELETED, mealItems, meals, UNDATED, UNSENT } from './schema';

/**
 * Null and the empty string both mean "not deleted", as they do for `!meal.deletedAt` in the
 * rules. A bare `IS NULL` would hide meals that have an empty text here.
 */
const LIVE = "(deleted_at IS NULL OR deleted_at = '')";

export const INLINE_PHOTO = "photo_local_uri LIKE 'data:%'";

/** The days that begin with a month's key, as a range: `LIKE` would pass the index by. */
export function daysOf(month: MonthKey): [condition: string, values: string[]] {
  // For '2025-03' the range runs from '2025-03' up to '2025-03~'. '2025-03-14' falls inside,
  // because '~' sorts after '-' and the digits, and '2025-04-01' falls outside.
  return ['local_date >= ? AND local_date < ?', [month, `${month}~`]];
}

/** Joined by `OR`, the conditions would make SQLite read every meal. This way each one uses its own index. */
function anyOf(...conditions: string[]): string {
  // A meal that meets several conditions turns up more than once in the union, but `IN` still
  // selects it once.
  return `rowid IN (${conditions.map((condition) => `SELECT rowid FROM meals WHERE ${condition}`).join(' UNION ALL ')})`;
}

export async function selectMeals(db: SqlDatabase, condition?: string, values?: SqlValue[]): Promise<MealFields[]> {
  return (await meals.select(db, condition, values)).map(mealFromSqlite);
}

/** Asks for both at once, because each answer takes several round trips to another thread. */
async function selectWithItems(db: SqlDatabase, condition: string, values?: SqlValue[]): Promise<DiaryRows> {
  const [found, items] = await Promise.all([
    selectMeals(db, condition, values),
    mealItems.select(db, `meal_id IN (SELECT id FROM meals WHERE ${condition})`, values),
  ]);
  return { meals: found, items: items.map(itemFromSqlite) };
}

export async function readLiveMeals(db: SqlDatabase, condition: string, values: SqlValue[]): Promise<Meal[]> {
  return liveMeals(await selectWithItems(db, `${condition} AND ${LIVE}`, values));
}

export async function readMeal(db: SqlDatabase, id: string, evenDeleted = false): Promise<Meal | null> {
  const [meal] = joinedMeals(await selectWithItems(db, 'id = ?', [id]));
  return meal && (evenDeleted || !meal.deletedAt) ? meal : null;
}

export async function readDiary(db: SqlDatabase): Promise<DiaryRows> {
  return { meals: await selectMeals(db), items: (await mealItems.select(db)).map(itemFromSqlite) };
}

export async function readMonth(db: SqlDatabase, month: MonthKey): Promise<DiaryRows> {
  const [inMonth, bounds] = daysOf(month);
  const found = await selectWithItems(db, anyOf(inMonth, UNDATED), bounds);
  // The query also brings in the undated meals, whatever month they count for, so `monthKeyOf` has
  // the last word. The items need the same filter, or those of the meals just dropped would stay
  // behind without a meal.
  const ofMonth = found.meals.filter((meal) => monthKeyOf(meal) === month);
  const ids = new Set(ofMonth.map(({ id }) => id));
  return { meals: ofMonth, items: found.items.filter(({ mealId }) => ids.has(mealId)) };
}

export async function readPushCandidates(db: SqlDatabase): Promise<PushCandidates> {
  // Asked for separately, because `sent_stamp` is no field of a meal and the candidates alone
  // don't tell why each was selected.
  const unsent = await db.all<{ id: string }>(`SELECT id FROM meals WHERE ${UNSENT}`);
  const candidates = await selectWithItems(db, anyOf(UNSENT, DELETED, AWAITS_UPLOAD));
  return { ...candidates, unsentIds: new Set(unsent.map(({ id }) => id)) };
}

export function readMovedMeals(db: SqlDatabase): Promise<MealFields[]> {
  // Copies of one meal share the start of their ids. `GROUP BY 1` groups by that start, and a
  // group of two or more means that the meal has moved.
  const sharedId = `substr(id, 1, ${SHARED_ID_LENGTH})`;
  return selectMeals(db, `${sharedId} IN (SELECT ${sharedId} FROM meals GROUP BY 1 HAVING COUNT(*) > 1)`);
}

export function readRecentDays(db: SqlDatabase, limit: number): Promise<RecentDay[]> {
  return db.all<RecentDay>(
    `SELECT local_date AS localDate, COUNT(*) AS mealCount FROM meals
     WHERE ${LIVE} GROUP BY local_date ORDER BY local_date DESC LIMIT ?`,
    [limit],
  );
}

export async function readPhotoRows(db: SqlDatabase): Promise<PhotoRow[]> {
  // A meal whose photo is still inline appears only when it has a remote path too, so a data URL
  // without one isn't loaded here.
  const rows = await db.all<PhotoFacts>(
    `SELECT id, local_date AS localDate, photo_local_uri AS photoLocalUri, photo_remote_path AS photoRemotePath,
       deleted_at AS deletedAt
     FROM meals WHERE (photo_local_uri != '' AND NOT ${INLINE_PHOTO}) OR photo_remote_path IS NOT NULL`,
  );
  return rows.map(photoRowOf);
}

export async function readLoggedFoods(db: SqlDatabase): Promise<LoggedFoods> {
  // `COUNT(*)` counts items, so a food that is twice in one meal counts twice. The index named by
  // `INDEXED BY` holds each meal column used here, and SQLite refuses the query if it can't use
  // that index. `food_id != ''` drops null as well.
  const rows = await db.all<LoggedFoodRank & { foodId: string }>(
    `SELECT food_id AS foodId, COUNT(*) AS count, MAX(logged_at) AS lastLoggedAt
     FROM meal_items JOIN meals INDEXED BY meals_logged_idx ON meals.id = meal_id
     WHERE ${LIVE} AND food_id != '' GROUP BY food_id`,
  );
  return new Map(rows.map(({ foodId, ...rank }) => [foodId, rank]));
}
