/*
 * Checks the direction, daily deficit or surplus and arrival date that follow from a current
 * weight, a goal and an optional target date. The expected figures fit 7700 kcal to a kilogram.
 * Today is passed in, so the clock plays no part.
 */
import { expect, test } from 'vitest';
import { shiftLocalDate } from '@/lib/time/localDate';
import { appliedPaceDate, goalMath } from './goalMath';

const TODAY = '2025-03-01';

function mathOf(current: number, goal: number, { inDays, start }: { inDays?: number; start?: number } = {}) {
  const math = goalMath({
    currentWeightKg: current,
    goalWeightKg: goal,
    startWeightKg: start ?? null,
    heightCm: null,
    targetLocalDate: inDays === undefined ? null : shiftLocalDate(TODAY, inDays),
    todayLocalDate: TODAY,
  });
  // A null result fails the test here and lets the callers use the result without a check.
  if (!math) throw new Error('No goal.');
  return math;
}

// Ten kilograms in 100 days need 77000 / 100 = 770 kcal a day, which is in reach. In 60 days they
// would need about 1283, so the deficit stops at 990. A date that has come sets no pace, and the
// default of 495 applies.
test.each([
  ['no date', 90, undefined, 495, { requiredDailyDeficit: null, tooAggressive: false, dateGone: false }],
  ['a date that is too near', 90, 60, 990, { tooAggressive: true }],
  ['a date in reach', 90, 100, 770, { requiredDailyDeficit: 770, tooAggressive: false }],
  ['a date that has come', 90, 0, 495, { requiredDailyDeficit: null, days: 0, dateGone: true }],
  ['a heavy start', 120, undefined, 660, { safeDailyDeficit: 1000 }],
])('losing with %s', (_case, current, inDays, deficit, rest) => {
  const math = mathOf(current, 80, { inDays });
  expect(math.appliedDailyDeficit).toBeCloseTo(deficit);
  expect(math).toMatchObject({ direction: 'lose', appliedDailySurplus: 0, ...rest });
});

test('a date that needs less than one kcal more than is safe is not too aggressive', () => {
  // Built to need 990.5 kcal a day, half a kcal above the 990 that is safe at 90 kg.
  expect(mathOf(90, 90 - (990.5 * 70) / 7700, { inDays: 70 }).tooAggressive).toBe(false);
});

test('gaining is slow by default and capped with a date', () => {
  expect(mathOf(60, 65).appliedDailySurplus).toBeCloseTo(165);
  const hurried = mathOf(60, 65, { inDays: 30 });
  expect(hurried.appliedDailySurplus).toBeCloseTo(330);
  expect(hurried).toMatchObject({ tooAggressive: true, requiredDailyDeficit: null });
});

// At 79 kg the start decides: from 90 the goal was passed on the way down, so it is reached.
// Without a start, or from 80.2, which already counts as at the goal, the way leads up.
test.each([
  [80.2, undefined, 'reached'],
  [79, 90, 'reached'],
  [79, undefined, 'gain'],
  [79, 80.2, 'gain'],
])('at %s kg from a start of %s kg, a goal of 80 kg is "%s"', (current, start, direction) => {
  expect(mathOf(current, 80, { start }).direction).toBe(direction);
});

test('the arrival dates follow from the paces', () => {
  // Part days round up: 77000 / 990 = 77.8 becomes 78. With a date in reach the result is that
  // very date, with no extra day from rounding.
  expect(appliedPaceDate(mathOf(90, 80, { inDays: 30 }), TODAY)).toBe(shiftLocalDate(TODAY, 78));
  expect(appliedPaceDate(mathOf(90, 80), TODAY)).toBe(shiftLocalDate(TODAY, 156));
  expect(appliedPaceDate(mathOf(90, 80, { inDays: 121 }), TODAY)).toBe(shiftLocalDate(TODAY, 121));
  expect(appliedPaceDate(mathOf(60, 65), TODAY)).toBe(shiftLocalDate(TODAY, 234));
  expect(appliedPaceDate(mathOf(80, 80), TODAY)).toBeNull();
  // So small a deficit would put the arrival beyond what a JavaScript date can hold, so there is
  // none.
  expect(appliedPaceDate({ ...mathOf(90, 80), appliedDailyDeficit: 1e-12 }, TODAY)).toBeNull();
});
