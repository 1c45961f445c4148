/*
 * Reads and reshapes a meal's items, returning new arrays and leaving the given ones as they were.
 */
import { isFilledText } from '@/lib/values/json';
import { gramsFullOf } from './macros';
import type { MealItem } from './records';

export function itemNames({ labelEn, labelEl, label }: MealItem): string[] {
  return [labelEn, labelEl, label].filter(isFilledText);
}

export function visibleItems({ items }: { items: readonly MealItem[] }): MealItem[] {
  return items.filter((item) => item.visible);
}

export function renumbered(items: readonly MealItem[]): MealItem[] {
  return items.map((item, sortOrder) => ({ ...item, sortOrder }));
}

/** A food that the meal already shows grows; any other goes last. The caller renumbers. */
export function addItemMerging(items: readonly MealItem[], added: MealItem): MealItem[] {
  // Items without a `foodId` never merge, even with each other, and a hidden match is passed over.
  const same = items.find((item) => item.visible && item.foodId !== null && item.foodId === added.foodId);
  if (!same) return [...items, added];

  // Both gram fields take the sum, because an old override would win over a raised estimate: 80 g
  // typed plus 100 g gives 180 in each.
  const grams = gramsFullOf(same) + gramsFullOf(added);
  return items.map((item) => (item === same ? { ...item, estimatedGramsFull: grams, userGramsOverride: grams } : item));
}
