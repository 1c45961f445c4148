import { bothNames } from '@/lib/catalog/foodNames';
import { isBetween, positiveOrZero } from '@/lib/values/numbers';
import type { VisionItem } from '../reply';
import { SNACK_SERVINGS } from './tables/snackServings';

const STATED_SERVING_GRAMS = { min: 5, max: 1000 };
const MOST_GUESSED_SERVINGS = 3;
const SMALLEST_SHARING_PACK_GRAMS = 100;
const WHOLE_PACK_SHARE = 0.9;

/** By the measured amount as a multiple of one serving. Outside the steps the measurement stands. */
const DRINK_STEPS = [
  { from: 1.8, servings: 2 },
  { from: 1.4, servings: 1.5 },
  { from: 0.7, servings: 1 },
  { from: 0.35, servings: 0.5 },
];
const MOST_DRINK_SERVINGS = 2.5;

interface Eaten {
  grams: number;
  /** The grams are one serving, whatever the model estimated. */
  snapped: boolean;
}

function snackServingOf(item: VisionItem): number | undefined {
  return SNACK_SERVINGS.find(({ words }) => words.test(bothNames(item)))?.grams;
}

function statedServingOf({ servingGrams = 0 }: VisionItem): number | undefined {
  return isBetween(servingGrams, STATED_SERVING_GRAMS.min, STATED_SERVING_GRAMS.max) ? servingGrams : undefined;
}

/** A photo of a pack shows what was bought, not what was eaten: without better evidence, that is one serving. */
export function eaten(item: VisionItem, packaged: boolean): Eaten {
  const pack = positiveOrZero(item.packGrams);
  const withinPack = (grams: number) => (pack ? Math.min(grams, pack) : grams);
  const grams = withinPack(positiveOrZero(item.estimatedGrams) || pack);

  const snackServing = snackServingOf(item);
  const serving = snackServing ?? statedServingOf(item);
  if (!serving) return { grams, snapped: false };

  const guessedTooMany = packaged && !item.amountSeen && grams > MOST_GUESSED_SERVINGS * serving;
  const wholeSnackPack = snackServing && pack >= SMALLEST_SHARING_PACK_GRAMS && grams >= WHOLE_PACK_SHARE * pack;
  if (item.amountSeen === 'not_visible' || guessedTooMany || wholeSnackPack) {
    return { grams: withinPack(serving), snapped: true };
  }
  return { grams, snapped: false };
}

/** A glass is hard to measure from a photo, so its amount goes to the nearest half serving. */
export function inHalfServings(grams: number, serving: number): number {
  const ratio = grams / serving;
  const step = ratio <= MOST_DRINK_SERVINGS && DRINK_STEPS.find(({ from }) => ratio >= from);
  return step ? Math.round(serving * step.servings) : grams;
}
