/*
 * Checks the tally of logged foods on one small diary that holds repeats, a deleted meal, an
 * unknown meal and an item without a food.
 */
import { expect, test } from 'vitest';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { loggedFoodRanks } from './loggedFoodRanks';

test('every item of a living meal counts for its food, which keeps the latest time', () => {
  const meals = [
    aMeal({ id: 'late', loggedAt: '2025-03-02T10:00:00.000Z', status: 'needs_manual' }),
    aMeal({ id: 'early', loggedAt: '2025-03-01T10:00:00.000Z' }),
    aMeal({ id: 'deleted', loggedAt: '2025-03-03T10:00:00.000Z', deletedAt: '2025-03-04T10:00:00.000Z' }),
  ];
  const items = [
    ...['early', 'late', 'early', 'deleted', 'missing'].map((mealId) => anItem({ mealId, foodId: 'feta' })),
    anItem({ mealId: 'late', foodId: null }),
  ];

  // Two items in 'early' and one in 'late' make 3. The later time stays although an item of the
  // earlier meal is read after it.
  expect([...loggedFoodRanks(meals, items)]).toEqual([
    ['feta', { count: 3, lastLoggedAt: '2025-03-02T10:00:00.000Z' }],
  ]);
});
