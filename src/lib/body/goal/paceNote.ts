/*
 * Collects advice on the weekly rate, protein, age and the calorie floor, with its numbers already
 * formatted. Protein and age drop out when the targets or the birth year are missing, so two to
 * four paragraphs come back, in a fixed order.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import type { Profile } from '@/state/stored/profile';
import { ageFromBirthYear, calorieFloor, type DailyTargets } from '../targets/dailyTargets';
import { MAX_WEEKLY_FRACTION, MODERATE_WEEKLY_FRACTION } from '../targets/goalMath';
import { formatWeight, weightUnit } from '../units';

const AGE_FROM = { mid: 50, older: 65 };

/**
 * Each bound belongs to the older group: 49 is young, 50 is mid, 65 is older.
 */
function ageAdvice(t: StringTable, age: number): string {
  if (age >= AGE_FROM.older) return t.paceAgeOlder;
  return age >= AGE_FROM.mid ? t.paceAgeMid : t.paceAgeYoung;
}

/** Paragraphs of advice for someone who is losing weight. */
export function paceNote(
  t: StringTable,
  weightKg: number,
  { units, birthYear, sex }: Pick<Profile, 'units' | 'birthYear' | 'sex'>,
  targets: DailyTargets | null,
): string[] {
  // The rates are shares of the body weight, turned here into an amount per week in the user's
  // units.
  const weekly = (fraction: number) => formatWeight(weightKg * fraction, units);
  const paragraphs = [
    t.paceRate(weekly(MODERATE_WEEKLY_FRACTION), weekly(MAX_WEEKLY_FRACTION), weightUnit(units)),
    targets && t.paceProtein(Math.round(targets.proteinG), formatDecimal(targets.proteinG / weightKg)),
    birthYear === null ? null : ageAdvice(t, ageFromBirthYear(birthYear)),
    t.paceFloor(calorieFloor(sex)),
  ];
  return paragraphs.filter((paragraph) => paragraph !== null);
}
