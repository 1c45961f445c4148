import { shiftLocalDate } from '@/lib/time/localDate';
import { DEFAULT_PROFILE, type Sex } from '@/state/stored/profile';
import type { GoalEffort } from '../effort/effort';
import { goalEffort } from '../effort/goalEffort';
import { profileTargets } from '../targets/profileTargets';

export const TODAY = '2025-03-01';

export interface Goal {
  from: number;
  to: number;
  /** The current and the goal body fat. */
  fat?: [number | null, number];
  /** Until the target date. */
  days?: number;
  sex?: Sex;
  heightCm?: number;
  maintenanceKcal?: number;
}

export function targetsOf({ from, to, days, sex = 'male', heightCm = 180, maintenanceKcal = 2800 }: Goal) {
  const goalTargetDate = days === undefined ? null : shiftLocalDate(TODAY, days);
  const person = { ...DEFAULT_PROFILE, sex, heightCm, birthYear: 1990, maintenanceKcal };
  const { math, targets } = profileTargets(
    { ...person, currentWeightKg: from, goalWeightKg: to, goalTargetDate },
    TODAY,
  );
  if (!math || !targets) throw new Error('The goal is incomplete');
  return { person, math, targets };
}

export function effortOf(goal: Goal): GoalEffort | null {
  const { person, math, targets } = targetsOf(goal);
  const [currentFatPct = null, goalFatPct = null] = goal.fat ?? [];
  return goalEffort({ ...person, ...targets, math, currentKg: goal.from, goalKg: goal.to, currentFatPct, goalFatPct });
}
