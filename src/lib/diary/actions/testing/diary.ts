/*
 * Gives tests a diary to run readings against: a repository filled with the given meals, a fresh
 * query client and spies in place of usage events, cloud pushes and console warnings. A test opens
 * the diary, starts a reading with a made-up reply, then waits for the reading to end and looks at
 * the stored meal.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, vi } from 'vitest';
import { analysisProgress } from '@/lib/analysis/progress/analyzing';
import type { VisionAnswer } from '@/lib/analysis/reply';
import { anAnswer, aVisionItem, modelValues } from '@/lib/analysis/testing/answers';
import * as catalog from '@/lib/catalog/load/catalog';
import type { Meal } from '@/lib/meal/records';
import * as usage from '@/lib/usage/track';
import { storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { useCapture } from '@/state/capture';
import { getRepository } from '../../store/openRepository';
import * as scheduler from '../../sync/scheduler';
import { openTestRepository } from '../../testing/repository';

/** A real diary with these meals, on a device without photos or a catalog. Events and pushes are only noted. */
export async function openDiary(...meals: Meal[]) {
  // Photos and capture state live in modules, so what one test left there would still be present
  // in the next.
  storedPhotos.clear();
  useCapture.setState(useCapture.getInitialState());
  vi.spyOn(catalog, 'loadCatalogFoods').mockResolvedValue([]);
  return {
    repository: await openTestRepository(meals),
    queryClient: new QueryClient(),
    tracked: vi.spyOn(usage, 'track').mockReturnValue(),
    pushed: vi.spyOn(scheduler, 'syncMealToCloud').mockReturnValue(),
    warned: vi.spyOn(console, 'warn').mockReturnValue(),
  };
}

/** The service's reply when the model saw these foods. */
export function seeing(names: string[], fields: Partial<VisionAnswer> = {}): Response {
  // The foods share one weight and one set of values, so a test can tell them apart by name alone.
  const items = names.map((name) => aVisionItem(name, { estimatedGrams: 150, ...modelValues(170, 10, 10, 10) }));
  return Response.json(anAnswer(items, fields));
}

/** The meal, once its reading has ended. */
export async function afterReading(mealId: string): Promise<Meal | null> {
  // Progress is also null before a reading begins, so call this once the reading has started, or
  // it answers with the meal still unread.
  await vi.waitFor(() => expect(analysisProgress(mealId)).toBeNull(), { interval: 2, timeout: 10_000 });
  return getRepository().getMeal(mealId);
}

export function labelsOf(meal: Meal | null): string[] | undefined {
  // No meal gives undefined, while a meal without items gives an empty list.
  return meal?.items.map((item) => item.label);
}
