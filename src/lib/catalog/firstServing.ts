import type { Food } from './food';
import { bothNames } from './foodNames';
import { pictureKindFromFood } from './kinds/kindOf';
import type { PictureKind } from './kinds/pictureKind';
import { OTHER_SERVING, SERVING_BY_KIND, SPECIAL_SERVINGS } from './tables/usualServings';

const MOST_SERVINGS_AT_ONCE = 2;
/** A richer pack is not eaten at once, unless it is a ready meal. */
const MOST_KCAL_AT_ONCE = 450;

function usualGrams(food: Food, kind: PictureKind): number {
  const special = SPECIAL_SERVINGS.find(
    ({ kinds, fromKcal = 0, underKcal = Number.POSITIVE_INFINITY, words, tag }) =>
      kinds.includes(kind) &&
      food.kcal100g >= fromKcal &&
      food.kcal100g < underKcal &&
      (!tag || food.cuisineTags.includes(tag)) &&
      (words?.test(bothNames(food)) ?? true),
  );
  return special?.grams ?? SERVING_BY_KIND.get(kind) ?? OTHER_SERVING;
}

/** The first of the given weights that a person eats at once, as a pot of yogurt is; else a usual serving. */
export function firstServingGrams(food: Food, ...weights: (number | null)[]): number {
  const kind = pictureKindFromFood(food);
  const usual = usualGrams(food, kind);

  function isEatenAtOnce(grams: number | null): boolean {
    if (!grams || grams > MOST_SERVINGS_AT_ONCE * usual) return false;
    return grams <= usual || kind === 'frozen' || (grams * food.kcal100g) / 100 <= MOST_KCAL_AT_ONCE;
  }

  return weights.find(isEatenAtOnce) ?? usual;
}

/** A product is listed with the weight of its pack. */
export function withFirstServing(food: Food): Food {
  if (food.dataType !== 'branded') return food;
  const grams = firstServingGrams(food, food.typicalPlatedGrams);
  return grams === food.typicalPlatedGrams ? food : { ...food, typicalPlatedGrams: grams };
}
