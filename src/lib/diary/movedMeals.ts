import type { MealFields } from '@/lib/meal/records';
import { instantOf } from '@/lib/time/instant';
import { groupBy } from '@/lib/values/lists';

// A meal that moves to another month is copied there and deleted here. Its copies' ids begin alike, which shows them to
// be one meal when a device that hasn't heard of the move changes the old copy.

/** All but the last group of a UUID, which is enough to tell meals apart. */
export const SHARED_ID_LENGTH = 24;

export function sharedIdOf(id: string): string {
  return id.slice(0, SHARED_ID_LENGTH);
}

export function movedId(id: string, freshId: string): string {
  return sharedIdOf(id) + freshId.slice(SHARED_ID_LENGTH);
}

/** The copies of each meal. Of one that never left its month there is only one. */
export function copiesOfMeals<Copy extends MealFields>(meals: Copy[]): Copy[][] {
  return [...groupBy(meals, ({ id }) => sharedIdOf(id)).values()];
}

/** The copy that was changed last, unless one was deleted later still. */
export function currentCopy<Copy extends MealFields>(copies: Copy[]): Copy | undefined {
  // The service moves a tombstone's `updatedAt` on when it forgets what the meal held.
  const changed = ({ deletedAt, updatedAt }: Copy) => instantOf(deletedAt || updatedAt);
  const latest = Math.max(...copies.map(changed));
  return copies.find((copy) => !copy.deletedAt && changed(copy) === latest);
}
