import type { LocalDate } from '@/lib/time/localDate';
import type { Profile } from '@/state/stored/profile';
import { digitsOf, parsePositiveNumber } from '../units/typedNumbers';

/** What a change of the goal weight writes. A new goal also drops the old one's date and starts from today. */
export function goalWeightPatch(
  { currentWeightKg, goalStartDate }: Profile,
  goalWeightKg: number | null,
  isNewGoal: boolean,
  today: LocalDate,
): Partial<Profile> {
  const starts = goalWeightKg !== null && currentWeightKg !== null && (isNewGoal || goalStartDate === null);
  return {
    goalWeightKg,
    ...(isNewGoal && { goalTargetDate: null }),
    ...(starts && { goalStartDate: today, goalStartWeightKg: currentWeightKg }),
  };
}

/** A lone digit that the next one could make fit is not yet a mistake. */
export function isOnlyBegun(text: string, max: number): boolean {
  return digitsOf(text).length < 2 && (parsePositiveNumber(text) ?? 0) * 10 <= max;
}
