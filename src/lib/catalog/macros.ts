import type { Meal, MealItem } from '@/lib/diary/records';
import { clamp, isFiniteNumber } from '@/lib/values/numbers';
import type { Food } from './food';

/** Energy and macronutrients, eaten or per 100 g. Never rounded: the screens round for display. */
export interface Macros {
  kcal: number;
  proteinG: number;
  carbG: number;
  fatG: number;
}

export function emptyMacros(): Macros {
  return { kcal: 0, proteinG: 0, carbG: 0, fatG: 0 };
}

export function addMacros(a: Macros, b: Macros): Macros {
  return { kcal: a.kcal + b.kcal, proteinG: a.proteinG + b.proteinG, carbG: a.carbG + b.carbG, fatG: a.fatG + b.fatG };
}

export function macrosFromGrams(grams: number, per100g: Macros): Macros {
  const scaled = (amount: number) => (amount * grams) / 100;
  return {
    kcal: scaled(per100g.kcal),
    proteinG: scaled(per100g.proteinG),
    carbG: scaled(per100g.carbG),
    fatG: scaled(per100g.fatG),
  };
}

export function foodMacrosPer100g(food: Food): Macros {
  return { kcal: food.kcal100g, proteinG: food.protein100g, carbG: food.carb100g, fatG: food.fat100g };
}

export function itemMacrosPer100g(item: MealItem): Macros {
  return { kcal: item.kcalPer100g, proteinG: item.proteinGPer100g, carbG: item.carbGPer100g, fatG: item.fatGPer100g };
}

export function clampPortion(portion: number | null | undefined): number {
  return isFiniteNumber(portion) ? clamp(portion, 0, 1) : 0;
}

/** Grams of the item on the whole plate. */
export function gramsFullOf(item: MealItem): number {
  const grams = item.userGramsOverride ?? item.estimatedGramsFull;
  if (grams < 0) throw new Error('grams must not be negative');
  return grams;
}

export function portionOf(item: MealItem, mealPortion: number): number {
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
  return items.map((item) => itemMacrosUser(item, mealPortion)).reduce(addMacros, emptyMacros());
}

export function dayMacros(meals: readonly Meal[]): Macros {
  return meals
    .filter((meal) => meal.status === 'logged')
    .map((meal) => mealMacros(meal.items, meal.userPortion))
    .reduce(addMacros, emptyMacros());
}
