/*
 * Checks the figures behind the week, day and year views on small maps from date to energy. The
 * cases centre on the difference between a day whose meals hold 0 kcal, which counts as logged,
 * and a day missing from the map, which doesn't.
 */
import { expect, test } from 'vitest';
import { emptyMacros } from '@/lib/catalog/macros';
import { dayHeat, weekBars, yearMonths } from './periodViews';

function days(kcalByDate: Record<string, number>) {
  return new Map(Object.entries(kcalByDate).map(([date, kcal]) => [date, { ...emptyMacros(), kcal }]));
}

/**
 * The biggest day is 2000, so 1010 is 50.5 percent and rounds to 51, while 100 is 5 percent and is
 * raised to the shortest bar of 8.
 */
const WEEK = days({ '2025-03-03': 100, '2025-03-04': 2000, '2025-03-05': 0, '2025-03-09': 1010 });

test('a week has seven bars against its biggest day, and tells a day without energy from one without meals', () => {
  expect(weekBars('2025-03-06', WEEK).map(({ kcal, percent }) => [kcal, percent])).toEqual([
    [100, 8],
    [2000, 100],
    [0, 0],
    [null, 0],
    [null, 0],
    [null, 0],
    [1010, 51],
  ]);
});

test('a day whose meals hold no energy has the lightest heat', () => {
  expect([...dayHeat(WEEK).values()]).toEqual([2, 5, 1, 4]);
});

test("a month's average is over its days with meals", () => {
  // March averages (2000 + 0 + 2500) / 3 = 1500. The 9000 lies in another year and must not dim
  // the heat of these months.
  const byDate = days({
    '2025-01-31': 600,
    '2025-03-01': 2000,
    '2025-03-02': 0,
    '2025-03-31': 2500,
    '2024-03-01': 9000,
  });
  const months = yearMonths('2025-07-14', byDate);
  expect(months).toHaveLength(12);
  expect(months.slice(0, 3)).toEqual([
    { start: '2025-01-01', daysLogged: 1, averageKcal: 600, heat: 3 },
    { start: '2025-02-01', daysLogged: 0, averageKcal: 0, heat: 0 },
    { start: '2025-03-01', daysLogged: 3, averageKcal: 1500, heat: 5 },
  ]);
});
