/*
 * Checks the totals, average and day counts of a period, and the bounds of the heat levels.
 */
import { expect, test } from 'vitest';
import type { MealStatus } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { heatLevel, periodSummary } from './summary';

function meal(localDate: string, kcal: number, status: MealStatus = 'logged') {
  return aMeal({ localDate, status, items: [anItem({ kcalPer100g: kcal })] });
}

test('a day whose meal was not read adds nothing, yet counts in the average', () => {
  const summary = periodSummary([
    meal('2025-03-10', 600),
    meal('2025-03-11', 500),
    meal('2025-03-10', 400),
    meal('2025-03-12', 900, 'needs_manual'),
  ]);

  // The 1500 kcal are spread over three days, the unread one included: 500 each.
  expect(summary).toMatchObject({
    macros: { kcal: 1500, proteinG: 24 },
    average: { kcal: 500, proteinG: 8, carbG: 10, fatG: 5 },
    mealCount: 4,
    loggedCount: 3,
    daysLogged: 3,
  });
  // Days keep the order in which they first appear, and the two meals of the 10th add up to 1000.
  expect([...summary.byDate.values()].map(({ kcal }) => kcal)).toEqual([1000, 500, 0]);
});

test('a period without meals has no average', () => {
  expect(periodSummary([])).toMatchObject({ macros: { kcal: 0 }, average: null, daysLogged: 0 });
});

test('heat rises by quarters of the maximum', () => {
  expect([0, 24, 25, 50, 74.9, 75, 150].map((value) => heatLevel(value, 100, true))).toEqual([1, 2, 3, 4, 4, 5, 5]);
  // A maximum of zero gives level 1 instead of a division by zero; without data the level is 0.
  expect([heatLevel(50, 0, true), heatLevel(50, 100, false)]).toEqual([1, 0]);
});
