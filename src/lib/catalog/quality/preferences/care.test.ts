/*
 * Checks the order and filtering of care keys, and that the version counts real changes of the
 * active set.
 */
import { expect, test } from 'vitest';
import { toggled } from '@/lib/values/lists';
import { CARE_KEYS, careVersion, parseCare, scoreCare, setScoreCare } from './care';

test('parsed and toggled lists hold known keys once, in the usual order', () => {
  expect(parseCare(['fibre', 'protein', 'fibre', 'x'])).toEqual(['protein', 'fibre']);
  expect(parseCare('protein')).toEqual([]);
  expect(toggled(['sugar'], 'fibre', CARE_KEYS)).toEqual(['fibre', 'sugar']);
  expect(toggled(['fibre', 'sugar'], 'fibre', CARE_KEYS)).toEqual(['sugar']);
});

test('the version moves only when the set changes', () => {
  setScoreCare(['protein', 'sugar']);
  // Compared relatively, because the counter belongs to the module and is not reset between tests.
  const version = careVersion();
  setScoreCare(['sugar', 'protein']);
  expect(careVersion()).toBe(version);

  setScoreCare(['sugar', 'fibre']);
  // Both sets hold two keys, so only the membership check can notice this change.
  expect(careVersion()).toBe(version + 1);
  expect([...scoreCare()]).toEqual(['fibre', 'sugar']);
});
