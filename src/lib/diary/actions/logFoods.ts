/*
 * Logs catalog foods without any analysis, as a new meal or as additions to an existing one. A new
 * meal is built complete and stored in one call together with its items; feedback, tracking and
 * the announcement follow once that has worked. Amounts are kept in two parts, the full grams of
 * each item and the portion of the meal that was eaten, which is how a serving from a larger pack
 * is recorded. Additions go through the repository's edit, and fall back to a new meal when the
 * old one is gone.
 */
import type { QueryClient } from '@tanstack/react-query';
import { foodServingGrams, packWithShare, wholePackGrams } from '@/lib/amounts/serving';
import { guessSlotFromClock } from '@/lib/analysis/mealSlot';
import type { Food } from '@/lib/catalog/food';
import { renumbered } from '@/lib/meal/itemList';
import { mealMacros } from '@/lib/meal/macros';
import { withAddedItem } from '@/lib/meal/portioned';
import type { MealFields, MealItem } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { track } from '@/lib/usage/track';
import { lightPressFeedback } from '@/platform/device/haptics';
import { mealItemFromFood } from '../items/buildItems';
import { dishNamesWith, mealTitleFromItems } from '../items/title';
import { getRepository } from '../store/openRepository';
import { announceChange } from './announce';
import { type LoggedMeal, unreadMeal } from './newMeal';

export interface FoodAmount {
  food: Food;
  grams: number;
}

/**
 * The position in the list becomes the item's sort order, starting at 0.
 */
function itemsOfPicks(mealId: string, picks: readonly FoodAmount[], queryClient: QueryClient): MealItem[] {
  return picks.map(({ food, grams }, position) => mealItemFromFood(mealId, food, grams, position, queryClient));
}

function servingOf(picks: readonly FoodAmount[]): Pick<MealFields, 'servingContext' | 'portionRationale'> {
  // One branded food by itself is a pack. With a second food this no longer applies, and a crepe
  // among them makes the meal handheld.
  if (picks.length === 1 && picks[0]?.food.dataType === 'branded') {
    return { servingContext: 'packaged', portionRationale: 'Pack serving from the catalog.' };
  }
  const isCrepe = picks.some(({ food }) => food.cuisineTags.includes('crepe'));
  return { servingContext: isCrepe ? 'handheld' : 'personal_plate', portionRationale: 'Catalog serving.' };
}

function trackPicks(event: 'meal_foods' | 'meal_add_foods', mealId: string, picks: readonly FoodAmount[]): void {
  // `||` rather than `??`, because a missing name is an empty string in the catalog.
  const foods = picks.map(({ food }) => food.nameEn || food.nameEl).join(' | ');
  track(event, { mealId, count: picks.length, foods });
}

/**
 * `portion` applies to the meal as a whole, and the grams in `picks` are the amounts before it.
 */
export async function logFoodsAsMeal(
  picks: readonly FoodAmount[],
  queryClient: QueryClient,
  portion = 1,
): Promise<LoggedMeal> {
  const [first] = picks;
  if (!first) throw new Error('No foods to log');

  // One reading of the clock serves both the meal's time and its slot, so the two can't disagree.
  const now = new Date();
  // Made before the items, which need the id of their meal. Its fields for an unread meal are
  // overridden further down by those of a logged one.
  const blank = unreadMeal(now);
  const items = itemsOfPicks(blank.id, picks, queryClient);
  const title = mealTitleFromItems(items);
  // The slot is guessed from the energy after the portion is applied, so 100 g out of a 500 g pack
  // count as 100 g. The names of the first food stand in where the items give no title.
  const meal: MealFields = {
    ...blank,
    ...servingOf(picks),
    mealSlot: guessSlotFromClock(now, mealMacros(items, portion).kcal),
    status: 'logged',
    userPortion: portion,
    portionSource: 'user',
    modelId: null,
    confidenceOverall: 1,
    autoSaved: false,
    userEditedAt: blank.createdAt,
    dishNameEl: title.el ?? first.food.nameEl,
    dishNameEn: title.en ?? first.food.nameEn,
  };

  await getRepository().createMeal(meal, items);
  lightPressFeedback();
  trackPicks('meal_foods', meal.id, picks);
  await announceChange(meal.id, queryClient);
  return { mealId: meal.id };
}

/** Without grams, one serving is logged. */
export function logFoodAsMeal(food: Food, queryClient: QueryClient, grams = 0): Promise<LoggedMeal> {
  // Zero or negative grams also mean one serving. For a 500 g pack with a serving of 100 g this
  // gives 500 g and a portion of 0.2.
  const amount = grams > 0 ? { grams, portion: 1 } : packWithShare(foodServingGrams(food), wholePackGrams(food));
  return logFoodsAsMeal([{ food, grams: amount.grams }], queryClient, amount.portion);
}

/** When the meal is gone, the foods become a meal of their own. */
export async function addFoodsToMeal(
  mealId: string,
  picks: readonly FoodAmount[],
  queryClient: QueryClient,
): Promise<void> {
  if (picks.length === 0) return;

  // Numbered from 0 as if the meal were empty; `renumbered` puts the order right once they are
  // merged with its items.
  const added = itemsOfPicks(mealId, picks, queryClient);
  // The merge works on the meal handed in by the edit, not on one read beforehand, so additions
  // that overlap build on each other.
  const edited = await getRepository().editMeal(mealId, (meal) => {
    const { items, userPortion } = added.reduce(withAddedItem, meal);
    // A running reading keeps its status, as it will settle the meal itself. Otherwise the added
    // food makes the meal count, even one that was `needs_manual`.
    const status = meal.status === 'analyzing' ? 'analyzing' : 'logged';
    return { items: renumbered(items), userPortion, status, ...dishNamesWith(meal, items), userEditedAt: nowIso() };
  });
  if (!edited) {
    // The items built above carry the old meal's id, so the picks are passed on and built anew.
    // That call does its own tracking and announcing, hence the return.
    await logFoodsAsMeal(picks, queryClient);
    return;
  }

  trackPicks('meal_add_foods', mealId, picks);
  await announceChange(mealId, queryClient);
}
