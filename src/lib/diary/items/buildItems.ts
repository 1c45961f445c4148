/*
 * Builds meal items from catalog foods and from an analysis. Each way starts from the same base,
 * with a new id, no override of the grams and no share of its own, and then adds the amount, the
 * nutrition table, the source and the pack. The values are written into the item itself, so it can
 * be shown and counted without its food.
 */
import type { QueryClient } from '@tanstack/react-query';
import type { MealAnalysis } from '@/lib/analysis/mealAnalysis';
import type { Food } from '@/lib/catalog/food';
import type { FoodNames } from '@/lib/catalog/foodNames';
import { packIdOfFoodId } from '@/lib/catalog/load/packs';
import { pricesQuery } from '@/lib/catalog/packs/foodPrices';
import { shelfIdOf } from '@/lib/catalog/packs/packFoodMarks';
import { pkIdOf } from '@/lib/catalog/shelf/pkId';
import { createId } from '@/lib/ids/createId';
import type { MealItem } from '@/lib/meal/records';
import { tableOfFood } from './nutritionTable';

type ItemOrigin = FoodNames & Pick<Food, 'micros'> & Partial<Pick<MealItem, 'kind'>>;

/**
 * The label falls back to the English name where the Greek one is empty. Fibre is stored both by
 * itself and within `micros`, so a later change has to set both.
 */
function newItem(mealId: string, sortOrder: number, { nameEn, nameEl, micros, kind }: ItemOrigin) {
  return {
    id: createId(),
    mealId,
    sortOrder,
    label: nameEl || nameEn,
    labelEl: nameEl,
    labelEn: nameEn,
    userGramsOverride: null,
    itemPortion: null,
    fiberGPer100g: micros.fiberG,
    micros,
    visible: true,
    kind: kind ?? null,
  } satisfies Partial<MealItem>;
}

/** Prices that a screen has already fetched name the product too. Logging never waits for them. */
function packIdOf(food: Food, queryClient: QueryClient): string | null {
  // The food's own ids go before the fetched prices. `getQueryData` only reads the cache and
  // starts no request.
  return pkIdOf(food) ?? shelfIdOf(food) ?? queryClient.getQueryData(pricesQuery(food).queryKey)?.id ?? null;
}

/** A food that the user adds to a meal by hand. */
export function itemFromFood(mealId: string, food: Food, grams: number, sortOrder: number): MealItem {
  return {
    ...newItem(mealId, sortOrder, food),
    rawModelLabel: null,
    foodId: food.id,
    estimatedGramsFull: grams,
    ...tableOfFood(food),
    source: 'user',
    confidence: 1,
    packId: pkIdOf(food),
  };
}

export function mealItemFromFood(
  mealId: string,
  food: Food,
  grams: number,
  sortOrder: number,
  queryClient: QueryClient,
): MealItem {
  // The spread must come first, so that the food's source and the wider search for a pack replace
  // the values of an item added by hand.
  return { ...itemFromFood(mealId, food, grams, sortOrder), source: food.source, packId: packIdOf(food, queryClient) };
}

export function itemsFromAnalysis(mealId: string, analysis: MealAnalysis): MealItem[] {
  // The place in the analysis becomes the sort order. The English name is also kept as the raw
  // label, from which the item's card may take a shorter title.
  return analysis.items.map((item, sortOrder) => ({
    ...newItem(mealId, sortOrder, item),
    rawModelLabel: item.nameEn,
    foodId: item.foodId,
    estimatedGramsFull: item.estimatedGrams,
    kcalPer100g: item.kcalPer100g,
    proteinGPer100g: item.proteinGPer100g,
    carbGPer100g: item.carbGPer100g,
    fatGPer100g: item.fatGPer100g,
    source: item.source,
    confidence: item.confidence,
    packId: packIdOfFoodId(item.foodId),
  }));
}
