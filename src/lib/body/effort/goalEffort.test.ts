/*
 * Checks how a goal is graded, which reasons are given and in what order, and which lighter
 * weights are offered instead. Most cases go through the whole of the grading, so a changed
 * threshold in the levels or the reasons shows up in the table. The numbers in many rows sit on or
 * right beside a limit on purpose of the comparison they exercise.
 */
import { expect, test } from 'vitest';
import { effortOf, type Goal } from '../testing/goals';
import { fatOutOfReach, muscleBeyondScale } from './effort';
import { goalOptions } from './goalOptions';

test('a loss that needs muscle as well says how much, and how long that takes', () => {
  // Lean mass is 67.5 kg now and 70.4 kg at the goal, which leaves 2.9 kg to build. Without it, 80
  // kg would mean 15.6% fat, rounded up to 16, and 12% would be reached at 67.5 / 0.88 = 76.7 kg.
  const effort = effortOf({ from: 90, to: 80, fat: [25, 12] });
  const build = {
    kind: 'build',
    leanKg: expect.closeTo(2.9),
    monthsSoon: 6,
    months: 12,
    slower: true,
    feasible: true,
    fatPctKept: 16,
    weightKept: expect.closeTo(76.7),
  };
  expect(effort).toMatchObject({ deficitKcal: 495, weeklyKg: 0.45, weeks: 22, strength: 'build', reasons: [build] });
  expect([muscleBeyondScale(effort), fatOutOfReach(effort)]).toEqual([build, null]);
});

test('a loss that would cost muscle names the weight that keeps it', () => {
  // Lean mass would fall from 52 to 50.7 kg, and the goal lies 1.67 kg below the weight that keeps
  // it. Both exceed 1 kg, so `fatFirst` joins `fatLoss`.
  expect(effortOf({ from: 80, to: 65, fat: [35, 22], sex: 'female', heightCm: 165 })).toMatchObject({
    strength: 'shape',
    reasons: [
      { kind: 'fatLoss', fatKg: expect.closeTo(13.7) },
      { kind: 'fatFirst', weightKept: expect.closeTo(66.67) },
      { kind: 'long' },
    ],
  });
});

// Each expected text is the level, then the kinds of the reasons in the order they were collected.
// The rows 59.9 and 59.8 lie on either side of 59.89 kg, the lowest healthy weight at 180 cm less
// the rounding margin. Fat losses of 4, 6 and 12 points give the three levels of `fatLoss`.
test.each<[Goal, string]>([
  [{ from: 80, to: 78.5 }, 'gentle'],
  [{ from: 80, to: 78.5, days: 22 }, 'steady'],
  [{ from: 90, to: 80 }, 'steady'],
  [{ from: 90, to: 76 }, 'demanding long'],
  [{ from: 90, to: 80, days: 90 }, 'demanding fastPace'],
  [{ from: 90, to: 80, days: 90, maintenanceKcal: 2300 }, 'demanding floor'],
  [{ from: 90, to: 80, days: 30, maintenanceKcal: 2300 }, 'veryHard dateTooSoon'],
  [{ from: 90, to: 80, maintenanceKcal: 1400 }, 'unrealistic noDeficit'],
  [{ from: 62, to: 59.9 }, 'steady'],
  [{ from: 62, to: 59.8 }, 'unhealthy underweight'],
  [{ from: 90, to: 85, fat: [null, 12] }, 'steady'],
  [{ from: 90, to: 85, fat: [null, 16], sex: 'female' }, 'veryHard leanFat'],
  [{ from: 90, to: 85, fat: [null, 12], sex: 'female' }, 'unhealthy essentialFat'],
  [{ from: 90, to: 85, fat: [20, 22] }, 'steady'],
  [{ from: 90, to: 85, fat: [25, 21] }, 'steady fatLoss'],
  [{ from: 90, to: 83, fat: [25, 19] }, 'demanding fatLoss'],
  [{ from: 100, to: 85, fat: [32, 20] }, 'veryHard fatLoss long'],
  [{ from: 90, to: 80, fat: [25, 12] }, 'demanding build'],
  [{ from: 90, to: 82, fat: [25, 12] }, 'veryHard build'],
  [{ from: 90, to: 86, fat: [25, 12] }, 'unrealistic build'],
  [{ from: 70, to: 73 }, 'steady'],
  [{ from: 70, to: 73, days: 30 }, 'demanding gainTooFast'],
  [{ from: 90, to: 98 }, 'unhealthy obese long'],
  [{ from: 90, to: 98, fat: [15, 22] }, 'demanding gainFatOk long'],
  [{ from: 70, to: 73, fat: [15, 15] }, 'demanding gainBuild'],
  [{ from: 70, to: 71, fat: [18, 16] }, 'veryHard gainBuild'],
  [{ from: 70, to: 85, fat: [18, 12] }, 'unrealistic gainBuild long'],
  [{ from: 80, to: 80, fat: [20.6, 20] }, 'steady recomp'],
  [{ from: 80, to: 80, fat: [22, 20] }, 'demanding recomp'],
  [{ from: 80, to: 80, fat: [25, 20] }, 'veryHard recomp'],
  [{ from: 80, to: 80, fat: [30, 20] }, 'unrealistic recomp'],
  [{ from: 80, to: 80, fat: [7, 5] }, 'unhealthy essentialFat recomp'],
])('%j is %s', (goal, expected) => {
  // A null effort turns into an empty text here, which no row expects, so it fails the test
  // instead of throwing.
  const { level, reasons = [] } = effortOf(goal) ?? {};
  expect([level, ...reasons.map(({ kind }) => kind)].join(' ')).toBe(expected);
});

test('there is no pace when the floor leaves no deficit, and no effort when nothing is left', () => {
  expect(effortOf({ from: 90, to: 80, maintenanceKcal: 1400 })).toMatchObject({ deficitKcal: 0, weeks: null });
  // A gap of exactly 0.5 points counts as reached; the table's 20.6 against 20 does not.
  expect(effortOf({ from: 80, to: 80, fat: [20.5, 20] })).toBeNull();
});

test('muscle that cannot be built in two years is out of reach, and gives no time', () => {
  // At 86 kg and 12% fat, lean mass would have to grow by 8.18 kg.
  const effort = effortOf({ from: 90, to: 86, fat: [25, 12] });
  expect([fatOutOfReach(effort)?.months, muscleBeyondScale(effort)]).toEqual([33, null]);
});

test('lighter weights are offered for the same body fat', () => {
  // The weight that keeps today's muscle is 76.7 kg, rounded up to 77, and 78.5 is halfway to the
  // goal. At 77 the muscle still needed is small enough to count as none, so that option is timed
  // in weeks.
  expect(goalOptions(90, 80, 12, 25, 180)).toEqual([
    { kg: 80, loseKg: 10, muscleKg: expect.closeTo(2.9), monthsSoon: 6, months: 12, weeks: null, chosen: true },
    { kg: 78.5, loseKg: 11.5, muscleKg: expect.closeTo(1.58), monthsSoon: 6, months: 6, weeks: null, chosen: false },
    { kg: 77, loseKg: 13, muscleKg: 0, monthsSoon: null, months: null, weeks: 29, chosen: false },
  ]);
});

// At 205 cm the lowest healthy weight is 77.7 kg, which removes only 77. At 210 cm it is 81.6 kg,
// which removes both lighter weights, and the result is then null.
test.each<[string, Parameters<typeof goalOptions>, number[] | undefined]>([
  ['one of them underweight', [90, 80, 12, 25, 205], [80, 78.5]],
  ['both underweight', [90, 80, 12, 25, 210], undefined],
  ['too near to the goal', [90, 78.5, 12, 25, 180], undefined],
  ['a gain', [90, 91, 12, 25, 180], undefined],
  ['no measurement', [90, 80, 12, null, 180], undefined],
])('options: %s', (_, goal, weights) => {
  expect(goalOptions(...goal)?.map(({ kg }) => kg)).toEqual(weights);
});
