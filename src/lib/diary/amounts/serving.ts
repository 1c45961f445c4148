import { PACK_SIZED_TAG } from '@/lib/barcode/lookup/packFoodMarks';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { foodMacrosPer100g, type Macros, macrosFromGrams } from '@/lib/catalog/macros';
import { isPkFood, pkIdOf } from '@/lib/catalog/shelf/pkId';
import { shelfPackGrams } from '@/lib/catalog/shelf/prices';
import { unitGramsFromName } from './sizeInName';
import { DENSE_SERVINGS, OTHER_SERVING, OTHER_UNIT_CAP, SERVING_BY_KIND, UNIT_CAP_BY_KIND } from './tables/servings';

/** A smaller share of a pack is easier to think of, and to adjust, as plain grams. */
const MIN_PACK_SHARE = 0.05;
/** A richer pack is not eaten at once, unless it is a ready meal. */
const MOST_KCAL_OF_A_PACK = 450;
const SAME_WEIGHT_WITHIN_GRAMS = 0.5;

function typicalGramsOf({ typicalPlatedGrams }: Food): number | null {
  return typicalPlatedGrams !== null && typicalPlatedGrams > 0 ? typicalPlatedGrams : null;
}

function servingOfKind(kind: PictureKind, { kcal100g }: Food): number {
  const dense = DENSE_SERVINGS.find(([each, fromKcal]) => each === kind && kcal100g >= fromKcal);
  return dense?.[2] ?? SERVING_BY_KIND.get(kind) ?? OTHER_SERVING;
}

export function foodServingGrams(food: Food): number {
  const kind = pictureKindFromFood(food);
  const unitCap = UNIT_CAP_BY_KIND.get(kind) ?? OTHER_UNIT_CAP;
  const kindServing = servingOfKind(kind, food);
  const unit = food.dataType === 'branded' ? unitGramsFromName(food.nameEn, food.nameEl) : null;
  if (unit !== null && unit <= unitCap) return unit;

  const typical = typicalGramsOf(food);
  if (typical === null) return kindServing;
  // The open food database gives the size of the pack, whatever that is.
  const isTooRich = kind !== 'frozen' && (typical * food.kcal100g) / 100 > MOST_KCAL_OF_A_PACK;
  const isWholeBigPack = unit === null ? food.source === 'off' && (typical > unitCap || isTooRich) : typical >= unit;
  return isWholeBigPack ? Math.min(kindServing, typical) : typical;
}

export function foodServingMacros(food: Food): { grams: number; macros: Macros } {
  const grams = foodServingGrams(food);
  return { grams, macros: macrosFromGrams(grams, foodMacrosPer100g(food)) };
}

export function wholePackGrams(food: Food): number | null {
  if (isPkFood(food)) return shelfPackGrams(pkIdOf(food));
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
