/*
 * Checks the bounds of weeks, months and years, the steps between them and the cells of a month's
 * calendar.
 */
import { expect, test } from 'vitest';
import { monthGrid, periodBounds, shiftPeriod } from './period';

// 9 March 2025 is a Sunday and closes its week; the Monday after it opens the next.
test.each([
  ['2025-03-09', 'week', '2025-03-03', '2025-03-09'],
  ['2025-03-10', 'week', '2025-03-10', '2025-03-16'],
  ['2024-02-10', 'month', '2024-02-01', '2024-02-29'],
  ['2025-06-15', 'year', '2025-01-01', '2025-12-31'],
] as const)('%s lies in the %s from %s to %s', (date, period, start, end) => {
  expect(periodBounds(date, period)).toEqual({ start, end });
});

// Where the target month is too short, its last day is taken.
test.each([
  ['2025-01-03', 'week', -1, '2024-12-27'],
  ['2025-03-31', 'month', -1, '2025-02-28'],
  ['2024-02-29', 'year', 1, '2025-02-28'],
] as const)('%s moved by the %s, %d times, is %s', (date, period, count, moved) => {
  expect(shiftPeriod(date, period, count)).toBe(moved);
});

// March 2025 starts on a Saturday and ends on a Monday: 5 + 31 + 6 = 42 cells. February 2021 fills
// four weeks exactly and needs no blanks.
test.each([
  ['2025-03-15', 5, 31, 42],
  ['2021-02-28', 0, 28, 28],
  ['2025-06-01', 6, 30, 42],
])('the month of %s has %d blanks before its %d days, in %d cells', (date, blanks, days, cells) => {
  const grid = monthGrid(date);
  expect(grid.findIndex((cell) => cell.date?.endsWith('-01'))).toBe(blanks);
  expect(grid.filter((cell) => cell.inMonth)).toHaveLength(days);
  expect(grid).toHaveLength(cells);
});
