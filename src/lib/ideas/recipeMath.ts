/*
 * Converts a recipe's whole-pot amounts into portions: macros, kitchen weights and the food that
 * is logged. `shareOfPot` does the scaling for both the macros and the weights, so they agree on
 * the size of a portion. Macros use the exact share; rounding comes only in the weights and in the
 * values per 100 g.
 */
import { PROTEIN_KCAL_PER_G } from '@/lib/catalog/atwater';
import type { Food } from '@/lib/catalog/food';
import { addMacros, emptyMacros, type Macros, macrosFromGrams } from '@/lib/catalog/macros';
import { emptyMicros } from '@/lib/catalog/micros';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { roundTo, roundToStep } from '@/lib/values/numbers';
import type { Recipe } from './recipe';
import { INGREDIENTS } from './tables/ingredients';

const MINUTES_PER_HOUR = 60;

/**
 * A `serves` below 1 counts as 1, which rules out a division by zero.
 */
function shareOfPot(recipe: Recipe, potGrams: number, portions: number): number {
  return (potGrams * portions) / Math.max(1, recipe.serves);
}

export function portionMacros(recipe: Recipe): Macros {
  return recipe.ingredients
    .map(([key, potGrams]) => {
      const { kcal, protein: proteinG, carb: carbG, fat: fatG } = INGREDIENTS[key];
      return macrosFromGrams(shareOfPot(recipe, potGrams, 1), { kcal, proteinG, carbG, fatG });
    })
    .reduce(addMacros, emptyMacros());
}

/** How much of the energy comes from protein, from 0 to 1. */
export function proteinShare({ kcal, proteinG }: Macros): number {
  // Without energy the share is 0, not NaN or infinity, so comparisons and sorting stay valid.
  return kcal > 0 ? (PROTEIN_KCAL_PER_G * proteinG) / kcal : 0;
}

function weighingStep(grams: number): number {
  if (grams < 30) return 1;
  return grams < 100 ? 5 : 10;
}

/** An ingredient's grams for so many portions, as round as a cook would weigh them. */
export function gramsFor(recipe: Recipe, potGrams: number, portions: number): number {
  // The step follows the unrounded weight: 62.5 g falls in the 5 g range and becomes 65. The
  // minimum keeps a tiny amount from reading 0 g.
  const grams = shareOfPot(recipe, potGrams, portions);
  return Math.max(1, roundToStep(grams, weighingStep(grams)));
}

/** The food that a portion is logged as. */
export function recipeAsFood(recipe: Recipe): Food {
  const portion = portionMacros(recipe);
  // A portion of 398 kcal that weighs 450 g gives 88.4 per 100 g.
  const per100g = (amount: number) => roundTo(amount * (100 / Math.max(1, recipe.portionG)), 1);
  return {
    id: idFromSlug(`recipe-${recipe.id}`),
    source: 'greek_catalog',
    externalId: `recipe:${recipe.id}`,
    nameEn: recipe.name.en,
    nameEl: recipe.name.el,
    aliases: [],
    cuisineTags: ['recipe'],
    kcal100g: per100g(portion.kcal),
    protein100g: per100g(portion.proteinG),
    carb100g: per100g(portion.carbG),
    fat100g: per100g(portion.fatG),
    typicalPlatedGrams: recipe.portionG,
    dataType: 'dish',
    micros: emptyMicros(),
  };
}

/** "45′", "2 h" or "1 h 30′". */
export function formatMinutes(minutes: number, hourWord: string): string {
  if (minutes < MINUTES_PER_HOUR) return `${minutes}′`;
  const hours = `${Math.floor(minutes / MINUTES_PER_HOUR)} ${hourWord}`;
  const rest = minutes % MINUTES_PER_HOUR;
  return rest > 0 ? `${hours} ${rest}′` : hours;
}
