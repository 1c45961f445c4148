import type { Food } from '../food';
import { pkIdOf } from '../shelf/pkId';
import { PHOTO_PACKS } from '../tables/supermarket/photoPacks';
import { catalogFoodsIfLoaded, retiredCatalogFoods } from './catalog';

let foodsById: ReadonlyMap<string, Food> | null = null;

/** Retired foods count too, so that an old item still finds its product. */
function catalogFoodOf(foodId: string | null | undefined): Food | undefined {
  const foods = catalogFoodsIfLoaded();
  if (!foodId || !foods) return undefined;

  foodsById ??= new Map([...foods, ...retiredCatalogFoods()].map((food) => [food.id, food]));
  return foodsById.get(foodId);
}

/** The shelf product whose pack photo shows the food. */
export function photoPackOf(food: Pick<Food, 'externalId'>): string | null {
  return pkIdOf(food) ?? PHOTO_PACKS[food.externalId] ?? null;
}

/** Null until the catalog has loaded. */
export function packIdOfFoodId(foodId: string | null | undefined): string | null {
  const food = catalogFoodOf(foodId);
  return food ? pkIdOf(food) : null;
}

/** Null until the catalog has loaded. */
export function photoPackOfFoodId(foodId: string | null | undefined): string | null {
  const food = catalogFoodOf(foodId);
  return food ? photoPackOf(food) : null;
}
