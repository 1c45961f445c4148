/*
 * Checks the rules around entering a goal and the texts that explain it: dates, warnings, pace,
 * progress bars and the starting weight. Goals run through the real target calculation from a
 * fixed day, so the expected dates depend on its paces and on the calorie floor.
 */
import { expect, test, vi } from 'vitest';
import { EN } from '@/i18n/strings';
import { shiftLocalDate } from '@/lib/time/localDate';
import { DEFAULT_PROFILE } from '@/state/stored/profile';
import { type Goal, TODAY, targetsOf } from '../testing/goals';
import { allowedGoalDate, dateWarningText, gentlePaceText, horizonOf } from './goalDate';
import { goalWeightPatch, isOnlyBegun } from './goalEntry';
import { goalTracks } from './goalTracks';
import { goalWhy } from './goalWhy';
import { paceNote } from './paceNote';

vi.setSystemTime(`${TODAY}T12:00`);

const inDays = (days: number) => shiftLocalDate(TODAY, days);

// A horizon matches one day either side: 29 and 31 days count as 30, but 28 matches nothing. Dates
// in the past or under a week away are moved to day 7.
test('a date stands for a horizon within a day of it, and lies at least a week ahead', () => {
  expect([28, 29, 31, 61, 180].map((days) => horizonOf(inDays(days), TODAY))).toEqual([null, 30, 30, 60, 180]);
  expect([-3, 6, 8].map((days) => allowedGoalDate(inDays(days), TODAY))).toEqual([7, 7, 8].map(inDays));
});

// With a maintenance of 2000 kcal, the floor of 1500 leaves a deficit of 500 at most. Dates 30 and
// 100 days away are both too soon for that, and both get the same arrival on 2 August. The gain
// has a short date too, but no warning.
test.each<[Goal, RegExp]>([
  [{ from: 90, to: 80, days: 0 }, /^The date you chose has passed/],
  [{ from: 90, to: 80, days: 30 }, /At a safe rate you would get there around Sunday 18 May\.$/],
  [{ from: 90, to: 80, days: 30, maintenanceKcal: 2000 }, /lowest the app goes.* 2 August\.$/],
  [{ from: 90, to: 80, days: 100, maintenanceKcal: 2000 }, /lowest the app goes.* 2 August\.$/],
  [{ from: 90, to: 80, days: 100 }, /^$/],
  [{ from: 60, to: 65, days: 30 }, /^$/],
])('the warning of %j is %s', (goal, warning) => {
  // No warning comes back as null; the empty string lets the pattern ^$ stand for it.
  expect(dateWarningText(targetsOf(goal).math, TODAY, 'en') ?? '').toMatch(warning);
});

test('a Greek warning puts no weekday after its article', () => {
  expect(dateWarningText(targetsOf({ from: 90, to: 80, days: 30 }).math, TODAY, 'el')).toMatch(/γύρω στις 18 Μαΐου\.$/);
});

// Losing goes at half a percent of body weight a week and gaining at a quarter. A maintenance of
// 1700 kcal leaves only 200 above the floor, so the floor sets the pace, and the arrival, over a
// year away, is given with its year.
test('without a date, the arrival follows from the gentle pace', () => {
  const textTo = (to: number) => gentlePaceText(targetsOf({ from: 90, to }).math, TODAY, 'en');
  expect(textTo(80)).toMatch(/^About half a percent.* 4 August\.$/);
  expect(textTo(91)).toMatch(/^About a quarter of a percent.* 2 April\.$/);
  expect(textTo(90)).toBe(EN.goalNoDateHint);
  const atFloor = targetsOf({ from: 90, to: 80, maintenanceKcal: 1700 }).math;
  expect(gentlePaceText(atFloor, TODAY, 'en')).toBe(EN.goalAtFloor('21 March 2026'));
});

// A date that has passed falls back to the gentle pace, which arrives on 4 August. One that is too
// near gets the fastest safe pace instead and arrives on 18 May. At the goal weight, body fat
// already below its goal leaves nothing to do, while fat above it still does.
test.each<[Goal, string]>([
  [{ from: 90, to: 80, days: 121 }, 'To lose 10 kg by Monday 30 June, these are your daily numbers.'],
  [
    { from: 90, to: 80, days: 0 },
    'To lose 10 kg at a steady pace — around Monday 4 August, these are your daily numbers.',
  ],
  [
    { from: 70, to: 72, fat: [18, 15] },
    'To put on 2 kg and bring body fat from 18% to 15%, these are your daily numbers.',
  ],
  [
    { from: 90, to: 80, days: 30 },
    'To lose 10 kg at a steady pace — around Sunday 18 May, these are your daily numbers.',
  ],
  [{ from: 58, to: 55 }, EN.goalNoDeficit],
  [{ from: 80, to: 80, fat: [18, 20] }, 'You are at your goal weight. These numbers hold it there.'],
  [{ from: 80, to: 80, fat: [22, 20] }, EN.whyReachedFatLeft('22', '20')],
])('the target of %j is explained', (goal, why) => {
  const { profile, math } = targetsOf(goal);
  expect(goalWhy(math, profile, TODAY, 'en')).toBe(why);
});

// For a height of 180 cm, 7 can become 70 and 17 can become 170, but 19 can only become 190 or
// more, which is too heavy. A number with a decimal typed is no longer growing.
test('only a whole number that can still grow into the range counts as begun', () => {
  const texts = ['7', '7.', '17', '19', '2.5'];
  expect(texts.map((text) => isOnlyBegun(text, 180))).toEqual([true, true, true, false, false]);
});

// The old start of 82 stays if the goal is unchanged, or if the new one lies below both 82 and the
// present weight. Otherwise progress counts from today: 83 lies above the old start, and at 77 kg
// a goal of 80 turns the direction round.
test.each([
  [80, 76, 82],
  [88, 79, 82],
  [77, 78, 82],
  [88, 83, 88],
  [88, 88, 88],
  [88, 95, 88],
  [77, 80, 77],
])('on the way from 82 to 78 kg and now at %d, a goal of %d counts from %d', (currentWeightKg, goalKg, startKg) => {
  const before = { ...DEFAULT_PROFILE, currentWeightKg, goalWeightKg: 78, goalStartWeightKg: 82 };
  expect(goalWeightPatch(before, goalKg, false, TODAY).goalStartWeightKg).toBe(startKg);
});

// From 90 to 80 kg, a weight of 82.5 is 7.5 of 10 kg, or 0.75. At 80.2 it would be 0.98, but a
// reached goal shows a full 1. The fat bar is 5 of 10 points, or 0.5, and not the 0.4 passed in.
test('a reached goal fills its bar, and a weight equal to the goal shows none', () => {
  const fat = { startPct: 30, currentPct: 25, goalPct: 20, leftKg: 4, reached: false, fraction: 0.4 };
  const fractions = (currentWeightKg: number, reached: boolean) => {
    const profile = { ...DEFAULT_PROFILE, currentWeightKg, goalWeightKg: 80, goalStartWeightKg: 90 };
    return goalTracks(EN, profile, reached, fat).map(({ fraction }) => fraction);
  };
  expect([fractions(82.5, false), fractions(80.2, true), fractions(80, true)]).toEqual([[0.75, 0.5], [1, 0.5], []]);
});

test('the note on pace speaks to the age, and gives protein per kilogram in any units', () => {
  const { profile, targets } = targetsOf({ from: 100, to: 80 });
  // The birth year counts back from 2025, the year of TODAY. At 100 kg, 1.1 to 2.2 lb is half to
  // one percent a week, and protein stays in grams per kilogram even with imperial units.
  const noteAt = (age: number) => paceNote(EN, 100, { ...profile, units: 'imperial', birthYear: 2025 - age }, targets);
  expect(noteAt(30).join(' ')).toMatch(/for you, 1\.1–2\.2 lb\..* 180 g \(1\.8 g\/kg\).* below 1500 kcal/);
  // The note on age is the third; at 50 the middle wording already applies.
  expect([49, 50, 65].map((age) => noteAt(age)[2])).toEqual([EN.paceAgeYoung, EN.paceAgeMid, EN.paceAgeOlder]);
  // Without a birth year and targets, only two notes are left.
  expect(paceNote(EN, 100, DEFAULT_PROFILE, null)).toHaveLength(2);
});
