/*
 * Checks the shared store of readings and the two pure functions that screens use to interpret it.
 * The store lives on between tests, so the list of refused meals relies on no earlier test having
 * added to it.
 */
import { expect, test } from 'vitest';
import { composerStays, readingsUsedUp, useReadings } from './readings';

const resetsAt = '2025-03-15T00:00:00.000Z';

// A busy service counts as used up even with 5 left, and an unknown allowance clears both values.
test.each([
  [{ left: 0, resetsAt }, 0, resetsAt],
  [{ left: 3, resetsAt }, 3, null],
  [{ left: 5, resetsAt, busy: true }, 5, resetsAt],
  [null, null, null],
])('the allowance %j leaves %s, used up until %s', (allowance, left, usedUpUntil) => {
  useReadings.getState().setAllowance(allowance);
  expect(useReadings.getState()).toMatchObject({ left, usedUpUntil });
});

test('a refused meal is remembered once, also after the readings have come back', () => {
  const { usedUp, setAllowance } = useReadings.getState();
  // The second "m1" adds nothing, and a refusal without a meal id still sets the count to 0.
  for (const mealId of ['m1', 'm1', undefined, 'm2']) usedUp(resetsAt, mealId);
  expect(useReadings.getState()).toMatchObject({ left: 0, usedUpUntil: resetsAt });

  setAllowance({ left: 20, resetsAt });
  expect(useReadings.getState().refused).toEqual(['m1', 'm2']);
});

test('readings are used up only before a time that can be read', () => {
  const now = Date.parse(resetsAt);
  expect(readingsUsedUp(resetsAt, now - 1)).toBe(true);
  // The reset time itself is already too late, and an unreadable time parses to NaN, which is
  // never greater than `now`.
  for (const until of [resetsAt, null, '', 'tomorrow']) expect(readingsUsedUp(until, now)).toBe(false);
});

test('the composer goes only when the readings are used up and nothing is written', () => {
  expect([composerStays(false, ''), composerStays(true, 'toast'), composerStays(true, '')]).toEqual([
    true,
    true,
    false,
  ]);
});
