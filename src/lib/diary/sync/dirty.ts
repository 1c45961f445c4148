import { instantOf } from '@/lib/time/instant';
import type { MonthKey } from '../monthKeys';
import type { MealFields } from '../records';
import { isExpiredTombstone } from '../tombstones';
import type { SyncIndex } from './wire';

export function isDirty({ updatedAt }: Pick<MealFields, 'updatedAt'>, cursor: string | null): boolean {
  return !cursor || instantOf(updatedAt) > instantOf(cursor);
}

export function dirtyMeals(meals: MealFields[], cursor: string | null): MealFields[] {
  return meals.filter((meal) => isDirty(meal, cursor));
}

export function settingsDirty(stamp: string | null, cursor: string | null): boolean {
  if (!stamp) return false;
  return isDirty({ updatedAt: stamp }, cursor);
}

export function awaitsPhotoUpload(meal: MealFields): boolean {
  return !meal.deletedAt && !meal.photoRemotePath && meal.photoLocalUri !== '';
}

/** The deleted meals that may go for good: their grace period is over, and the cloud knows of their deletion. */
export function expiredPushedTombstones(meals: MealFields[], cursor: string | null, now = Date.now()): MealFields[] {
  return meals.filter((meal) => isExpiredTombstone(meal, now) && !isDirty(meal, cursor));
}

/** The cloud's months that this device has not seen in their current version, oldest first. */
export function staleMonths(cloud: SyncIndex['months'], versions: Record<MonthKey, string>): MonthKey[] {
  return Object.entries(cloud ?? {})
    .filter(([key, { updatedAt = '' }]) => updatedAt !== (versions[key] ?? ''))
    .map(([key]) => key)
    .sort();
}
