import { clamp } from '@/lib/values/numbers';
import { FAT_REACHED_POINTS, fatMass } from '../composition';
import type { DayValue } from '../series/dayValue';
import type { GoalProgress } from './goalProgress';

export interface FatProgress {
  startPct: number;
  currentPct: number;
  goalPct: number;
  /** The fat mass still to lose. */
  leftKg: number;
  reached: boolean;
  /** Of the fat mass; null when there was none to lose at the start. */
  fraction: number | null;
}

/** A body-fat goal. It has no progress until there is a measurement and a weight goal to measure it by. */
export interface FatGoal {
  goalPct: number;
  progress: FatProgress | null;
}

export function fatProgress(
  fats: readonly DayValue[],
  goalPct: number | null,
  weight: GoalProgress | null,
): FatProgress | null {
  const [first, latest] = [fats.at(0), fats.at(-1)];
  if (goalPct === null || !weight || !first || !latest) return null;
  const startPct = (fats.findLast(({ date }) => date <= weight.startDate) ?? first).value;
  const currentPct = latest.value;

  const start = fatMass(weight.startKg, startPct);
  const current = fatMass(weight.currentKg, currentPct);
  const goal = fatMass(weight.goalKg, goalPct);
  return {
    startPct,
    currentPct,
    goalPct,
    leftKg: Math.max(0, current - goal),
    reached: currentPct - goalPct <= FAT_REACHED_POINTS,
    fraction: start > goal ? clamp((start - current) / (start - goal), 0, 1) : null,
  };
}
