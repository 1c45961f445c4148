import type { Food } from '@/lib/catalog/food';
import { bothNames } from '@/lib/catalog/foodNames';
import { airyGramsPerMl } from '@/lib/catalog/shelf/sizes/airy';
import { type FoodWords, servingBlob } from './foodWords';
import { gramsPerPiece, piecesOf } from './pieces';
import {
  DRINK_WORDS,
  FRUIT_DRINK_WORDS,
  LIQUID_WORDS,
  OIL_WORDS,
  POWDER_WORDS,
  SOLID_WORDS,
  VOLUME_IN_NAME,
  WEIGHT_IN_NAME,
} from './tables/measureWords';

/** How an amount is shown and typed. The diary itself holds only grams. */
export interface AmountMeasure {
  unit: 'g' | 'ml' | 'piece';
  gramsPerUnit: number;
  /** Sold by volume but largely air, as ice cream is. */
  airy?: boolean;
}

export const GRAMS: AmountMeasure = { unit: 'g', gramsPerUnit: 1 };
const OIL_GRAMS_PER_ML = 0.92;

function isMeasuredByVolume(food: FoodWords): boolean {
  if (food.tags?.includes('weighed')) return false;
  if (food.tags?.includes('liquid')) return true;

  const names = bothNames(food);
  if (VOLUME_IN_NAME.test(names)) return true;
  if (WEIGHT_IN_NAME.test(names)) return false;

  const text = servingBlob(food);
  if (POWDER_WORDS.test(text)) return false;
  return DRINK_WORDS.test(text) || (LIQUID_WORDS.test(text) && !SOLID_WORDS.test(text));
}

/** Grams or millilitres. */
export function measureOf(food: FoodWords): AmountMeasure {
  if (!isMeasuredByVolume(food)) return GRAMS;

  const names = bothNames(food);
  const density = airyGramsPerMl(names);
  if (density !== null) return { unit: 'ml', gramsPerUnit: density, airy: true };
  return { unit: 'ml', gramsPerUnit: OIL_WORDS.test(names) ? OIL_GRAMS_PER_ML : 1 };
}

export function measureOfFood({ nameEn, nameEl, cuisineTags }: Food): AmountMeasure {
  return measureOf({ nameEn, nameEl, tags: cuisineTags });
}

/** Pieces where the weight of one is known, else grams or millilitres. */
export function amountMetaFor(food: FoodWords & { typicalGrams?: number | null }): AmountMeasure {
  const pieceGrams = gramsPerPiece(servingBlob(food), food.typicalGrams ?? null);
  return pieceGrams === null ? measureOf(food) : { unit: 'piece', gramsPerUnit: pieceGrams };
}

/** The measure in which these grams are typed: pieces only when they come close to a count. */
export function amountField(grams: number, measure: AmountMeasure): AmountMeasure {
  return measure.unit === 'piece' && piecesOf(grams, measure.gramsPerUnit) === null ? GRAMS : measure;
}

/** Not all that is measured in millilitres is drunk: oil and ice cream are not. */
export function isDrink(food: FoodWords): boolean {
  const text = servingBlob(food);
  if ([POWDER_WORDS, SOLID_WORDS, OIL_WORDS].some((words) => words.test(text))) return false;
  if ([DRINK_WORDS, LIQUID_WORDS, FRUIT_DRINK_WORDS].some((words) => words.test(text))) return true;
  return food.tags?.includes('liquid') || VOLUME_IN_NAME.test(bothNames(food));
}
