/*
 * Checks the shape and the order in which meals leave for the cloud: an unfinished status is
 * settled by whether the meal has items, and months are sorted before they are cut into requests.
 */
import { expect, test } from 'vitest';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { inBatches, outgoingMonths } from './outgoing';

test('meals are sent with their own items, and without what holds on this device only', () => {
  const meals = ['filled', 'bare'].map((id) => aMeal({ id, status: 'analyzing', photoLocalUri: 'file:///own.jpg' }));
  // The item of "other" has no meal in the list, so it must not travel.
  const items = ['other', 'filled'].map((mealId) => anItem({ id: mealId, mealId }));
  expect(outgoingMonths(meals, items)).toMatchObject({
    '2025-03': {
      meals: [
        { id: 'filled', status: 'logged', photoLocalUri: '' },
        { id: 'bare', status: 'needs_manual', photoLocalUri: '' },
      ],
      items: [{ id: 'filled' }],
    },
  });
});

test('months go oldest first, six to a request', () => {
  // Seven shuffled months are one over the limit, so 2025-07 is left to a second batch.
  const months = ['07', '03', '01', '06', '02', '05', '04'].map((month) => `2025-${month}`);
  const batches = inBatches(months.map((month) => aMeal({ id: month, localDate: `${month}-01` })));
  const sorted = [...months].sort();
  expect(batches.map((meals) => meals.map(({ id }) => id))).toEqual([sorted.slice(0, 6), sorted.slice(6)]);
});
