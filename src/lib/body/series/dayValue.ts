import { DAY_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { compareText } from '@/lib/values/lists';

/** One point of a series that has at most one value a day. */
export interface DayValue {
  date: LocalDate;
  value: number;
}

/** Whole days since 1 January 1970. Counted in UTC, so that neither the time zone nor summer time moves it. */
export function dayNumber(date: LocalDate): number {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  return Math.round(Date.UTC(year, month - 1, day) / DAY_MS);
}

export function dateOfDay(day: number): LocalDate {
  return new Date(day * DAY_MS).toISOString().slice(0, 'yyyy-MM-dd'.length);
}

/** One point a day, oldest first. Of the points of one day, the last one given wins. */
export function mergeDays(base: readonly DayValue[], overriding: readonly DayValue[] = []): DayValue[] {
  const byDate = new Map([...base, ...overriding].map(({ date, value }) => [date, value]));
  return [...byDate].map(([date, value]) => ({ date, value })).sort((a, b) => compareText(a.date, b.date));
}
