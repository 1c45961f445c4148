/*
 * Bounds the numbers of a reading so that later sums can rely on them: energy and macros per 100
 * g, and the grams of an item. Both functions take missing or unusable input and return a number
 * within limits instead of failing. Neither calls the other.
 */
import { atwaterKcal, MAX_KCAL_PER_100G } from '@/lib/catalog/atwater';
import type { Macros } from '@/lib/catalog/macros';
import type { ServingContext } from '@/lib/diary/records';
import { clamp, positiveOrZero } from '@/lib/values/numbers';

const MIN_ITEM_GRAMS = 1;
const DEFAULT_ITEM_GRAMS = 100;

/**
 * Grams for one item, not for the whole meal.
 */
const MAX_GRAMS_BY_CONTEXT: Record<ServingContext, number> = {
  personal_plate: 900,
  shared_platter: 3000,
  meze_table: 2000,
  handheld: 600,
  packaged: 1500,
};

/** Per 100 g. "unresolved" means that nothing is known, and all four values are 0. */
export interface Energy extends Macros {
  repair: 'none' | 'capped' | 'from-macros' | 'unresolved';
}

export function repairEnergy(given: Partial<Macros>): Energy {
  // No macro can weigh more than the 100 g of food it is part of.
  const bounded = (grams?: number) => Math.min(positiveOrZero(grams), 100);
  const macros = { proteinG: bounded(given.proteinG), carbG: bounded(given.carbG), fatG: bounded(given.fatG) };

  const stated = positiveOrZero(given.kcal);
  // Only the kcal is cut; the macros stay as bounded, so the two need not add up.
  if (stated > MAX_KCAL_PER_100G) return { ...macros, kcal: MAX_KCAL_PER_100G, repair: 'capped' };
  if (stated > 0) return { ...macros, kcal: stated, repair: 'none' };

  // Reached only when no positive kcal was stated. All macros at 0 leave 0 kcal, which is what
  // marks the energy "unresolved".
  const kcal = Math.min(atwaterKcal(macros), MAX_KCAL_PER_100G);
  return { ...macros, kcal, repair: kcal > 0 ? 'from-macros' : 'unresolved' };
}

export function plausibleGrams(
  grams: number | undefined,
  context: ServingContext = 'personal_plate',
  typicalGrams?: number | null,
): number {
  // The first positive amount wins, so 0 g falls to the typical serving and then to 100 g.
  const chosen = positiveOrZero(grams) || positiveOrZero(typicalGrams) || DEFAULT_ITEM_GRAMS;
  // On a personal plate 1200 g becomes 900, and 0.4 g becomes 1. The default and the typical
  // serving are bounded too.
  return clamp(chosen, MIN_ITEM_GRAMS, MAX_GRAMS_BY_CONTEXT[context]);
}
