import type { FoodWords } from '@/lib/amounts/foodWords';
import { type AmountMeasure, amountMetaFor } from '@/lib/amounts/measure';
import type { Food } from '@/lib/catalog/food';
import type { MealItem } from '@/lib/meal/records';

/** The tags are those of its food, where that is known: without them, a milk pie would be measured as milk. */
export function itemWords({ labelEn, labelEl, label }: MealItem, food: Food | undefined): FoodWords {
  return { nameEn: labelEn || label, nameEl: labelEl, tags: food?.cuisineTags };
}

/** The item's food, where it is known, may tell what one piece weighs. */
export function itemMeasure(item: MealItem, food: Food | undefined): AmountMeasure {
  return amountMetaFor({ ...itemWords(item, food), typicalGrams: food?.typicalPlatedGrams });
}
