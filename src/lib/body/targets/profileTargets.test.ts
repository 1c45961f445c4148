/*
 * These tests drive the two pure functions of the profile targets with one base person of 90 kg,
 * 180 cm and 2600 kcal maintenance. Each case changes a few fields of that profile, so a shift in
 * the result comes from those fields alone.
 */
import { expect, test } from 'vitest';
import { DEFAULT_PROFILE } from '@/state/stored/profile';
import { implausibleCleared, profileTargets } from './profileTargets';

const TODAY = '2025-03-01';
const PROFILE = { ...DEFAULT_PROFILE, currentWeightKg: 90, heightCm: 180, birthYear: 1990, maintenanceKcal: 2600 };

test('the pace of the goal moves the energy target', () => {
  const kcalWithGoal = (goalWeightKg: number | null) =>
    profileTargets({ ...PROFILE, goalWeightKg }, TODAY).targets?.kcal;
  // The usual loss is 90 × 0.005 × 7700 / 7 = 495 kcal a day and the usual gain half of that,
  // 247.5. No goal, or a goal at the current weight, leaves the maintenance untouched.
  expect([null, 80, 90, 95].map(kcalWithGoal)).toEqual([2600, 2105, 2600, 2847.5]);
});

test.each([
  ['the calorie floor', { maintenanceKcal: 1450 }, 1300, 150],
  ['a maintenance under the floor', { maintenanceKcal: 1250 }, 1300, 0],
  ['a weight that is too low already', { currentWeightKg: 59, goalWeightKg: 55 }, 2600, 0],
])('%s holds the deficit back', (_, change, kcal, appliedDailyDeficit) => {
  // At 59 kg the pace itself is zero, so the flag comes from the underweight branch; the other two
  // cases get it when the floor narrows the gap.
  expect(profileTargets({ ...PROFILE, goalWeightKg: 80, ...change }, TODAY)).toMatchObject({
    targets: { kcal },
    math: { appliedDailyDeficit, heldBack: true },
  });
});

test('without a height there is a goal but no target', () => {
  const { math, targets } = profileTargets({ ...PROFILE, heightCm: null, goalWeightKg: 80 }, TODAY);
  expect([math?.direction, targets]).toEqual(['lose', null]);
});

test('implausible values are cleared, a goal weight together with its dates', () => {
  // 60 and 70 are the upper bounds themselves, which still count as plausible.
  expect(implausibleCleared({ ...PROFILE, goalBodyFatPct: 60, currentBodyFatPct: 70 })).toBeNull();
  expect(implausibleCleared({ ...PROFILE, goalWeightKg: 25, heightCm: 18, goalBodyFatPct: 65 })).toEqual({
    goalWeightKg: null,
    goalTargetDate: null,
    goalStartDate: null,
    goalStartWeightKg: null,
    heightCm: null,
    goalBodyFatPct: null,
  });
});
