import type { Meal } from '@/lib/meal/records';
import { Failure } from '../http/failure';
import { MEGABYTE } from '../http/input';
import type { Month } from './months';

/** A busy month takes half of one. */
const MONTH_MEGABYTES = 4;

/** A month is read and answered whole, so its size bounds the memory that a request takes. */
export function requireRoom(month: Month, changed: Meal[]): void {
  const byId = new Map([...month.meals, ...changed].map((meal) => [meal.id, meal]));
  const size = sizeOf([...byId.values()]);
  if (size > MONTH_MEGABYTES * MEGABYTE && size > sizeOf(month.meals)) {
    throw new Failure(413, `The month ${month.key} is full: it may hold ${MONTH_MEGABYTES} MB`);
  }
}

/** A deletion adds nothing, so that it is never refused. */
function sizeOf(meals: Meal[]): number {
  return Buffer.byteLength(JSON.stringify(meals.map((meal) => ({ ...meal, deletedAt: null }))));
}
