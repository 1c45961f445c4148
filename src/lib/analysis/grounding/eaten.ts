import type { Food } from '@/lib/catalog/food';
import { isBetween, positiveOrZero } from '@/lib/values/numbers';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { VisionItem } from '../reply';
import { SNACK_SERVINGS } from './tables/snackServings';

const STATED_SERVING_GRAMS = { min: 5, max: 1000 };
const MOST_GUESSED_SERVINGS = 3;
const SMALLEST_SHARING_PACK_GRAMS = 100;
const WHOLE_PACK_SHARE = 0.9;
/** A guess within these multiples of a product's usual serving is taken to be that serving. */
const SERVING_BAND = { min: 0.55, max: 1.6 };
/** Per 100 g. With less, "chocolate" is the flavour of a drink or a pudding. */
const LEAST_SNACK_KCAL = 300;

function snackServingOf({ nameEn, nameEl, modelKcal100g = LEAST_SNACK_KCAL }: VisionItem): number | undefined {
  if (modelKcal100g < LEAST_SNACK_KCAL) return undefined;
  const [english, greek] = [foldMarks(nameEn).replace(/,? (with|\d).*/, ''), foldMarks(nameEl)];
  return SNACK_SERVINGS.find(({ en, el }) => en.test(english) || el.test(greek))?.grams;
}

function statedServingOf({ servingGrams = 0 }: VisionItem): number | undefined {
  return isBetween(servingGrams, STATED_SERVING_GRAMS.min, STATED_SERVING_GRAMS.max) ? servingGrams : undefined;
}

/** A photo of a pack shows what was bought, not what was eaten: without better evidence, that is one serving. */
export function eaten(item: VisionItem, food: Food | null): number {
  const { amountSeen } = item;
  const pack = positiveOrZero(item.packGrams);
  const withinPack = (grams: number) => (pack ? Math.min(grams, pack) : grams);
  const estimate = positiveOrZero(item.estimatedGrams);
  // More than a pack was counted, so the photo is of several.
  if (amountSeen === 'counted' && estimate > pack) return estimate;

  const grams = withinPack(estimate || pack);
  const snackServing = snackServingOf(item);
  const serving = snackServing ?? statedServingOf(item);
  const guessedTooMany = serving && !amountSeen && grams > MOST_GUESSED_SERVINGS * serving;
  const wholeSnackPack = snackServing && pack >= SMALLEST_SHARING_PACK_GRAMS && grams >= WHOLE_PACK_SHARE * pack;
  if (serving && (amountSeen === 'not_visible' || guessedTooMany || wholeSnackPack)) return withinPack(serving);

  const usual = food?.typicalPlatedGrams ?? 0;
  const isUsual = !amountSeen && !pack && isBetween(grams, SERVING_BAND.min * usual, SERVING_BAND.max * usual);
  return isUsual ? usual : grams;
}
