import { dayNumber, daysBetween } from '@/lib/time/localDate';
import { sumBy } from '@/lib/values/lists';
import type { DayValue } from './dayValue';

/** The days from the first point of a series to its last. */
export function spanInDays(points: readonly DayValue[]): number {
  const [first, last] = [points.at(0), points.at(-1)];
  return first && last ? daysBetween(first.date, last.date) : 0;
}

/** The slope of the least-squares line; 0 when the points lie on fewer than two days. */
export function slopePerDay(points: readonly DayValue[]): number {
  const meanDay = sumBy(points, ({ date }) => dayNumber(date)) / points.length;
  const meanValue = sumBy(points, ({ value }) => value) / points.length;
  const spread = sumBy(points, ({ date }) => (dayNumber(date) - meanDay) ** 2);
  if (spread === 0) return 0;
  return sumBy(points, ({ date, value }) => (dayNumber(date) - meanDay) * (value - meanValue)) / spread;
}
