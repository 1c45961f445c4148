/*
 * Works out what was eaten, from an item's grams through the meal to the day. Grams on the plate
 * are multiplied by a portion, then by the nutrients per 100 g, and the results are summed.
 */
import { addMacros, emptyMacros, type Macros, macrosFromGrams } from '@/lib/catalog/macros';
import { clamp, isFiniteNumber } from '@/lib/values/numbers';
import type { Meal, MealItem } from './records';

export function itemMacrosPer100g(item: MealItem): Macros {
  return { kcal: item.kcalPer100g, proteinG: item.proteinGPer100g, carbG: item.carbGPer100g, fatG: item.fatGPer100g };
}

export function clampPortion(portion: number | null | undefined): number {
  // Null, undefined and infinite portions count as 0, not as the whole plate.
  return isFiniteNumber(portion) ? clamp(portion, 0, 1) : 0;
}

/** Grams of the item on the whole plate. */
export function gramsFullOf(item: MealItem): number {
  // Typed grams win over the estimate, and a typed 0 stands.
  const grams = item.userGramsOverride ?? item.estimatedGramsFull;
  if (grams < 0) throw new Error('grams must not be negative');
  return grams;
}

export function portionOf(item: MealItem, mealPortion: number): number {
  // The item's own portion replaces the meal's and is not multiplied by it: 0.25 in a meal at 0.5
  // gives 0.25.
  return clampPortion(item.itemPortion ?? mealPortion);
}

/** Grams of the item that were eaten. */
export function gramsUserOf(item: MealItem, mealPortion: number): number {
  return item.visible ? gramsFullOf(item) * portionOf(item, mealPortion) : 0;
}

export function itemMacrosUser(item: MealItem, mealPortion: number): Macros {
  return macrosFromGrams(gramsUserOf(item, mealPortion), itemMacrosPer100g(item));
}

export function mealMacros(items: readonly MealItem[], mealPortion: number): Macros {
  // Starting from empty macros makes a meal without items total zero.
  return items.map((item) => itemMacrosUser(item, mealPortion)).reduce(addMacros, emptyMacros());
}

export function dayMacros(meals: readonly Meal[]): Macros {
  return meals
    .filter((meal) => meal.status === 'logged')
    .map((meal) => mealMacros(meal.items, meal.userPortion))
    .reduce(addMacros, emptyMacros());
}
