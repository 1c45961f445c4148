/*
 * Joins items that are the same food into one, adding up their grams and averaging their values
 * per 100 g by weight.
 */
import { groupBy } from '@/lib/values/lists';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { FlaggedItem } from './groundedItem';

type Per100g = 'kcalPer100g' | 'proteinGPer100g' | 'carbGPer100g' | 'fatGPer100g';

/**
 * The prefixes keep a food's id from ever equalling another item's name.
 */
function keyOf({ foodId, nameEn }: FlaggedItem): string {
  return foodId ? `id:${foodId}` : `name:${foldMarks(nameEn)}`;
}

/** A grounded item always weighs something, so the means always exist. */
function merged(first: FlaggedItem, later: FlaggedItem): FlaggedItem {
  const estimatedGrams = first.estimatedGrams + later.estimatedGrams;
  // 100 g at 200 kcal and 300 g at 100 kcal give 125, so the total energy is unchanged.
  const mean = (value: Per100g) =>
    (first[value] * first.estimatedGrams + later[value] * later.estimatedGrams) / estimatedGrams;
  // What is not listed here comes from the first item; one item that needs no review clears the
  // whole.
  return {
    ...first,
    estimatedGrams,
    kcalPer100g: mean('kcalPer100g'),
    proteinGPer100g: mean('proteinGPer100g'),
    carbGPer100g: mean('carbGPer100g'),
    fatGPer100g: mean('fatGPer100g'),
    confidence: Math.max(first.confidence, later.confidence),
    needsReview: first.needsReview && later.needsReview,
  };
}

export function mergeSameFood(items: readonly FlaggedItem[]): FlaggedItem[] {
  return [...groupBy(items, keyOf).values()].map((same) => same.reduce(merged));
}
