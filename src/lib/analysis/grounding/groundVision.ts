import type { Food } from '@/lib/catalog/food';
import type { ServingContext } from '@/lib/meal/records';
import type { MealAnalysis } from '../mealAnalysis';
import { guessSlotFromClock } from '../mealSlot';
import type { VisionAnswer, VisionItem } from '../reply';
import { eaten } from './eaten';
import { type FlaggedItem, groundedItem } from './groundedItem';
import { matchFood } from './matching/matchFood';
import { mergeSameFood } from './mergeSameFood';
import { lonePack } from './packaged';
import { portionFromRaw } from './portion';
import { isProduct } from './productWords';
import { splitItem } from './splits/splitItem';

/** The most confidence in an answer of which one food counts as 0 kcal. */
const REVIEW_CONFIDENCE = 0.3;

const MAX_GRAMS_BY_CONTEXT: Record<ServingContext, number> = {
  personal_plate: 900,
  shared_platter: 3000,
  meze_table: 2000,
  handheld: 600,
  packaged: 1500,
};

/** What the model read: a photo alone, or words of the person's, which may state amounts. */
export type ReadFrom = 'photo' | 'words';

/** Only what was judged by eye can be too much to believe. */
function plausible(item: VisionItem, context: ServingContext = 'personal_plate'): VisionItem {
  const { amountSeen, estimatedGrams = 0 } = item;
  return amountSeen ? item : { ...item, estimatedGrams: Math.min(estimatedGrams, MAX_GRAMS_BY_CONTEXT[context]) };
}

function groundItems(items: readonly VisionItem[], foods: readonly Food[]): FlaggedItem[] {
  return items.flatMap((item) => {
    const beside = items.filter((other) => other !== item);
    return (isProduct(item) ? null : splitItem(item, beside, foods)) ?? groundedItem(item, matchFood(item, foods));
  });
}

function mealOf(answer: VisionAnswer, grounded: readonly FlaggedItem[]): MealAnalysis {
  const guess = portionFromRaw(answer);
  return {
    dishNameEn: answer.dishNameEn || null,
    dishNameEl: answer.dishNameEl,
    cuisine: answer.cuisine,
    mealSlotGuess: answer.mealSlotGuess === 'unknown' ? guessSlotFromClock() : answer.mealSlotGuess,
    overallConfidence: grounded.some(({ needsReview }) => needsReview)
      ? Math.min(answer.overallConfidence ?? REVIEW_CONFIDENCE, REVIEW_CONFIDENCE)
      : answer.overallConfidence,
    servingContext: answer.servingContext ?? null,
    suggestedUserPortion: guess.portion,
    portionSource: guess.source,
    portionRationale: guess.rationale,
    hiddenCalorieWarnings: answer.hiddenCalorieWarnings,
    items: grounded.map(({ needsReview, ...item }) => item),
  };
}

/** The product gives the meal its name. Its grams already are what was eaten, so no share applies on top. */
function mealOfPack(answer: VisionAnswer, product: VisionItem, foods: readonly Food[]): MealAnalysis {
  const food = matchFood(product, foods);
  return {
    ...mealOf(answer, [groundedItem({ ...product, estimatedGrams: eaten(product, food) }, food)]),
    dishNameEn: product.nameEn,
    dishNameEl: product.nameEl ?? answer.dishNameEl,
    servingContext: 'packaged',
    suggestedUserPortion: 1,
  };
}

/**
 * Turns the model's answer into a meal, with the catalog's values for every food that the catalog knows.
 * It never changes which foods were eaten, and only for a photo does it second-guess an amount.
 */
export function groundVision(
  answer: VisionAnswer,
  foods: readonly Food[] = [],
  from: ReadFrom = 'words',
): MealAnalysis {
  const isPhoto = from === 'photo';
  const product = isPhoto && lonePack(answer);
  if (product) return mealOfPack(answer, product, foods);

  const items = isPhoto ? answer.items.map((item) => plausible(item, answer.servingContext)) : answer.items;
  return mealOf(answer, mergeSameFood(groundItems(items, foods)));
}
