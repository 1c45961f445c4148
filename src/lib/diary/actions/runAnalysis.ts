import type { QueryClient } from '@tanstack/react-query';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { analyzeMealDescription, analyzeMealPhoto } from '@/lib/analysis/client/analyzeMeal';
import { isAnalyzeUnavailable, isReadingsUsedUp } from '@/lib/analysis/client/errors';
import type { MealAnalysis } from '@/lib/analysis/mealAnalysis';
import { analysisProgress } from '@/lib/analysis/progress/analyzing';
import { canRetryAnalysis } from '@/lib/analysis/status';
import { MODEL_ID } from '@/lib/config/constants';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { Meal } from '@/lib/meal/records';
import type { EventProps } from '@/lib/usage/events';
import { track } from '@/lib/usage/track';
import { invalidateDiary } from '../queries/cache';
import { readingStamp } from '../stamps';
import { getRepository } from '../store/openRepository';
import type { MealEdit } from '../store/repository';
import { syncMealToCloud } from '../sync/scheduler';
import { endUnread, filledFrom, originalPhoto, whileAnalyzing, writeOutcome } from './analysisOutcome';

/** A photo is given by its uri or as a data URL. */
type AnalysisSource = { photo: string } | { description: string };

/** "unavailable" is the one failure that trying again later can mend. */
type ReadingOutcome = 'read' | 'unavailable' | 'failed';

/** A meal that was filled meanwhile, here or on another device, no longer waits for the answer. */
function readInto(meal: Meal, analysis: MealAnalysis): MealEdit | null {
  if (meal.status === 'logged') return null;
  return { ...filledFrom(analysis, meal), mealSlot: analysis.mealSlotGuess, modelId: MODEL_ID, autoSaved: true };
}

async function readIntoMeal(mealId: string, source: AnalysisSource): Promise<ReadingOutcome> {
  const startedAt = Date.now();
  const isPhoto = 'photo' in source;
  const report = (props: EventProps) =>
    track('analysis', { mealId, kind: isPhoto ? 'photo' : 'describe', ...props, ms: Date.now() - startedAt });

  try {
    const analysis = isPhoto
      ? await analyzeMealPhoto(mealId, source.photo)
      : await analyzeMealDescription(mealId, source.description);
    await writeOutcome(mealId, (meal) => readInto(meal, analysis), readingStamp);
    report({ ok: true, items: analysis.items.length, dish: analysis.dishNameEn });
    syncMealToCloud(mealId);
    return 'read';
  } catch (error) {
    const queued = isAnalyzeUnavailable(error);
    const usedUp = isReadingsUsedUp(error);
    if (usedUp) useReadings.getState().usedUp(error.resetsAt, mealId);
    report({ ok: false, queued, usedUp });
    console.warn(queued ? 'analysis queued: analyser unreachable' : 'analysis failed', error);
    await endUnread(mealId, queued ? 'queued' : 'needs_manual');
    return queued ? 'unavailable' : 'failed';
  }
}

/** Fills a meal that is "analyzing". A failed reading doesn't reject: the meal's status tells of it. */
export function runAnalysis(mealId: string, source: AnalysisSource, queryClient: QueryClient): Promise<ReadingOutcome> {
  return whileAnalyzing(mealId, queryClient, () => readIntoMeal(mealId, source));
}

async function sourceOf(meal: Meal): Promise<AnalysisSource | null> {
  const photo = mealHasPhoto(meal) ? await originalPhoto(meal).catch(() => null) : null;
  if (photo) return { photo };
  return meal.notes?.trim() ? { description: meal.notes } : null;
}

/**
 * Reads a meal that is still empty once more, and writes nothing but a new outcome. Null when it needs no reading,
 * or has nothing to be read from.
 */
export async function retryAnalysis(mealId: string, queryClient: QueryClient): Promise<ReadingOutcome | null> {
  const repository = getRepository();
  const meal = await repository.getMeal(mealId);
  const source = meal && canRetryAnalysis(meal) ? await sourceOf(meal) : null;
  // The queue and the user can both ask, and each reading counts against the allowance.
  if (!source || analysisProgress(mealId)) return null;

  return whileAnalyzing(mealId, queryClient, async () => {
    // The source may have taken a while to fetch.
    const waiting = await repository.getMeal(mealId);
    if (!waiting || !canRetryAnalysis(waiting)) return null;
    await invalidateDiary(queryClient, mealId);
    return readIntoMeal(mealId, source);
  });
}
