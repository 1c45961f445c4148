/*
 * Scores a meal's item from its catalog food where that is at hand, and otherwise from the item's
 * own fields, reshaped as a food.
 */
import { catalogFoodOf } from '@/lib/catalog/load/foodById';
import { microsOf } from '@/lib/catalog/micros';
import { foodQuality, qualityOf } from '@/lib/catalog/quality/foodQuality';
import type { Quality, ScorableFood } from '@/lib/catalog/quality/records';
import type { MealItem } from './records';

export function itemAsFood(item: MealItem): ScorableFood {
  // `||` rather than `??`, so that an empty label falls back too.
  const nameEn = item.labelEn || item.label;
  // `label` also stands in for the Greek name, unless it already serves as the English one; then
  // the Greek name is null, not a repeat.
  return {
    externalId: '',
    nameEn,
    nameEl: item.labelEl || (item.label === nameEn ? null : item.label),
    aliases: item.rawModelLabel ? [item.rawModelLabel] : [],
    cuisineTags: [],
    kind: item.kind ?? undefined,
    dataType: item.source === 'off' ? 'branded' : 'dish',
    kcal100g: item.kcalPer100g,
    protein100g: item.proteinGPer100g,
    carb100g: item.carbGPer100g,
    fat100g: item.fatGPer100g,
    micros: microsOf(item),
  };
}

/** Only the catalog knows a food's class, so an item's score may change once the catalog has loaded. */
export function itemQuality(item: MealItem): Quality {
  const food = catalogFoodOf(item.foodId);
  return food ? qualityOf(food) : foodQuality(itemAsFood(item));
}
