import type { Food } from '../food';

/** Starts the external id of a food made from a shelf row; the row's id follows. */
export const PK_PREFIX = 'pk:';

const SHELF_TARGET = /^pk:[A-Za-z0-9_-]{1,64}$/;

export function isPkFood(food: Pick<Food, 'externalId'>): boolean {
  return food.externalId.startsWith(PK_PREFIX);
}

export function pkIdOf(food: Pick<Food, 'externalId'>): string | null {
  return isPkFood(food) ? food.externalId.slice(PK_PREFIX.length) : null;
}

/** Whether a text from outside can be the external id of a shelf product. */
export function isShelfTarget(text: string): boolean {
  return SHELF_TARGET.test(text);
}
