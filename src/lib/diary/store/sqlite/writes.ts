/*
 * Changes the diary's meals and their items over the given connection, and wraps such changes in a
 * transaction. Several steps take more than one statement, so outside inTransaction a failure
 * halfway could leave meals and items out of step. Items are replaced as a whole, by deleting and
 * inserting again. A meal's sent_stamp repeats the updated_at that was sent, so an edit, which
 * moves only updated_at, makes the two differ.
 */
import type { MealFields, MealItem, PhotoFields } from '@/lib/meal/records';
import type { SqlDatabase, SqlValue } from '@/platform/database/database.port';
import type { ItemLabel, NutritionTable } from '../../items/nutritionTable';
import type { MonthKey } from '../../monthKeys';
import { personStamp } from '../../stamps';
import type { MealEdit } from '../repository';
import { daysOf } from './reads';
import { itemValues, mealValues, microsText, patchValues } from './rows';
import { mealItems, meals } from './schema';
import { matching } from './table';

// These are steps: the repository runs them inside a transaction.

export async function inTransaction<Result>(db: SqlDatabase, steps: () => Promise<Result>): Promise<Result> {
  await db.exec('BEGIN');
  try {
    const result = await steps();
    // Inside the try, so that a commit that fails is rolled back too.
    await db.exec('COMMIT');
    return result;
  } catch (error) {
    // After some failures, a full disk among them, SQLite has already rolled back and refuses to do it again.
    await db.exec('ROLLBACK').catch(() => undefined);
    throw error;
  }
}

export async function insertMeals(
  db: SqlDatabase,
  added: readonly MealFields[],
  items: readonly MealItem[],
): Promise<void> {
  await meals.insert(db, added.map(mealValues));
  await mealItems.insert(db, items.map(itemValues));
}

export async function deleteMeals(db: SqlDatabase, condition: string, values?: SqlValue[]): Promise<void> {
  // Items go first: they are found through their meals, and once those were gone the subquery
  // would match nothing.
  await mealItems.delete(db, `meal_id IN (SELECT id FROM meals WHERE ${condition})`, values);
  await meals.delete(db, condition, values);
}

export async function deleteMealsById(db: SqlDatabase, ids: readonly string[]): Promise<void> {
  for (const slice of matching('id', ids)) await deleteMeals(db, ...slice);
}

export async function writeMonth(
  db: SqlDatabase,
  month: MonthKey,
  added: readonly MealFields[],
  items: readonly MealItem[],
): Promise<void> {
  const addedIds = added.map((meal) => meal.id);
  await deleteMeals(db, ...daysOf(month));
  // An added meal may still be stored under a day of another month, which the delete by days does
  // not reach.
  await deleteMealsById(db, addedIds);
  await insertMeals(db, added, items);
}

export async function markSent(db: SqlDatabase, ids: readonly string[]): Promise<void> {
  for (const [condition, values] of matching('id', ids)) {
    await db.run(`UPDATE meals SET sent_stamp = updated_at WHERE ${condition}`, values);
  }
}

export async function writePhoto(db: SqlDatabase, id: string, photo: Partial<PhotoFields>): Promise<void> {
  // A new path brings no new updated_at, so clearing sent_stamp is what marks the meal as unsent.
  if (photo.photoRemotePath) await db.run('UPDATE meals SET sent_stamp = NULL WHERE id = ?', [id]);
  await meals.update(db, photo, 'id = ?', [id]);
}

/** Answers whether the meal is stored. An empty edit only stamps it. */
export async function writeEdit(
  db: SqlDatabase,
  id: string,
  { items, ...patch }: MealEdit,
  stamp = personStamp,
): Promise<boolean> {
  const [stored] = await meals.select(db, 'id = ?', [id]);
  if (!stored) return false;
  await meals.update(db, { ...patchValues(patch), updatedAt: stamp(stored.updatedAt) }, 'id = ?', [id]);
  // Without a list the items stay as they are; an empty list removes them all.
  if (items) {
    await mealItems.delete(db, 'meal_id = ?', [id]);
    await mealItems.insert(db, items.map(itemValues));
  }
  return true;
}

export async function writeLabel(
  db: SqlDatabase,
  mealId: string,
  foodId: string,
  old: NutritionTable,
  { micros, ...table }: ItemLabel,
): Promise<boolean> {
  // The old values are part of the condition, so an item whose nutrition has changed in the
  // meantime keeps its own.
  const changed = await mealItems.update(
    db,
    { ...table, microsJson: microsText(micros) },
    `meal_id = ? AND food_id = ?
     AND kcal_per_100g = ? AND protein_g_per_100g = ? AND carb_g_per_100g = ? AND fat_g_per_100g = ?`,
    [mealId, foodId, old.kcalPer100g, old.proteinGPer100g, old.carbGPer100g, old.fatGPer100g],
  );
  // The empty edit gives the meal a new stamp, but only if an item did change.
  return changed > 0 && writeEdit(db, mealId, {});
}
