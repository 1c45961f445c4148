/*
 * Does the arithmetic on energy and macronutrients as plain records. A food's flat per-100 g
 * fields become one record, which is scaled to the grams eaten and summed from an empty start.
 * Each function returns a new record and leaves its inputs alone.
 */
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

/**
 * 150 g of a food with 200 kcal per 100 g gives 300 kcal.
 */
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
