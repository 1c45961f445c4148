/*
 * Turns plain meal and item rows into the lists that the repository answers with, without touching
 * a database. Items are grouped under their meal, and an empty `deletedAt` counts as not deleted,
 * just like null.
 */
import type { DiaryRows, Meal, MealFields } from '@/lib/meal/records';
import { compareText, groupBy } from '@/lib/values/lists';
import type { PhotoRow } from './repository';

function earliestFirst(a: MealFields, b: MealFields): number {
  return compareText(a.loggedAt, b.loggedAt);
}

export function queuedIds(meals: readonly MealFields[]): string[] {
  // `filter` already makes a new array, so sorting in place leaves the caller's alone.
  return meals
    .filter((meal) => meal.status === 'queued' && !meal.deletedAt)
    .sort(earliestFirst)
    .map((meal) => meal.id);
}

/** Latest first, each with its items in order. */
export function joinedMeals({ meals, items }: DiaryRows): Meal[] {
  const itemsByMeal = groupBy(items, (item) => item.mealId);
  // The copy keeps the sort from reordering the caller's array. A meal without items gets an empty
  // list.
  return [...meals]
    .sort((a, b) => earliestFirst(b, a))
    .map((meal) => ({ ...meal, items: (itemsByMeal.get(meal.id) ?? []).sort((a, b) => a.sortOrder - b.sortOrder) }));
}

/** The meals as screens read them. */
export function liveMeals(rows: DiaryRows): Meal[] {
  return joinedMeals(rows).filter((meal) => !meal.deletedAt);
}

export type PhotoFacts = Pick<MealFields, 'id' | 'localDate' | 'photoLocalUri' | 'photoRemotePath' | 'deletedAt'>;

export function photoRowOf({ id, localDate, photoLocalUri, photoRemotePath, deletedAt }: PhotoFacts): PhotoRow {
  return { id, localDate, photoLocalUri, photoRemotePath, deleted: Boolean(deletedAt) };
}
