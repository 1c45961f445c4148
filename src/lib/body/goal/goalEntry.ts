import type { LocalDate } from '@/lib/time/localDate';
import type { Profile } from '@/state/stored/profile';
import { parsePositiveNumber } from '../typedNumbers';

/** Whether the way from the start no longer leads to the goal: it lies on another side of the start, or of today. */
function turnsRound(
  { goalWeightKg: oldGoalKg, goalStartWeightKg: startKg }: Profile,
  currentKg: number,
  goalKg: number,
) {
  if (startKg === null || oldGoalKg === null) return true;
  if (goalKg === oldGoalKg) return false;
  const way = Math.sign(goalKg - startKg);
  return way !== Math.sign(oldGoalKg - startKg) || (goalKg - currentKg) * way < 0;
}

/**
 * What a change of the goal weight writes. A new goal also drops the old one's date and starts from today.
 * `before` is the profile as the edit began, so that a weight passed on the way while typing leaves no trace.
 */
export function goalWeightPatch(
  before: Profile,
  goalWeightKg: number | null,
  isNewGoal: boolean,
  today: LocalDate,
): Partial<Profile> {
  const { currentWeightKg, goalStartDate, goalStartWeightKg } = before;
  const starts =
    goalWeightKg !== null &&
    currentWeightKg !== null &&
    (isNewGoal || turnsRound(before, currentWeightKg, goalWeightKg));
  return {
    goalWeightKg,
    ...(isNewGoal && { goalTargetDate: null }),
    ...(starts ? { goalStartDate: today, goalStartWeightKg: currentWeightKg } : { goalStartDate, goalStartWeightKg }),
  };
}

/** A whole number that the next digit could make fit is not yet a mistake. */
export function isOnlyBegun(text: string, max: number): boolean {
  return !/[.,]\d/.test(text) && (parsePositiveNumber(text) ?? 0) * 10 <= max;
}
