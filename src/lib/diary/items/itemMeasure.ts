import type { FoodWords } from '@/lib/amounts/foodWords';
import { type AmountMeasure, amountMetaFor } from '@/lib/amounts/measure';
import type { Food } from '@/lib/catalog/food';
import type { MealItem } from '@/lib/meal/records';

export function itemWords({ labelEn, labelEl, label }: MealItem): FoodWords {
  return { nameEn: labelEn || label, nameEl: labelEl };
}

/** The item's food, where it is known, may tell what one piece weighs. */
export function itemMeasure(item: MealItem, food: Food | undefined): AmountMeasure {
  return amountMetaFor({ ...itemWords(item), typicalGrams: food?.typicalPlatedGrams });
}
