/*
 * Covers the estimate from the diary and the helpers that turn a maintenance into a daily target
 * and back. The inputs are written as maps keyed by days ago, which `estimate` turns into dates
 * around a fixed today. The later tests feed plain figures to the helpers, or let targetsOf work
 * out a whole goal.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { shiftLocalDate } from '@/lib/time/localDate';
import { TODAY, targetsOf } from '../testing/goals';
import { adaptiveMaintenance } from './adaptiveMaintenance';
import { maintenanceFor, needsText, targetFor, targetSourceOf } from './targetSource';

const daysAgo = (days: number) => shiftLocalDate(TODAY, -days);
/**
 * Starts at yesterday, because today's meals would not be counted.
 */
const eating = (days: number, kcal = 2100) =>
  Object.fromEntries(Array.from({ length: days }, (_, ago) => [ago + 1, kcal]));
/**
 * Three weigh-ins over 14 days meet both minimums exactly, and their flat trend leaves the intake
 * as the estimate.
 */
const STEADY = { 14: 80, 7: 80, 0: 80 };

/** Both by days ago. */
function estimate(kcalByDay: Record<number, number>, kgByDay: Record<number, number>) {
  return adaptiveMaintenance({
    intakeByDate: new Map(Object.entries(kcalByDay).map(([ago, kcal]) => [daysAgo(Number(ago)), { kcal }])),
    weighIns: Object.entries(kgByDay).map(([ago, value]) => ({ date: daysAgo(Number(ago)), value })),
    today: TODAY,
  });
}

test('a falling weight adds the energy of what was lost to what was eaten', () => {
  expect(estimate(eating(12), { 27: 80, 17: 79.6, 7: 79.3 })).toMatchObject({
    status: 'ready',
    meanIntakeKcal: 2100,
    spanDays: 20,
    deltaKg: -0.7,
    maintenanceKcal: 2370,
  });
});

// Day -1 lies in the future, today is not over, 599 kcal is too little and day 28 is outside the
// window. That leaves 600 and 1800, with a mean of 1200. Of the weigh-ins, the zero on day 3 drops
// out too, so only day 27 stays.
test('only complete days and weigh-ins of the last four weeks count', () => {
  const counted = estimate(
    { [-1]: 2000, 0: 900, 1: 600, 2: 599, 27: 1800, 28: 2000 },
    { [-1]: 80, 3: 0, 27: 80, 28: 80 },
  );
  expect(counted).toMatchObject({ loggedDays: 2, meanIntakeKcal: 1200, weighIns: 1 });
});

test('the estimate stays plausible', () => {
  expect([800, 5400].map((kcal) => estimate(eating(10, kcal), STEADY).maintenanceKcal)).toEqual([1000, 5000]);
});

// The third row also lacks 13 days of span, yet its text leaves them out while a weigh-in is
// missing. In the last row the span of 12 days is 2 short.
test.each([
  [8, STEADY, 'needs-days', '2 more logged days'],
  [4, { 0: 80 }, 'needs-days', '6 more logged days and 2 more weigh-ins'],
  [9, { 0: 80, 1: 80 }, 'needs-days', '1 more logged day and 1 more weigh-in'],
  [10, {}, 'needs-weigh-ins', '3 more weigh-ins'],
  [10, { 12: 80, 7: 80, 0: 80 }, 'needs-span', 'weigh-ins 2 days further apart'],
])('%d days with %j give no estimate: %s', (days, weights, status, needs) => {
  const lacking = estimate(eating(days), weights);
  expect([lacking.status, lacking.maintenanceKcal, needsText(EN, lacking.missing)]).toEqual([status, null, needs]);
});

test('a stored figure near the estimate is taken to come from the diary', () => {
  // 2395 is exactly 25 away from the estimate and still passes for the diary's, while 2400 is 30
  // away.
  expect([null, 2395, 2400].map((stored) => targetSourceOf(stored, 2370))).toEqual(['auto', 'diary', 'own']);
  expect(targetSourceOf(2370, null)).toBe('own');
});

// The three goals stand for losing, holding and gaining from 90 kg.
test.each([80, 90, 95])('with a goal of %d kg, the daily target comes out at the number that was typed', (to) => {
  const { math } = targetsOf({ from: 90, to });
  const maintenanceKcal = maintenanceFor(1800, math, 1500) ?? 0;
  // Maintenance is stored as a whole number, so rounding may move the target by up to half a
  // kilocalorie.
  expect(Math.abs(targetsOf({ from: 90, to, maintenanceKcal }).targets.kcal - 1800)).toBeLessThanOrEqual(0.5);
  // A target under the floor has no maintenance, while a maintenance that would lead below it is
  // raised to the floor.
  expect([maintenanceFor(1499, math, 1500), targetFor(1000, math, 1500)]).toEqual([null, 1500]);
});
