/*
 * Deletes a meal or undoes that, in the store first, so that a failed write stops the push and the
 * cache changes.
 */
import type { QueryClient } from '@tanstack/react-query';
import { track } from '@/lib/usage/track';
import { lightPressFeedback } from '@/platform/device/haptics';
import { getRepository } from '../store/openRepository';
import { syncMealToCloud } from '../sync/scheduler';
import { dropMealFromCache, invalidateDiary } from './cache';

export async function removeMealFromDiary(mealId: string, queryClient: QueryClient): Promise<void> {
  lightPressFeedback();
  await getRepository().softDeleteMeal(mealId);
  track('meal_delete', { mealId });
  syncMealToCloud(mealId);
  // Takes the meal off the cached lists without waiting for a read; the invalidation then has them
  // read again.
  dropMealFromCache(queryClient, mealId);
  await invalidateDiary(queryClient);
}

export async function restoreMealToDiary(mealId: string, queryClient: QueryClient): Promise<void> {
  await getRepository().restoreMeal(mealId);
  track('meal_restore', { mealId });
  syncMealToCloud(mealId);
  // Named here, so that a cached copy of the meal itself goes stale too.
  await invalidateDiary(queryClient, mealId);
}
