import type { QueryClient } from '@tanstack/react-query';
import { invalidateDiary } from '../queries/cache';
import { syncMealToCloud } from '../sync/scheduler';

/** Tells the cloud and the screens that a meal was written. */
export function announceChange(mealId: string, queryClient: QueryClient): Promise<void> {
  syncMealToCloud(mealId);
  return invalidateDiary(queryClient, mealId);
}
