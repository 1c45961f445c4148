import { memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../food';
import { catalogFoodsIfLoaded, retiredCatalogFoods } from './catalog';

const indexById = memoizeByIdentity((foods: readonly Food[]) => new Map(foods.map((food) => [food.id, food])));

/** Undefined until the catalog has loaded. */
export function catalogFoodOf(foodId: string | null | undefined): Food | undefined {
  const foods = catalogFoodsIfLoaded();
  return foodId && foods ? indexById(foods).get(foodId) : undefined;
}

/** The same, but an old item still finds its product when that is no longer offered. */
export function pastCatalogFoodOf(foodId: string | null | undefined): Food | undefined {
  return catalogFoodOf(foodId) ?? (foodId ? indexById(retiredCatalogFoods()).get(foodId) : undefined);
}
