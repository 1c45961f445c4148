/*
 * Checks the words and figures that cardFace shows for a course of weekly weigh-ins. faceOf takes
 * a short description of the way and sends it through the real progress functions and the effort
 * helper, so an expected sentence depends on all of them together. The tests go from ordinary
 * remarks through warnings and body fat to the reached goal. Dates are counted from TODAY, 1 March
 * 2025, at which the clock is held.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { EN } from '@/i18n/strings';
import { parseLocalDate, shiftLocalDate } from '@/lib/time/localDate';
import type { Units } from '@/state/stored/profile';
import { fatProgress } from '../progress/fatProgress';
import { goalProgress } from '../progress/goalProgress';
import { effortOf, TODAY } from '../testing/goals';
import { cardFace } from './cardFace';

interface Way {
  /** A week apart; the last one is today's. */
  weights: number[];
  goalKg: number;
  /** Until the target date. */
  days?: number;
  /** Today's body fat and its goal. */
  fat?: [number | null, number];
  units?: Units;
  maintenanceKcal?: number;
}

function faceOf({ weights, goalKg, days, fat, units = 'metric', maintenanceKcal }: Way) {
  // Three weights fall 14, 7 and 0 days before today.
  const weighIns = weights.map((value, week) => ({
    date: shiftLocalDate(TODAY, 7 * (week + 1 - weights.length)),
    value,
  }));
  const targetDate = days === undefined ? null : shiftLocalDate(TODAY, days);
  const progress = goalProgress(weighIns, goalKg, targetDate, null, null, TODAY);
  // A body fat of null leaves no measurement, but the goal for it stays in the standing.
  const fats = fat?.[0] ? [{ date: TODAY, value: fat[0] }] : [];
  const standing = {
    progress,
    fat: fat ? { goalPct: fat[1], progress: fatProgress(fats, fat[1], progress) } : null,
    effort:
      progress &&
      effortOf({ from: progress.currentKg, to: goalKg, startKg: progress.startKg, fat, days, maintenanceKcal }),
    weighInCount: weights.length,
  };
  return cardFace(standing, { t: EN, locale: 'en', units, goalKg, targetDate });
}

beforeAll(() => void vi.setSystemTime(parseLocalDate(TODAY)));
afterAll(() => void vi.useRealTimers());

// In the fourth row, 10 kg over 14 days past and 126 to come makes 0.5 kg a week. The plan is then
// at 89 after two weeks, so 88 is 1 kg ahead. At the actual 1 kg a week the last 8 kg take eight
// weeks, to 26 April.
test.each<[Way, string]>([
  [{ weights: [], goalKg: 80 }, 'Write down your weight and the journey begins.'],
  [{ weights: [90], goalKg: 80, days: 60 }, 'The journey has just begun. The goal is for 30 April.'],
  [{ weights: [90, 89], goalKg: 80, days: 63 }, 'You are on course for 3 May.'],
  [
    { weights: [90, 89, 88], goalKg: 80, days: 126 },
    'You are 1 kg ahead of plan. At this pace you get there around 26 April.',
  ],
  [{ weights: [90, 89], goalKg: 80 }, EN.planNoPace],
  [
    { weights: [90, 89.96, 89.92], goalKg: 88 },
    'You need to lose about 0.4 kg a week. Right now your weight is holding steady.',
  ],
  [
    { weights: [90, 89.875, 89.75], goalKg: 80, units: 'imperial' },
    'You need to lose about 1 lb a week. Right now you are losing 0.3 lb a week and would get there around 29 August 2026.',
  ],
  [
    { weights: [60, 60.5, 61], goalKg: 65 },
    `Aim to put on about 0.2 kg a week. Right now you are gaining 0.5 kg a week and would get there around 26 April. ${EN.goalSayGainFast}`,
  ],
])('tells how the way is going: %j', (way, text) => {
  expect(faceOf(way)).toMatchObject({ remark: { text, warning: false }, cheer: null, fatRemark: null });
});

// In the second row the plan is 10 kg in 20 weeks, so a week without loss is 0.5 kg behind, and 10
// kg in the 19 weeks left is still written as 0.5. With 63 days left, the same 10 kg take 1.1 kg a
// week.
test.each<[Way, string]>([
  [{ weights: [90], goalKg: 80, days: 0 }, EN.goalSayGone],
  [{ weights: [90, 90], goalKg: 80, days: 133 }, '0.5 kg behind plan. For 12 July you need to lose 0.5 kg a week.'],
  [{ weights: [90, 90], goalKg: 80, days: 63 }, '1 kg behind plan. 3 May would take 1.1 kg a week, faster than is'],
  [{ weights: [120, 120], goalKg: 110, days: 63 }, '3 May would take 1.1 kg a week, faster than is safe'],
  [{ weights: [90, 90], goalKg: 80, days: 133, maintenanceKcal: 1700 }, `behind plan. ${EN.effortFloor}`],
  [{ weights: [60, 60, 60], goalKg: 65, days: 126 }, 'For 5 July you need to gain 0.3 kg a week.'],
  [{ weights: [60, 60], goalKg: 65, days: 63 }, 'For 3 May it takes 0.6 kg a week, faster than the body builds'],
])('warns: %j', (way, text) => {
  expect(faceOf(way).remark).toEqual({ text: expect.stringContaining(text), warning: true });
});

test('no pace is asked for that would be written as 0', () => {
  // 2 kg in 300 days is about 0.05 kg a week, which one decimal would show as 0, so the remark
  // stops at the lag. The second case, some 0.02 kg a week, gives the number of weeks instead.
  expect(faceOf({ weights: [79, 80], goalKg: 78, days: 300 }).remark.text).toBe('You are 1 kg behind plan.');
  expect(faceOf({ weights: [90, 90, 90], goalKg: 80, maintenanceKcal: 1520 }).remark.text).toBe(
    'You have 10 kg to lose in about 550 weeks. That is so little that you eat almost what you burn. Right now your weight is holding steady.',
  );
});

// All rows go from 90 to 80 kg. At 25% there are 22.5 kg of fat and 67.5 kg of the rest. 16% of 80
// kg is 12.8 kg, so 9.7 kg of fat must go. 12% would need 70.4 kg of the rest, 2.9 kg more than
// there is.
test.each<[Way['fat'], string, boolean]>([
  [[null, 15], 'The goal is 15%. Enter your body fat to see how far it is.', false],
  [[15.4, 15], 'You are already at 15%.', false],
  [[25, 16], 'From 25% to 16%. 9.7 kg of fat to go.', false],
  [[25, 12], 'From 25% to 12%. It takes 2.9 kg more muscle: 6 to 12 months of weights and enough protein.', false],
  [[30, 12], 'it takes 7.4 kg more muscle. With the muscle you have, you would be at about 22%.', true],
])('a body fat of %j gets a remark of its own on the way', (fat, text, warning) => {
  const { fatRemark } = faceOf({ weights: [90], goalKg: 80, fat });
  expect(fatRemark).toEqual({ text: expect.stringContaining(text), warning });
});

test('the goal weight alone earns no cheer while a body-fat goal is open', () => {
  // At 80 kg, 20% is 16 kg of fat and 15% is 12 kg, which leaves the 4 kg shown.
  expect(faceOf({ weights: [90, 80], goalKg: 80, fat: [20, 15] })).toMatchObject({
    cheer: null,
    fatRemark: null,
    figure: { kg: 4, note: 'of fat left to 15%' },
    fraction: expect.closeTo(1 / 3),
  });
  // Without a measured body fat there is no fat to count, so the figure falls back to the weight,
  // still without a cheer.
  expect(faceOf({ weights: [90, 79], goalKg: 80, fat: [null, 15] })).toMatchObject({
    cheer: null,
    fatRemark: null,
    figure: { kg: 79, note: 'you reached 80 kg' },
  });
});

test('a reached goal is cheered with its story, even after its date', () => {
  // Neither value is quite at its goal, yet 80.2 kg and 15.3% count as reached, and the date three
  // days ago brings no warning.
  expect(faceOf({ weights: [82, 81, 80.2], goalKg: 80, days: -3, fat: [15.3, 15] })).toMatchObject({
    fraction: 1,
    cheer: { earned: true, title: 'You did it!' },
    figure: { kg: 80.2, note: 'you reached your goal' },
    remark: { text: `From 82 to 80.2 kg in 2 weeks. ${EN.goalCheerFat} ${EN.goalCheerHold} ${EN.goalCheerNext}` },
  });
});

test('a loss down to an underweight goal gets its warning and no cheer, unlike a gain up to it', () => {
  // Both end at 57 kg with the same goal, so the direction alone makes the difference.
  expect(faceOf({ weights: [62, 57], goalKg: 57 })).toMatchObject({ cheer: null, remark: { warning: true } });
  expect(faceOf({ weights: [52, 57], goalKg: 57 })).toMatchObject({ cheer: { earned: true } });
});

test('a goal set to where one already is has no story', () => {
  // The only weigh-in is both start and end, so nothing was earned and the text is just the advice
  // on holding the weight.
  expect(faceOf({ weights: [80.2], goalKg: 80 })).toMatchObject({
    cheer: { earned: false, title: 'You are at your goal' },
    figure: { note: 'your weight now' },
    remark: { text: EN.goalCheerHold },
  });
});
