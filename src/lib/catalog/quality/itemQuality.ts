/*
 * Scores a diary item by its catalog food where one is found, and otherwise by a substitute built
 * from the item's own names and nutrients. The first way uses the identity cache; the second
 * builds a new object on each call and so is scored anew.
 */
import type { MealItem } from '@/lib/diary/records';
import { memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../food';
import { catalogFoodsIfLoaded } from '../load/catalog';
import { microsOf } from '../micros';
import { foodQuality, qualityOf } from './foodQuality';
import type { Quality, ScorableFood } from './records';

/**
 * If an id occurs twice, the later food wins.
 */
const indexById = memoizeByIdentity((foods: readonly Food[]) => new Map(foods.map((food) => [food.id, food])));

function catalogFoodOf({ foodId }: MealItem): Food | undefined {
  const foods = catalogFoodsIfLoaded();
  return foodId && foods ? indexById(foods).get(foodId) : undefined;
}

export function itemAsFood(item: MealItem): ScorableFood {
  // `||` also passes over empty labels. The plain label becomes the Greek name only if it differs
  // from the English one, so no name appears twice.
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
