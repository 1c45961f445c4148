/*
 * Turns a stored profile into the goal's arithmetic and the day's energy targets, and finds stored
 * values that have to be cleared. The goal is worked out first, because its deficit or surplus
 * feeds the daily targets; the resulting calories then go back to correct the goal. Both functions
 * are pure, so saving a patch is left to the caller.
 */
import type { LocalDate } from '@/lib/time/localDate';
import type { Profile } from '@/state/stored/profile';
import { ageFromBirthYear, type DailyTargets, dailyTargets } from './dailyTargets';
import { atTarget, type GoalMath, goalMath } from './goalMath';
import { bodyFatFits, goalFatFits, goalWeightImpossible, heightFits, weightFits } from './ranges';

export type TargetProfile = Omit<Profile, 'cuisineRegion' | 'units' | 'goalStartDate' | 'goalDatedOn'>;

export interface ProfileTargets {
  /** Null without a current and a goal weight. */
  math: GoalMath | null;
  /** Null until weight, height and birth year are known. */
  targets: DailyTargets | null;
}

const NO_GOAL = { goalWeightKg: null, goalTargetDate: null, goalStartDate: null, goalStartWeightKg: null };

/**
 * The goal weight is not in this list, since clearing it must take its dates and start weight
 * along.
 */
const RANGE_CHECKS = [
  ['goalBodyFatPct', goalFatFits],
  ['heightCm', heightFits],
  ['currentWeightKg', weightFits],
  ['currentBodyFatPct', bodyFatFits],
] as const;

export function profileTargets(profile: TargetProfile, today: LocalDate): ProfileTargets {
  const { currentWeightKg, heightCm, birthYear, goalWeightKg } = profile;
  const math = goalMath({
    currentWeightKg,
    goalWeightKg,
    startWeightKg: profile.goalStartWeightKg,
    heightCm,
    targetLocalDate: profile.goalTargetDate,
    todayLocalDate: today,
  });
  // Zero counts as unknown here too, and the goal's math is returned without the correction.
  if (!currentWeightKg || !heightCm || !birthYear) return { math, targets: null };

  const targets = dailyTargets({
    ...profile,
    weightKg: currentWeightKg,
    heightCm,
    age: ageFromBirthYear(birthYear),
    activity: profile.activityLevel,
    deficitKcal: math?.appliedDailyDeficit ?? null,
    surplusKcal: math?.appliedDailySurplus ?? null,
  });
  // With a maintenance of 1450 and a floor of 1300, a pace of 495 becomes an applied deficit of
  // 150.
  return { math: math && atTarget(math, targets.kcal, targets.tdee), targets };
}

/** The patch that clears the values no body can have, or null when there are none. */
export function implausibleCleared(profile: TargetProfile): Partial<Profile> | null {
  const { goalWeightKg } = profile;
  // Copied because the loop below writes into the patch, which would otherwise change the shared
  // constant.
  const patch: Partial<Profile> = goalWeightKg !== null && goalWeightImpossible(goalWeightKg) ? { ...NO_GOAL } : {};
  for (const [field, fits] of RANGE_CHECKS) {
    const value = profile[field];
    if (value !== null && !fits(value)) patch[field] = null;
  }
  return Object.keys(patch).length > 0 ? patch : null;
}
