import type { MealItem } from '@/lib/diary/records';
import type { Food } from '../food';
import { catalogFoodsIfLoaded } from '../load/catalog';
import { microsOf } from '../micros';
import { foodQuality, qualityOf } from './foodQuality';
import type { Quality, ScorableFood } from './records';

let index: { foods: readonly Food[]; byId: ReadonlyMap<string, Food> } | null = null;

function catalogFoodOf({ foodId }: MealItem): Food | undefined {
  const foods = catalogFoodsIfLoaded();
  if (!foodId || !foods) return undefined;
  if (index?.foods !== foods) index = { foods, byId: new Map(foods.map((food) => [food.id, food])) };
  return index.byId.get(foodId);
}

export function itemAsFood(item: MealItem): ScorableFood {
  const nameEn = item.labelEn || item.label;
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
  const food = catalogFoodOf(item);
  return food ? qualityOf(food) : foodQuality(itemAsFood(item));
}
