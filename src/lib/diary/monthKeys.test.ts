/*
 * Checks that splitting a diary by month keeps each month's meals with their items.
 */
import { expect, test } from 'vitest';
import { anItem } from '@/lib/meal/testing/meals';
import { splitByMonth } from './monthKeys';
import { mealOf, rowsOf } from './testing/stores';

test('meals are grouped by month in order of appearance, and an item without its meal is left out', () => {
  const [first, second] = [
    mealOf('a', ['feta'], { localDate: '2025-05-31' }),
    mealOf('c', ['tea'], { localDate: '2025-05-01' }),
  ];
  const april = mealOf('b', [], { localDate: '2025-04-10' });
  const { meals, items } = rowsOf(first, april, second);

  // Spreading the Map into pairs makes the order count: May leads because its first meal does, and
  // April's meal doesn't split the two around it.
  expect([...splitByMonth(meals, [...items, anItem({ mealId: 'elsewhere' })])]).toEqual([
    ['2025-05', rowsOf(first, second)],
    ['2025-04', rowsOf(april)],
  ]);
});
