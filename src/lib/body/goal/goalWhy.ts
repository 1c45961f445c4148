/*
 * Explains the daily target in words, from the goal maths and the stored settings. A reached goal
 * and a deficit held at 0 have sentences of their own. Otherwise a weight clause, a body-fat
 * clause where there is fat to lose, and a conclusion are joined with nothing put between them.
 */
import type { UiLocale } from '@/i18n/locale';
import { formatDecimal } from '@/i18n/numbers';
import { stringsFor } from '@/i18n/strings';
import { formatLocalDateInSentence } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import type { SettingsState } from '@/state/stored/settingsState';
import { appliedPaceDate, type GoalMath } from '../targets/goalMath';
import { weightAndUnit } from '../units';

export type WhySettings = Pick<SettingsState, 'units' | 'goalTargetDate' | 'currentBodyFatPct' | 'goalBodyFatPct'>;

function weightClause(math: GoalMath, settings: WhySettings, today: LocalDate, locale: UiLocale): string {
  const t = stringsFor(locale);
  const { units, goalTargetDate } = settings;
  const toGo = weightAndUnit(math.kgToGo, units);
  // A gain returns before the dates are looked at, so its clause names none.
  if (math.direction === 'gain') return t.whyGoalGain(...toGo);
  // The chosen date is named only while the plan keeps to it; otherwise the arrival at the applied
  // pace takes its place.
  const meetsDate = !(math.dateGone || math.tooAggressive || math.heldBack);
  if (goalTargetDate && meetsDate) return t.whyGoalDated(...toGo, formatLocalDateInSentence(goalTargetDate, locale));
  const arrival = appliedPaceDate(math, today);
  return arrival ? t.whyGoalPaced(...toGo, formatLocalDateInSentence(arrival, locale)) : t.whyGoalUndated(...toGo);
}

/**
 * 25 against 15 gives the pair; 15 against 15 gives null, and so does a missing value.
 */
function fatToLose({ currentBodyFatPct: from, goalBodyFatPct: to }: WhySettings): [string, string] | null {
  return from !== null && to !== null && from > to ? [formatDecimal(from), formatDecimal(to)] : null;
}

/** The sentence that explains the daily target. */
export function goalWhy(math: GoalMath, settings: WhySettings, today: LocalDate, locale: UiLocale): string {
  const t = stringsFor(locale);
  const fat = fatToLose(settings);
  if (math.direction === 'reached') return fat ? t.whyReachedFatLeft(...fat) : t.whyGoalReached + t.whyHold;
  if (math.heldBack && math.appliedDailyDeficit === 0) return t.goalNoDeficit;
  return weightClause(math, settings, today, locale) + (fat ? t.whyBodyFat(...fat) : '') + t.whyTherefore;
}
