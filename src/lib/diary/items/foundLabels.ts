import type { MealItem } from '@/lib/meal/records';
import type { ItemLabel, NutritionTable } from './nutritionTable';
import { hasTable, labelOf } from './nutritionTable';

/** The real labels that were put on meals since the app started, by meal and food. */
const found = new Map<string, { from: NutritionTable; to: ItemLabel }>();

function keyOf(mealId: string, foodId: string): string {
  return `${mealId}|${foodId}`;
}

/** Call before the label is written. */
export function noteLabelFound(mealId: string, foodId: string, from: NutritionTable, to: ItemLabel): void {
  found.set(keyOf(mealId, foodId), { from, to });
}

/** Keeps items that were read before their label arrived from writing the old table back. */
export function withLabelsFound(mealId: string, items: readonly MealItem[]): MealItem[] {
  return items.map((item) => {
    const label = item.foodId && found.get(keyOf(mealId, item.foodId));
    return label && hasTable(item, label.from) ? { ...item, ...labelOf(label.to) } : item;
  });
}
