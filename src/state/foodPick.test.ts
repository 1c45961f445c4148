/*
 * Checks the handover of a picked food between screens, matched by key.
 */
import { expect, test } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { type FoodPick, useFoodPick } from './foodPick';

test('the latest pick waits for its own screen, which gets it once', () => {
  const { deliver, take } = useFoodPick.getState();
  const pick: FoodPick = { key: 'meal:a', kind: 'food', food: aFood(), grams: 30 };
  deliver({ ...pick, grams: 10 });
  deliver(pick);

  // A take with another key must leave the pick for its owner.
  expect(take('meal:b')).toBeNull();
  expect(take('meal:a')).toBe(pick);
  expect(take('meal:a')).toBeNull();
});
