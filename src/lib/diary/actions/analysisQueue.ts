import type { QueryClient } from '@tanstack/react-query';
import { MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import { foreground } from '@/platform/app/foreground';
import { queuedMealIds } from '../queries/reads';
import { pullAndMergeCloud } from '../sync/pull';
import { scheduleCloudPush } from '../sync/scheduler';
import { retryAnalysis } from './runAnalysis';

// The queue holds nothing itself: it is the diary's meals whose status is "queued".

const QUEUE_RETRY_MS = MINUTE_MS;
/** A try that takes this long to fail has most likely reached the model, which is paid whether it answers or not. */
const SLOW_FAILURE_MS = 15 * SECOND_MS;

interface Holdup {
  at: number;
  /** In a row. Each one doubles the rest before the next try. */
  slowFailures: number;
}

let draining = false;
/** The meals at which a drain stopped, the latest last. They go behind the others, as the fault may be their own. */
const heldUp = new Map<string, Holdup>();

function isResting(mealId: string): boolean {
  const holdup = heldUp.get(mealId);
  return holdup !== undefined && Date.now() < holdup.at + (2 ** holdup.slowFailures - 1) * QUEUE_RETRY_MS;
}

function inTurn(mealIds: string[]): string[] {
  const order = [...heldUp.keys()];
  return mealIds.filter((id) => !isResting(id)).sort((a, b) => order.indexOf(a) - order.indexOf(b));
}

/** Another device may have read, filled or deleted a meal that still waits here. */
async function stillQueued(queryClient: QueryClient): Promise<string[]> {
  if ((await queuedMealIds()).length === 0) return [];
  await pullAndMergeCloud(queryClient);
  scheduleCloudPush();
  return queuedMealIds();
}

/** Reads the waiting meals, oldest first, until the service is unavailable. Answers how many have left the queue. */
export async function drainAnalysisQueue(queryClient: QueryClient): Promise<number> {
  if (draining) return 0;
  draining = true;
  let count = 0;
  try {
    for (const mealId of inTurn(await stillQueued(queryClient))) {
      const startedAt = Date.now();
      const outcome = await retryAnalysis(mealId, queryClient);
      const { slowFailures = 0 } = heldUp.get(mealId) ?? {};
      heldUp.delete(mealId);
      if (outcome === 'unavailable') {
        const at = Date.now();
        heldUp.set(mealId, { at, slowFailures: at - startedAt >= SLOW_FAILURE_MS ? slowFailures + 1 : 0 });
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
