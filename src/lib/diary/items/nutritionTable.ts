import type { Food } from '@/lib/catalog/food';
import type { MealItem } from '@/lib/meal/records';
import { pick } from '@/lib/values/records';

export type NutritionTable = Pick<MealItem, 'kcalPer100g' | 'proteinGPer100g' | 'carbGPer100g' | 'fatGPer100g'>;

/** All that a pack's label changes of an item. */
export type ItemLabel = NutritionTable & Pick<MealItem, 'fiberGPer100g' | 'micros'>;

export function tableOfFood(food: Food): NutritionTable {
  return {
    kcalPer100g: food.kcal100g,
    proteinGPer100g: food.protein100g,
    carbGPer100g: food.carb100g,
    fatGPer100g: food.fat100g,
  };
}

export function hasTable(item: NutritionTable, table: NutritionTable): boolean {
  return (
    item.kcalPer100g === table.kcalPer100g &&
    item.proteinGPer100g === table.proteinGPer100g &&
    item.carbGPer100g === table.carbGPer100g &&
    item.fatGPer100g === table.fatGPer100g
  );
}

/** Only the table's own values, also when a whole item stands in for it. */
export function labelOf(table: ItemLabel): ItemLabel {
  return pick(table, ['kcalPer100g', 'proteinGPer100g', 'carbGPer100g', 'fatGPer100g', 'fiberGPer100g', 'micros']);
}
