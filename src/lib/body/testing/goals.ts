/*
 * Builds complete goals for tests from a few numbers, running the real target calculation and, on
 * request, the effort calculation on its result. Dates count from a fixed day, so target dates
 * don't drift with the clock.
 */
import { shiftLocalDate } from '@/lib/time/localDate';
import { DEFAULT_PROFILE, type Sex } from '@/state/stored/profile';
import type { GoalEffort } from '../effort/effort';
import { goalEffort } from '../effort/goalEffort';
import { profileTargets } from '../targets/profileTargets';

export const TODAY = '2025-03-01';

export interface Goal {
  from: number;
  to: number;
  startKg?: number;
  /** The current and the goal body fat. */
  fat?: [number | null, number];
  /** Until the target date. */
  days?: number;
  sex?: Sex;
  heightCm?: number;
  /**
   * Reaches only the effort, as does the start weight; the targets are worked out from the fixed
   * birth year.
   */
  age?: number;
  maintenanceKcal?: number;
}

export function targetsOf({ from, to, fat, days, sex = 'male', heightCm = 180, maintenanceKcal = 2800 }: Goal) {
  // The defaults replace only undefined, so an explicit null for the current body fat stays null.
  const [currentBodyFatPct = null, goalBodyFatPct = null] = fat ?? [];
  const goalTargetDate = days === undefined ? null : shiftLocalDate(TODAY, days);
  const body = { sex, heightCm, birthYear: 1990, currentWeightKg: from, currentBodyFatPct, maintenanceKcal };
  const profile = { ...DEFAULT_PROFILE, ...body, goalWeightKg: to, goalBodyFatPct, goalTargetDate };
  const { math, targets } = profileTargets(profile, TODAY);
  // Fails loudly and also narrows both types, so tests need no null checks.
  if (!math || !targets) throw new Error('The goal is incomplete');
  return { profile, math, targets };
}

export function effortOf(goal: Goal): GoalEffort | null {
  const { profile, math, targets } = targetsOf(goal);
  const fat = { currentFatPct: profile.currentBodyFatPct, goalFatPct: profile.goalBodyFatPct };
  return goalEffort({
    ...profile,
    ...targets,
    ...fat,
    math,
    age: goal.age ?? 35,
    currentKg: goal.from,
    goalKg: goal.to,
    startKg: goal.startKg ?? null,
  });
}
