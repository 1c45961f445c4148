import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g, type Macros } from '@/lib/catalog/macros';
import type { Meal } from '@/lib/meal/records';
import { sumBy, uniqueBy } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { roundToStep } from '@/lib/values/numbers';
import { proteinShare } from '../recipeMath';
import { type Combo, type ComboItem, comboItem, comboOf } from './combo';
import { isDrink } from './isDrink';

interface ComboRequest {
  /** What is left of today's targets. */
  remaining: Macros | null;
  foods: readonly Food[];
  history?: readonly Meal[];
  limit?: number;
}

type TimesEaten = (food: Food) => number;

const NEGLIGIBLE_KCAL_100G = 20;
const MAIN_FROM_DENSITY = 0.25;
const MAINS = { count: 7, shareOfPlate: 0.75 };
const SIDES = { count: 9, shareOfPlate: 0.5 };
const USUAL_PLATE_G = 180;
const SERVING_STEP_G = 10;

/** How far a combination may go over the energy that is left. */
const OVERSHOOT = 1.08;
const FULLY_FAMILIAR_TIMES = 3;
const WEIGHTS = { cover: 0.5, fit: 0.32, familiarity: 0.18 };

/** The costly step: it reads the names of the whole catalog. */
const poolOf = memoizeByIdentity((foods: readonly Food[]) => foods.filter(isUsable));

function isUsable(food: Food): boolean {
  return food.kcal100g > NEGLIGIBLE_KCAL_100G && food.protein100g >= 0 && food.dataType !== 'branded' && !isDrink(food);
}

function proteinDensity(food: Food): number {
  return proteinShare(foodMacrosPer100g(food));
}

function historyCounts(meals: readonly Meal[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { foodId, visible } of meals.flatMap((meal) => meal.items)) {
    if (visible && foodId) counts.set(foodId, (counts.get(foodId) ?? 0) + 1);
  }
  return counts;
}

function serving(food: Food, shareOfPlate: number): ComboItem {
  const grams = roundToStep((food.typicalPlatedGrams ?? USUAL_PLATE_G) * shareOfPlate, SERVING_STEP_G);
  return comboItem(food, Math.max(SERVING_STEP_G, grams));
}

function mainsOf(pool: readonly Food[], timesEaten: TimesEaten): ComboItem[] {
  const rich = pool
    .filter((food) => proteinDensity(food) >= MAIN_FROM_DENSITY)
    .sort((a, b) => timesEaten(b) - timesEaten(a) || proteinDensity(b) - proteinDensity(a));
  return (rich.length > 0 ? rich : pool).slice(0, MAINS.count).map((food) => serving(food, MAINS.shareOfPlate));
}

function sidesOf(pool: readonly Food[], timesEaten: TimesEaten): ComboItem[] {
  return pool
    .filter((food) => proteinDensity(food) < MAIN_FROM_DENSITY)
    .sort((a, b) => timesEaten(b) - timesEaten(a) || a.kcal100g - b.kcal100g)
    .slice(0, SIDES.count)
    .map((food) => serving(food, SIDES.shareOfPlate));
}

function candidatesOf(mains: ComboItem[], sides: ComboItem[], maxKcal: number): Combo[] {
  const plates = mains.flatMap((main) => [
    [main],
    ...sides.filter((side) => side.food.id !== main.food.id).map((side) => [main, side]),
  ]);
  // In this order: a pair that is too much one way round may still fit with its roles swapped.
  const fitting = plates.map(comboOf).filter((combo) => combo.macros.kcal <= maxKcal);
  return uniqueBy(fitting, (combo) => combo.id);
}

function scoreOf({ items, macros }: Combo, remaining: Macros, timesEaten: TimesEaten): number {
  const cover = Math.min(1, macros.proteinG / Math.max(1, remaining.proteinG));
  const use = macros.kcal / Math.max(1, remaining.kcal);
  // Going over costs twice as much as staying under.
  const fit = use <= 1 ? use : Math.max(0, 1 - 2 * (use - 1));
  const familiarity = sumBy(items, ({ food }) => Math.min(1, timesEaten(food) / FULLY_FAMILIAR_TIMES)) / items.length;
  return WEIGHTS.cover * cover + WEIGHTS.fit * fit + WEIGHTS.familiarity * familiarity;
}

function sharesFood(a: Combo, b: Combo): boolean {
  return a.items.some((item) => b.items.some((other) => other.food.id === item.food.id));
}

function sharesMain(a: Combo, b: Combo): boolean {
  return a.items[0]?.food.id === b.items[0]?.food.id;
}

/** First those with nothing in common; then, to fill the list, those that at least have another main. */
function pickVaried(ranked: readonly Combo[], limit: number): Combo[] {
  const taken: Combo[] = [];
  for (const clashes of [sharesFood, sharesMain]) {
    for (const combo of ranked) {
      if (taken.length < limit && !taken.some((other) => clashes(combo, other))) taken.push(combo);
    }
  }
  return taken;
}

/** Plates of one or two foods that fit the energy left, cover the protein left and favour what the user eats. */
export function buildCombos({ remaining, foods, history = [], limit = 3 }: ComboRequest): Combo[] {
  if (!remaining || remaining.kcal <= 0) return [];

  const counts = historyCounts(history);
  const timesEaten: TimesEaten = (food) => counts.get(food.id) ?? 0;
  const pool = poolOf(foods);
  const ranked = candidatesOf(mainsOf(pool, timesEaten), sidesOf(pool, timesEaten), OVERSHOOT * remaining.kcal)
    .map((combo) => ({ combo, score: scoreOf(combo, remaining, timesEaten) }))
    .sort((a, b) => b.score - a.score)
    .map(({ combo }) => combo);
  return pickVaried(ranked, limit);
}
