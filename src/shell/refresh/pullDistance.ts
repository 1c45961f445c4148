import { clamp } from '@/lib/values/numbers';

/** A pull that is let go at this distance, or beyond it, refreshes. */
export const PULL_THRESHOLD = 72;

const LONGEST_PULL = 120;

/** The list follows the finger at half its pace. */
export function pullDistance(drag: number): number {
  return clamp(drag / 2, 0, LONGEST_PULL);
}
