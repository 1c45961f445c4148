import { giveTurn } from '@/platform/launch/turn';
import type { Work } from './slices';

export const SLICE_MS = 8;

/**
 * Runs the work, and gives the interface a turn at the first pause after each `budgetMs` of it.
 * A budget given as a function may change while the work runs.
 */
export async function runSliced<Result>(
  work: Work<Result>,
  budgetMs: number | (() => number) = SLICE_MS,
): Promise<Result> {
  const currentBudget = typeof budgetMs === 'number' ? () => budgetMs : budgetMs;
  let sliceStart = Date.now();
  let step = work.next();
  while (!step.done) {
    if (Date.now() - sliceStart >= currentBudget()) {
      await giveTurn();
      sliceStart = Date.now();
    }
    step = work.next();
  }
  return step.value;
}
