/*
 * Pins down how a weight journey is judged on fixed data: its status against the planned line, the
 * numbers behind that status, trend and forecast, body fat, the finished journey and nearness.
 * Measurements are written as offsets from one fixed day, which is also passed in as today, so no
 * result depends on the clock. Most cases run through one helper that gives the plan a start and a
 * target only when a start weight is given. The progress it returns then feeds the body fat and
 * journey checks.
 */
import { expect, test } from 'vitest';
import { shiftLocalDate } from '@/lib/time/localDate';
import { fatProgress } from './fatProgress';
import { type GoalProgress, goalProgress, journeyWalked, nearness } from './goalProgress';

const TODAY = '2025-06-01';
const day = (fromToday: number) => shiftLocalDate(TODAY, fromToday);

/** Pairs of days from today and a value. */
type Measurements = [number, number][];
const series = (measurements: Measurements) => measurements.map(([offset, value]) => ({ date: day(offset), value }));

/** With a start weight, the plan runs from 50 days ago to 50 days ahead. */
function progressOf(measurements: Measurements, goalKg: number, startKg: number | null = null): GoalProgress {
  // Both dates hang on the start weight. With one, today is exactly halfway through a plan of 100
  // days; without one there is no target date either, so aheadKg and a status other than 'reached'
  // cannot arise.
  const [start, target] = startKg === null ? [null, null] : [day(-50), day(50)];
  const progress = goalProgress(series(measurements), goalKg, target, startKg, start, TODAY);
  if (!progress) throw new Error('No progress');
  return progress;
}

// Halfway from 90 to 80 the line stands at 85, and the tolerance is max(0.3, 3% of 10) = 0.3 kg:
// 85.2 is on track, 84.5 is ahead. From 120 to 80 the tolerance grows to 1.2 kg, so 101.1 against
// 100 still passes. In the last two rows the start is already at the goal, so the direction comes
// from the current weight; taken from the start, 64 kg would count as ahead.
test.each([
  [90, 80, 86, 'behind'],
  [90, 80, 85.2, 'onTrack'],
  [90, 80, 84.5, 'ahead'],
  [90, 80, 80.3, 'reached'],
  [90, 80, 78, 'reached'],
  [120, 80, 101.1, 'onTrack'],
  [60, 66, 62, 'behind'],
  [60, 66, 64, 'ahead'],
  [59.8, 60, 64, 'behind'],
  [60.2, 60, 56, 'behind'],
])('halfway from %d to %d kg, %d kg is %s', (start, goal, current, status) => {
  expect(progressOf([[0, current]], goal, start).status).toBe(status);
});

test('a date that was chosen on the way is measured from that day', () => {
  const weighIns = series([
    [-50, 90],
    [-12, 89],
    [0, 88],
  ]);
  const progress = goalProgress(weighIns, 80, day(80), 90, day(-50), TODAY, day(-10));
  expect(progress).toMatchObject({ doneKg: 2, aheadKg: 0, status: 'onTrack' });
});

test('the way is measured from the stored start, and against the day of the last weigh-in', () => {
  // The weigh-in is 25 days into the plan, so the line stands at 87.5 and 86 is 1.5 ahead; using
  // today would give 85 and a lag. The needed pace does count from today: -6 kg / 50 days * 7 =
  // -0.84.
  expect(progressOf([[-25, 86]], 80, 90)).toMatchObject({
    doneKg: 4,
    leftKg: 6,
    fraction: 0.4,
    daysLeft: 50,
    aheadKg: 1.5,
    neededWeeklyKg: expect.closeTo(-0.84),
  });
  expect(progressOf([[0, 92]], 80, 90)).toMatchObject({ doneKg: -2, fraction: 0 });
  // A start equal to the goal leaves no way to divide by, so the fraction is 1 if the goal is
  // reached and 0 if not.
  expect(progressOf([[0, 80.2]], 80, 80)).toMatchObject({ fraction: 1, neededWeeklyKg: null });
  expect(progressOf([[0, 78]], 80, 80)).toMatchObject({ fraction: 0, leftKg: 2 });
});

// The window includes day -90 and excludes day -91. When it is empty, the latest weigh-in serves
// as the start, so nothing is done yet.
test('without a stored start the journey begins at the oldest weigh-in of 90 days, else at the latest', () => {
  const old: Measurements = [
    [-200, 99],
    [-91, 95],
  ];
  expect(progressOf([...old, [-90, 90], [0, 88]], 80)).toMatchObject({
    startKg: 90,
    startDate: day(-90),
    status: null,
  });
  expect(progressOf(old, 80)).toMatchObject({ startKg: 95, doneKg: 0 });
  expect(goalProgress([], 80, null, null, null, TODAY)).toBeNull();
});

// A steady loss of 0.5 kg a week with 9 kg left gives 9 / 0.5 * 7 = 126 days. At 0.05 kg a week,
// 10 kg would take 1400 days, over the limit of 1095. The last two rows miss the trend's
// conditions: day -29 is outside the 28 days, which leaves two weigh-ins, and a span of 6 days is
// below 7.
test.each<[string, number[], number[], number | null, number | null]>([
  ['a steady loss', [-14, -7, 0], [90, 89.5, 89], -0.5, 126],
  ['the wrong way', [-14, -7, 0], [89, 89.5, 90], 0.5, null],
  ['more than three years away', [-14, -7, 0], [90.1, 90.05, 90], -0.05, null],
  ['two recent weigh-ins', [-29, -7, 0], [90, 89.5, 89], null, null],
  ['less than a week of them', [-6, -3, 0], [90, 89.5, 89], null, null],
])('trend and forecast: %s', (_, days, weights, weeklyKg, arrivalDays) => {
  const progress = progressOf(
    days.map((offset, index) => [offset, weights[index] ?? 0]),
    80,
  );
  // A null trend passes through as null, because closeTo matches only numbers.
  expect(progress).toMatchObject({ weeklyKg: weeklyKg && expect.closeTo(weeklyKg), arrivalDays });
});

test('body fat is measured as mass, from the last measurement before the start', () => {
  const weight = progressOf([[0, 85]], 80, 90);
  const fatAt = (pct: number) =>
    fatProgress(
      series([
        [-80, 35],
        [-55, 30],
        [-40, 29],
        [0, pct],
      ]),
      20,
      weight,
    );
  // The plan starts on day -50, so the 30% of day -55 counts. In mass that is 27 kg at the start,
  // 85 * 0.27 = 22.95 now and 80 * 0.2 = 16 at the goal: 6.95 left, and 4.05 of 11 done.
  expect(fatAt(27)).toMatchObject({
    startPct: 30,
    leftKg: expect.closeTo(6.95),
    fraction: expect.closeTo(0.37),
    reached: false,
  });
  expect(fatAt(20.5)?.reached).toBe(true);
  expect(fatProgress(series([[0, 15]]), 20, weight)).toMatchObject({ startPct: 15, leftKg: 0, fraction: null });
});

// Eleven days round to 2 weeks, and a journey within one day still counts as 1. A move of 0.2 kg
// is too small to be a journey.
test('a journey needs a weight that has moved', () => {
  expect(journeyWalked(progressOf([[-39, 80]], 80, 83))).toEqual({ fromKg: 83, toKg: 80, weeks: 2 });
  expect(journeyWalked(progressOf([[-50, 80]], 80, 83))?.weeks).toBe(1);
  expect(journeyWalked(progressOf([[0, 80]], 80, 80.2))).toBeNull();
});

// With a least span of 2, a start at 80.5 gives 1 - 0.5 / 2 = 0.75 instead of 0. Being past the
// goal gives 1, and being further away than the start gives 0.
test.each([
  [90, 85, 0.5],
  [90, 79, 1],
  [90, 95, 0],
  [80.5, 80.5, 0.75],
])('from %d, the nearness of %d to 80 is %d', (start, current, expected) => {
  expect(nearness(start, current, 80, 2)).toBe(expected);
});
