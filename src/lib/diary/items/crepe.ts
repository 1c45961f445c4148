/*
 * Puts a crepe together from its shell and the chosen fillings, and sums the macros over the same
 * foods and grams that it returns, so the total agrees with what is logged.
 */
import { foodServingGrams } from '@/lib/amounts/serving';
import type { Food } from '@/lib/catalog/food';
import { addMacros, emptyMacros, foodMacrosPer100g, type Macros, macrosFromGrams } from '@/lib/catalog/macros';
import { crepeFillingBySlug, fillingGramsOnCrepe } from '@/lib/catalog/tables/crepeFillings';
import { CREPE_SHELL } from '@/lib/catalog/tables/crepes';
import type { FoodAmount } from '../actions/logFoods';

export function fillingsOf(slugs: readonly string[]): Food[] {
  // A slug without a filling drops out silently.
  return slugs.flatMap((slug) => crepeFillingBySlug(slug) ?? []);
}

/** The shell, then the fillings in the order given. */
export function crepeWith(slugs: readonly string[]): { foods: FoodAmount[]; macros: Macros } {
  const foods = [
    { food: CREPE_SHELL, grams: foodServingGrams(CREPE_SHELL) },
    ...fillingsOf(slugs).map((food) => ({ food, grams: fillingGramsOnCrepe(food) })),
  ];
  const parts = foods.map(({ food, grams }) => macrosFromGrams(grams, foodMacrosPer100g(food)));
  // Without fillings the sum is that of the shell alone.
  return { foods, macros: parts.reduce(addMacros, emptyMacros()) };
}
