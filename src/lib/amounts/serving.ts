import { firstServingGrams } from '@/lib/catalog/firstServing';
import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g, type Macros, macrosFromGrams } from '@/lib/catalog/macros';
import { PACK_SIZED_TAG } from '@/lib/catalog/packs/packFoodMarks';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { unitGramsFromName } from './sizeInName';

/** A smaller share of a pack is easier to think of, and to adjust, as plain grams. */
const MIN_PACK_SHARE = 0.05;
const SAME_WEIGHT_WITHIN_GRAMS = 0.5;

export function foodServingGrams(food: Food): number {
  const typical = food.typicalPlatedGrams;
  const unit = food.dataType === 'branded' ? unitGramsFromName(food.nameEn, food.nameEl) : null;
  // The open food database and the shelf give the size of the pack, whatever that is.
  const mayBePack = unit !== null || food.source === 'off' || isPkFood(food);
  return typical && !mayBePack ? typical : firstServingGrams(food, unit, typical);
}

export function foodServingMacros(food: Food): { grams: number; macros: Macros } {
  const grams = foodServingGrams(food);
  return { grams, macros: macrosFromGrams(grams, foodMacrosPer100g(food)) };
}

export function wholePackGrams(food: Food): number | null {
  if (isPkFood(food)) return food.packGrams ?? null;
  return food.cuisineTags.includes(PACK_SIZED_TAG) ? food.typicalPlatedGrams : null;
}

/** A serving from a larger pack is logged as the whole pack with the share that was eaten. */
export function packWithShare(servingGrams: number, packGrams: number | null): { grams: number; portion: number } {
  const isShare = packGrams !== null && packGrams > servingGrams && servingGrams / packGrams >= MIN_PACK_SHARE;
  return isShare ? { grams: packGrams, portion: servingGrams / packGrams } : { grams: servingGrams, portion: 1 };
}

/** The food's serving, when an item of these grams is only a part of the food's pack. */
export function servingOfBiggerPack(food: Food, itemGrams: number): number | null {
  const packGrams = wholePackGrams(food) ?? 0;
  return itemGrams > 0 && packGrams - itemGrams > SAME_WEIGHT_WITHIN_GRAMS ? foodServingGrams(food) : null;
}
