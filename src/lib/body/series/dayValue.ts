import type { LocalDate } from '@/lib/time/localDate';
import { compareText } from '@/lib/values/lists';

/** One point of a series that has at most one value a day. */
export interface DayValue {
  date: LocalDate;
  value: number;
}

/** One point a day, oldest first. Of the points of one day, the last one given wins. */
export function mergeDays(base: readonly DayValue[], overriding: readonly DayValue[] = []): DayValue[] {
  const byDate = new Map([...base, ...overriding].map(({ date, value }) => [date, value]));
  return [...byDate].map(([date, value]) => ({ date, value })).sort((a, b) => compareText(a.date, b.date));
}
