import type { Food } from '@/lib/catalog/food';
import { addMacros, emptyMacros, foodMacrosPer100g, type Macros, macrosFromGrams } from '@/lib/catalog/macros';

export interface ComboItem {
  food: Food;
  grams: number;
  macros: Macros;
}

export interface Combo {
  /** The same for the same foods, whichever of them is the main. */
  id: string;
  /** The main food, then the side if there is one. */
  items: ComboItem[];
  macros: Macros;
}

const FINE_STEPS_BELOW_G = 50;

export function comboItem(food: Food, grams: number): ComboItem {
  return { food, grams, macros: macrosFromGrams(grams, foodMacrosPer100g(food)) };
}

export function totalOf(items: readonly ComboItem[]): Macros {
  return items.map((item) => item.macros).reduce(addMacros, emptyMacros());
}

export function comboOf(items: ComboItem[]): Combo {
  const ids = items.map((item) => item.food.id);
  return { id: ids.sort().join('+'), items, macros: totalOf(items) };
}

/** By how much one press changes this amount. */
export function gramsStep(grams: number): number {
  return grams < FINE_STEPS_BELOW_G ? 5 : 10;
}
