/*
 * Checks that care choices come out in the order of `CARE_KEYS`, whatever order they went in.
 */
import { expect, test } from 'vitest';
import { toggled } from '@/lib/values/lists';
import { CARE_KEYS, careOf, parseCare } from './care';

test('parsed and toggled lists hold known keys once, in the usual order', () => {
  expect(parseCare(['fibre', 'protein', 'fibre', 'x'])).toEqual(['protein', 'fibre']);
  expect(parseCare('protein')).toEqual([]);
  expect(toggled(['sugar'], 'fibre', CARE_KEYS)).toEqual(['fibre', 'sugar']);
  expect(toggled(['fibre', 'sugar'], 'fibre', CARE_KEYS)).toEqual(['sugar']);
});

test('the same keys are the same set', () => {
  // `toBe` asks for the very same object: both lists join to "protein,sugar", the key of the
  // memoized set.
  expect(careOf(['sugar', 'protein'])).toBe(careOf(['protein', 'sugar']));
  expect([...careOf(['sugar', 'fibre'])]).toEqual(['fibre', 'sugar']);
});
