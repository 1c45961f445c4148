import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { formatPeriodLabel } from '@/lib/time/format';
import { type LocalDate, shiftLocalMonth } from '@/lib/time/localDate';
import { type Period, periodBounds } from '@/lib/time/period';

const MONTHS_OFFERED = 6;

export interface FoodPeriod {
  /** The same on every day of the period, so that a choice is still found in the menu after midnight. */
  value: string;
  period: Period;
  anchor: LocalDate;
}

export function foodPeriod(period: Period, day: LocalDate): FoodPeriod {
  const anchor = periodBounds(day, period).start;
  return { value: `${period}:${anchor}`, period, anchor };
}

/** This week, the last six months and this year. */
export function foodPeriods(today: LocalDate, locale: UiLocale): (FoodPeriod & { label: string })[] {
  const named = (period: Period, day: LocalDate) => ({
    ...foodPeriod(period, day),
    label: formatPeriodLabel(day, period, locale),
  });
  return [
    { ...foodPeriod('week', today), label: stringsFor(locale).periodThisWeek },
    ...Array.from({ length: MONTHS_OFFERED }, (_, back) => named('month', shiftLocalMonth(today, -back))),
    named('year', today),
  ];
}
