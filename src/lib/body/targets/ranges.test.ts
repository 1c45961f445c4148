/*
 * Checks the goal weight range and the birth year range at their edges.
 */
import { expect, test } from 'vitest';
import { birthYearFits, goalWeightRange } from './ranges';

// At 175 cm, BMI 15 and 45 give 45.9 and 137.8 kg, hence 46 to 137. The 320 kg is ignored as
// implausible, and 110 cm counts as no height.
test.each([
  [175, null, null, 46, 137],
  [160, null, null, 39, 115],
  [175, 150.4, null, 46, 151],
  [175, 80, 40.7, 40, 137],
  [175, 320, null, 46, 137],
  [110, null, null, 35, 250],
  [null, 260, null, 35, 260],
  [120, null, null, 30, 64],
])(
  'a goal weight for %s cm, now %s kg and at the start %s kg lies from %s to %s kg',
  (cm, now, start, minKg, maxKg) => {
    expect(goalWeightRange(cm, now, start)).toEqual({ minKg, maxKg });
  },
);

test('a birth year is a whole year from 110 to 13 years ago', () => {
  const now = new Date(2025, 0, 1);
  expect([1914, 1915, 1990.5, 2012, 2013].filter((year) => birthYearFits(year, now))).toEqual([1915, 2012]);
});
