import type { Food } from '@/lib/catalog/food';
import type { FoodNames } from '@/lib/catalog/foodNames';
import { isDrink } from '@/lib/diary/amounts/measure';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { MealAnalysis } from '../mealAnalysis';
import { guessSlotFromClock } from '../mealSlot';
import type { VisionAnswer, VisionItem } from '../reply';
import { eaten, inHalfServings } from './eaten';
import { type FlaggedItem, groundedItem } from './groundedItem';
import { matchFood } from './matching/matchFood';
import { mergeSameFood } from './mergeSameFood';
import { collapsePackagedItems, dishNamesOf, looksLikePackagedSku } from './packaged';
import { portionFromRaw } from './portion';
import { type GroundingRequest, isPackaged } from './request';
import { splitItem } from './splits/splitItem';
import { YOGURT_WORDS } from './tables/words';

/** The most confidence in an answer of which one food counts as 0 kcal. */
const REVIEW_CONFIDENCE = 0.3;

/** A lone product gives the meal its name. */
function mealNamesOf(answer: VisionAnswer, items: readonly VisionItem[]): FoodNames {
  const dish = dishNamesOf(answer);
  const [item] = items;
  if (!item || items.length > 1) return dish;
  const isYogurt = YOGURT_WORDS.test(foldMarks(dish.nameEn, dish.nameEl, item.nameEn, item.nameEl));
  if (!isYogurt && answer.servingContext !== 'packaged') return dish;
  return { nameEn: item.nameEn || dish.nameEn, nameEl: item.nameEl ?? dish.nameEl };
}

/** The grams of a lone product, or of single servings, already are what was eaten: no share applies on top. */
function gramsAreEaten(items: readonly VisionItem[], packaged: boolean): boolean {
  if (packaged && items.length === 1) return true;
  return items.length > 0 && items.every((item) => eaten(item, packaged).snapped);
}

function requestFor(item: VisionItem, answer: VisionAnswer, foods: readonly Food[]): GroundingRequest {
  const { cuisine, servingContext } = answer;
  const { grams } = eaten(item, servingContext === 'packaged');
  const request = { ...item, cuisine, servingContext, estimatedGrams: grams };
  if (item.amountSeen !== 'measured' || isPackaged(request) || !isDrink(item)) return request;

  const serving = matchFood(request, foods).food?.typicalPlatedGrams ?? item.servingGrams ?? 0;
  return serving > 0 ? { ...request, estimatedGrams: inHalfServings(grams, serving) } : request;
}

function groundItems(answer: VisionAnswer, dish: FoodNames, foods: readonly Food[]): FlaggedItem[] {
  return answer.items.flatMap((item, place) => {
    const request = requestFor(item, answer, foods);
    const otherItems = answer.items.filter((_, otherPlace) => otherPlace !== place);
    const parts = isPackaged(request) ? null : splitItem(request, { dish, otherItems, foods });
    return parts ?? groundedItem(request, foods);
  });
}

/** Turns the model's answer into a meal, with the catalog's values for every food that the catalog knows. */
export function groundVision(answer: VisionAnswer, foods: readonly Food[] = []): MealAnalysis {
  const packaged = looksLikePackagedSku(answer);
  const servingContext = packaged ? 'packaged' : answer.servingContext;
  const items = collapsePackagedItems(answer);
  const dish = mealNamesOf(answer, items);
  const guess = portionFromRaw(answer);
  const grounded = mergeSameFood(groundItems({ ...answer, servingContext, items }, dish, foods));

  return {
    dishNameEn: dish.nameEn || null,
    dishNameEl: dish.nameEl,
    cuisine: answer.cuisine,
    mealSlotGuess: answer.mealSlotGuess === 'unknown' ? guessSlotFromClock() : answer.mealSlotGuess,
    overallConfidence: grounded.some(({ needsReview }) => needsReview)
      ? Math.min(answer.overallConfidence ?? REVIEW_CONFIDENCE, REVIEW_CONFIDENCE)
      : answer.overallConfidence,
    servingContext: servingContext ?? null,
    suggestedUserPortion: gramsAreEaten(items, packaged) ? 1 : guess.portion,
    portionSource: guess.source,
    portionRationale: guess.rationale,
    hiddenCalorieWarnings: answer.hiddenCalorieWarnings,
    items: grounded.map(({ needsReview, ...item }) => item),
  };
}
