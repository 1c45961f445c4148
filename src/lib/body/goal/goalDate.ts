import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { formatLocalDateDayMonth, formatLocalDateInSentence } from '@/lib/time/format';
import { daysBetween, type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { appliedPaceDate, type GoalMath } from '../targets/goalMath';

/** The dates on offer, in days from today. */
export const HORIZONS = [30, 60, 90, 180] as const;

const LEAST_DAYS_AHEAD = 7;

/** The horizon that a date stands for. A day's leeway keeps yesterday's choice chosen. */
export function horizonOf(date: LocalDate | null, today: LocalDate): number | null {
  const days = date ? daysBetween(today, date) : null;
  return HORIZONS.find((horizon) => days !== null && Math.abs(days - horizon) <= 1) ?? null;
}

export function earliestGoalDate(today: LocalDate): LocalDate {
  return shiftLocalDate(today, LEAST_DAYS_AHEAD);
}

export function allowedGoalDate(picked: LocalDate, today: LocalDate): LocalDate {
  const earliest = earliestGoalDate(today);
  return picked < earliest ? earliest : picked;
}

export function setGoalDate(goalTargetDate: LocalDate | null, today: LocalDate): void {
  useSettings.getState().setSettings({ goalTargetDate, goalDatedOn: today });
}

function heldBackText(arrival: LocalDate | null, locale: UiLocale): string {
  const t = stringsFor(locale);
  return arrival ? t.goalAtFloor(formatLocalDateDayMonth(arrival, locale)) : t.goalNoDeficit;
}

/** When the goal is reached by someone who has set no date. */
export function gentlePaceText(math: GoalMath | null, today: LocalDate, locale: UiLocale): string {
  const t = stringsFor(locale);
  const arrival = math && appliedPaceDate(math, today);
  if (math?.heldBack) return heldBackText(arrival, locale);
  if (!arrival) return t.goalNoDateHint;
  const say = math.direction === 'gain' ? t.goalGentleDateGain : t.goalGentleDate;
  return say(formatLocalDateDayMonth(arrival, locale));
}

/** What is wrong with the goal's date. A gain that is too fast gets no text here: its effort says so. */
export function dateWarningText(math: GoalMath, today: LocalDate, locale: UiLocale): string | null {
  const t = stringsFor(locale);
  if (math.dateGone) return t.goalDateGone;
  if (math.requiredDailyDeficit === null) return null;
  const arrival = appliedPaceDate(math, today);
  if (math.heldBack) return heldBackText(arrival, locale);
  return math.tooAggressive && arrival ? t.goalTooFast(formatLocalDateInSentence(arrival, locale)) : null;
}
