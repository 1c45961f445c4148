/*
 * Checks the means by week and month, the figures of a range and the intake series, mostly on four
 * days around a new year.
 */
import { expect, test } from 'vitest';
import { emptyMacros } from '@/lib/catalog/macros';
import { days } from '../testing/days';
import { bucketDays, intakeSeries, rangeStats } from './summaries';

// Wednesday, Friday and Sunday of a week that crosses the new year, and the Monday after.
const NEW_YEAR = days({ '2025-12-31': 3, '2026-01-02': 6, '2026-01-04': 9, '2026-01-05': 0 });

// The week runs across the new year: (3 + 6 + 9) / 3 = 6, and Monday opens the next one. By month,
// January has (6 + 9 + 0) / 3 = 5, where the 0 counts as a value.
test.each([
  ['week', { '2025-12-31': 6, '2026-01-05': 0 }],
  ['month', { '2025-12-31': 3, '2026-01-02': 5 }],
] as const)('a %s is the mean of its days, dated on the first of them', (bucket, means) => {
  expect(bucketDays(NEW_YEAR, bucket)).toEqual(days(means));
});

test('the change of a range runs from its first day to its last, not between its extremes', () => {
  expect(rangeStats(NEW_YEAR)).toEqual({ first: 3, last: 0, change: -3, mean: 4.5, low: 0, high: 9, total: 18 });
  expect(rangeStats([])).toBeNull();
});

// The map is filled newest first, so the order has to come from sorting.
test('the intake is in date order and keeps a day of nothing', () => {
  const byDate = new Map([
    ['2025-03-02', { ...emptyMacros(), proteinG: 90 }],
    ['2025-03-01', emptyMacros()],
  ]);
  expect(intakeSeries(byDate, 'proteinG')).toEqual(days({ '2025-03-01': 0, '2025-03-02': 90 }));
});
