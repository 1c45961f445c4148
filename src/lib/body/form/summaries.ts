/*
 * Sums up the profile in single lines, one for the body and one for the goal. Parts that are not
 * known are passed to dotted as false and drop out, and the rest are joined.
 */
import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { formatLocalDateLong } from '@/lib/time/format';
import { dotted } from '@/lib/values/text/dotted';
import type { Profile } from '@/state/stored/profile';
import { ageFromBirthYear } from '../targets/dailyTargets';
import { cmToDisplay, fieldWeight, heightUnit, roundDisplay, weightUnit } from '../units';
import { ACTIVITY_NAMES } from './activityNames';

/** The summaries write their numbers with a decimal point, in Greek too. */
function plainWeight(kg: number, units: Profile['units']): string {
  // The number goes straight into the template, because a locale-aware formatter would write a
  // decimal comma in Greek.
  return `${fieldWeight(kg, units)} ${weightUnit(units)}`;
}

export function aboutYouSummary(profile: Profile, locale: UiLocale): string {
  const t = stringsFor(locale);
  const { units, currentWeightKg, currentBodyFatPct, heightCm, birthYear, activityLevel } = profile;
  // The activity level has no unknown state, so an empty profile still gives one part, such as
  // "Light activity".
  return dotted(
    currentWeightKg !== null && plainWeight(currentWeightKg, units),
    currentBodyFatPct !== null && `${roundDisplay(currentBodyFatPct)}%`,
    heightCm !== null && `${Math.round(cmToDisplay(heightCm, units))} ${heightUnit(units)}`,
    birthYear !== null && t.ageYears(ageFromBirthYear(birthYear)),
    t.activityLevel(t[ACTIVITY_NAMES[activityLevel]]),
  );
}

export function goalSummary(profile: Profile, locale: UiLocale): string {
  const t = stringsFor(locale);
  const { units, goalWeightKg, goalBodyFatPct, goalTargetDate } = profile;
  // A body fat or date without a weight does not make a goal, so the line asks for the weight.
  if (goalWeightKg === null) return t.goalNeedsWeight;
  // The goal's body fat is written as stored, without rounding. Without a date, the steady pace
  // takes its place.
  return dotted(
    plainWeight(goalWeightKg, units),
    goalBodyFatPct !== null && t.goalFatSummary(String(goalBodyFatPct)),
    goalTargetDate ? formatLocalDateLong(goalTargetDate, locale) : t.goalSteadyPace,
  );
}
