import type { QueryClient } from '@tanstack/react-query';
import { retryAnalysis } from '@/lib/diary/actions/runAnalysis';
import { invalidateDiary } from '@/lib/diary/queries/cache';
import { queuedMealIds } from '@/lib/diary/queries/reads';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { MINUTE_MS } from '@/lib/time/instant';
import { foreground } from '@/platform/app/foreground';

// The queue holds nothing itself: it is the diary's meals whose status is "queued".

const QUEUE_RETRY_MS = MINUTE_MS;

let draining = false;
/** The meals at which a drain stopped, the latest last. They go behind the others, as the fault may be their own. */
let heldUp: string[] = [];

/** Another device may have read, filled or deleted a meal that still waits here. */
async function stillQueued(queryClient: QueryClient): Promise<string[]> {
  if ((await queuedMealIds()).length === 0) return [];
  await pullAndMergeCloud();
  scheduleCloudPush();
  await invalidateDiary(queryClient);
  return queuedMealIds();
}

/** Reads the waiting meals, oldest first, until the service is unavailable. Answers how many have left the queue. */
export async function drainAnalysisQueue(queryClient: QueryClient): Promise<number> {
  if (draining) return 0;
  draining = true;
  let count = 0;
  try {
    const mealIds = await stillQueued(queryClient);
    for (const mealId of mealIds.sort((a, b) => heldUp.indexOf(a) - heldUp.indexOf(b))) {
      const outcome = await retryAnalysis(mealId, queryClient);
      heldUp = heldUp.filter((id) => id !== mealId);
      if (outcome === 'unavailable') {
        heldUp.push(mealId);
        break;
      }
      if (outcome !== null) count++;
    }
  } catch (error) {
    console.warn('analysis queue paused', error);
  } finally {
    draining = false;
  }
  return count;
}

/** Drains now, and whenever the service may be back, until the returned function is called. */
export function watchAnalysisQueue(queryClient: QueryClient): () => void {
  const drainIf = (active: boolean) => {
    if (active) void drainAnalysisQueue(queryClient);
  };
  const stopWatching = foreground.watch(drainIf);
  const timer = setInterval(() => drainIf(foreground.isActive()), QUEUE_RETRY_MS);
  void drainAnalysisQueue(queryClient);
  return () => {
    stopWatching();
    clearInterval(timer);
  };
}
