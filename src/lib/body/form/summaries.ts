import type { UiLocale } from '@/i18n/locale';
import { formatDecimal } from '@/i18n/numbers';
import { stringsFor } from '@/i18n/strings';
import { formatLocalDateLong } from '@/lib/time/format';
import type { Profile } from '@/state/stored/profile';
import { ageFromBirthYear } from '../targets/dailyTargets';
import { cmToDisplay, formatWeightWithUnit, heightUnit } from '../units/units';
import { ACTIVITY_NAMES } from './activityNames';

/** Enough decimals to give a number back as it was typed. */
const AS_TYPED = 6;

function line(parts: (string | false)[]): string {
  return parts.filter(Boolean).join(' · ');
}

export function aboutYouSummary(profile: Profile, locale: UiLocale): string {
  const t = stringsFor(locale);
  const { units, currentWeightKg, currentBodyFatPct, heightCm, birthYear, activityLevel } = profile;
  return line([
    currentWeightKg !== null && formatWeightWithUnit(currentWeightKg, units),
    currentBodyFatPct !== null && `${formatDecimal(currentBodyFatPct)}%`,
    heightCm !== null && `${Math.round(cmToDisplay(heightCm, units))} ${heightUnit(units)}`,
    birthYear !== null && t.ageYears(ageFromBirthYear(birthYear)),
    t.activityLevel(t[ACTIVITY_NAMES[activityLevel]]),
  ]);
}

export function goalSummary(profile: Profile, locale: UiLocale): string {
  const t = stringsFor(locale);
  const { units, goalWeightKg, goalBodyFatPct, goalTargetDate } = profile;
  if (goalWeightKg === null) return t.goalNeedsWeight;
  return line([
    formatWeightWithUnit(goalWeightKg, units),
    goalBodyFatPct !== null && t.goalFatSummary(formatDecimal(goalBodyFatPct, AS_TYPED)),
    goalTargetDate ? formatLocalDateLong(goalTargetDate, locale) : t.goalSteadyPace,
  ]);
}
