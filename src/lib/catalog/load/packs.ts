import type { Food } from '../food';
import { pkIdOf } from '../shelf/pkId';
import { PHOTO_PACKS } from '../tables/supermarket/photoPacks';
import { pastCatalogFoodOf } from './foodById';

/** The shelf product whose pack photo shows the food. */
export function photoPackOf(food: Pick<Food, 'externalId'>): string | null {
  return pkIdOf(food) ?? PHOTO_PACKS[food.externalId] ?? null;
}

/** Null until the catalog has loaded. */
export function packIdOfFoodId(foodId: string | null | undefined): string | null {
  const food = pastCatalogFoodOf(foodId);
  return food ? pkIdOf(food) : null;
}

/** Null until the catalog has loaded. */
export function photoPackOfFoodId(foodId: string | null | undefined): string | null {
  const food = pastCatalogFoodOf(foodId);
  return food ? photoPackOf(food) : null;
}
