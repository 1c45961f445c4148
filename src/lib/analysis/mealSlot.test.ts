/*
 * Checks the slot at the edges of the meal hours and around 150 kcal.
 */
import { expect, test } from 'vitest';
import { guessSlotFromClock } from './mealSlot';

test.each([
  ['04:59', undefined, 'snack'],
  ['05:00', 50, 'breakfast'],
  ['10:59', undefined, 'breakfast'],
  ['11:00', undefined, 'snack'],
  ['12:00', undefined, 'lunch'],
  ['12:00', 0, 'snack'],
  ['16:59', 150, 'lunch'],
  ['17:00', undefined, 'snack'],
  ['19:59', undefined, 'snack'],
  ['20:00', undefined, 'dinner'],
  ['20:00', 149, 'snack'],
])('a meal at %s of %s kcal is %s', (time, kcal, slot) => {
  // A date and time without a zone is read as local, like the hour that decides the slot.
  expect(guessSlotFromClock(new Date(`2025-03-14T${time}`), kcal)).toBe(slot);
});
