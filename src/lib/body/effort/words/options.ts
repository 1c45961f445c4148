/*
 * Words one goal option: what it asks of fat and muscle, and how long it takes.
 */
import type { StringTable } from '@/i18n/strings';
import type { Units } from '@/state/stored/profile';
import { formatWeight, weightUnit } from '../../units';
import type { GoalOption } from '../goalOptions';

export function optionAsks(t: StringTable, { loseKg, muscleKg }: GoalOption, units: Units): string {
  const [lose, muscle, unit] = [formatWeight(loseKg, units), formatWeight(muscleKg, units), weightUnit(units)];
  // Tested first, so an option that builds no muscle is worded as fat loss whatever loseKg is.
  if (muscleKg <= 0) return t.optionFat(lose, unit);
  return loseKg <= 0 ? t.optionMuscle(muscle, unit) : t.optionBoth(lose, muscle, unit);
}

export function optionTakes(t: StringTable, { monthsSoon, months, weeks }: GoalOption): string {
  // Weeks are used as soon as either end of the month range is null.
  return monthsSoon === null || months === null ? t.optionWeeks(weeks ?? 0) : t.aboutMonths(monthsSoon, months);
}
