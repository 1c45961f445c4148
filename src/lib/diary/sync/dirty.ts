import type { MealFields } from '@/lib/meal/records';
import type { MonthKey } from '../monthKeys';
import type { PushCandidates } from '../store/repository';
import { isExpiredTombstone } from '../tombstones';
import type { SyncIndex } from './wire';

export function awaitsPhotoUpload(meal: MealFields): boolean {
  return !meal.deletedAt && !meal.photoRemotePath && meal.photoLocalUri !== '';
}

/** The deleted meals that may go for good: their grace period is over, and the cloud knows of their deletion. */
export function expiredPushedTombstones({ meals, unsentIds }: PushCandidates): MealFields[] {
  return meals.filter((meal) => isExpiredTombstone(meal) && !unsentIds.has(meal.id));
}

/** The months that the cloud holds in another version than this device last saw, or no longer holds. Newest first. */
export function staleMonths(cloud: SyncIndex['months'] = {}, versions: Record<MonthKey, string>): MonthKey[] {
  return Object.keys({ ...cloud, ...versions })
    .filter((key) => cloud[key]?.updatedAt !== versions[key])
    .sort()
    .reverse();
}
