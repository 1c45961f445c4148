import type { Food } from '../food';
import { qualityOf } from '../quality/foodQuality';
import { runSliced, SLICE_MS, type Work } from '../slices';
import { foldedOf } from './foodForms';

// Once a screen waits for the search, finishing soon matters more than smooth frames.
const HURRIED_SLICE_MS = 48;

interface WarmUp {
  pace: { budgetMs: number };
  done: Promise<void>;
}

const warmUps = new WeakMap<readonly Food[], WarmUp>();

function* visitEach(foods: readonly Food[], visit: (food: Food) => unknown): Work<void> {
  for (const food of foods) {
    visit(food);
    yield;
  }
}

/**
 * Works out ahead, in slices, what a search would otherwise work out on the first keystroke.
 * Resolves once the foods can be matched; their quality scores, which only order them, follow.
 */
export function warmSearch(foods: readonly Food[], budgetMs = SLICE_MS): Promise<void> {
  const pace = { budgetMs };
  const done = runSliced(visitEach(foods, foldedOf), () => pace.budgetMs).then(() => {
    warmUps.delete(foods);
    void runSliced(visitEach(foods, qualityOf), budgetMs);
  });
  warmUps.set(foods, { pace, done });
  return done;
}

/** Hurries the running warm-up of this very list and gives its completion; null when there is nothing to wait for. */
export function searchReady(foods: readonly Food[]): Promise<void> | null {
  const warmUp = warmUps.get(foods);
  if (!warmUp) return null;
  warmUp.pace.budgetMs = HURRIED_SLICE_MS;
  return warmUp.done;
}
