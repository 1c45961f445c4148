/*
 * Turns daily values into what a chart or summary needs: an intake series, means by week or month,
 * and the figures of a range. The last two take their points oldest first, which is the order that
 * mergeDays returns.
 */
import type { Macros } from '@/lib/catalog/macros';
import { dayNumber, type LocalDate } from '@/lib/time/localDate';
import { groupBy, sumBy } from '@/lib/values/lists';
import { type DayValue, mergeDays } from './dayValue';

export type Bucket = 'week' | 'month';

/**
 * The change is last minus first, so it can be 0 although low and high lie far apart.
 */
export interface RangeStats {
  first: number;
  last: number;
  change: number;
  mean: number;
  low: number;
  high: number;
  total: number;
}

const WEEK_DAYS = 7;
/** Day 0 was a Thursday. */
const DAYS_SINCE_MONDAY = 3;

/**
 * A day of 0 stays in the series, unlike in measureSeries, which drops values that are not
 * positive.
 */
export function intakeSeries(byDate: ReadonlyMap<LocalDate, Macros>, field: keyof Macros): DayValue[] {
  return mergeDays(Array.from(byDate, ([date, macros]) => ({ date, value: macros[field] })));
}

function bucketOf(date: LocalDate, bucket: Bucket): string | number {
  if (bucket === 'month') return date.slice(0, 'yyyy-MM'.length);
  // Day 0, a Thursday, gives floor(3 / 7) = 0 and so does Sunday, day 3; Monday, day 4, gives 7 /
  // 7 = 1. The count ignores years, so a week across the new year stays whole.
  return Math.floor((dayNumber(date) + DAYS_SINCE_MONDAY) / WEEK_DAYS);
}

/** The mean of each week or month, dated on its first day that has a value. */
export function bucketDays(points: readonly DayValue[], bucket: Bucket): DayValue[] {
  const buckets = groupBy(points, ({ date }) => bucketOf(date, bucket));
  return [...buckets.values()].flatMap((days) => {
    const [first] = days;
    return first ? { date: first.date, value: sumBy(days, ({ value }) => value) / days.length } : [];
  });
}

export function rangeStats(points: readonly DayValue[]): RangeStats | null {
  const values = points.map(({ value }) => value);
  const [first, last] = [values.at(0), values.at(-1)];
  // Compares with undefined because a first or last value of 0 is valid.
  if (first === undefined || last === undefined) return null;
  const total = sumBy(points, ({ value }) => value);
  // The mean divides by the number of points, so days without a value do not lower it.
  return {
    first,
    last,
    change: last - first,
    mean: total / values.length,
    low: Math.min(...values),
    high: Math.max(...values),
    total,
  };
}
