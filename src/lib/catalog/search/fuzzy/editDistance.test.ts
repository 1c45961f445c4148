/*
 * Pins the slip budgets and the capped distances, between whole words and to beginnings.
 */
import { expect, test } from 'vitest';
import { editBudget, editDistance } from './editDistance';

test('a longer word may hold more slips', () => {
  expect(['tea', 'feta', 'pizza', 'souvla'].map(editBudget)).toEqual([0, 1, 1, 2]);
});

test.each([
  ['pasticio', 'pastitsio', 2, 2],
  ['pasticio', 'pastitsio', 1, 2],
  ['ab', 'ba', 2, 2],
  ['ab', 'abcdef', 2, 3],
  ['abcdef', 'uvwxyz', 1, 2],
  ['ab', '', 2, 2],
  ['φετα', 'φιτα', 2, 1],
])('"%s" to "%s", looking no further than %i, is %i', (a, b, max, distance) => {
  expect(editDistance(a, b, max)).toBe(distance);
});

// `fetes` is longer than `fet`, which has no beginning long enough, so the answer is `max` plus
// one, 3.
test.each([
  ['mousak', 'moussaka', 1],
  ['fet', 'fetes', 0],
  ['fetes', 'fet', 3],
])('"%s" to the nearest beginning of "%s" is %i', (a, b, distance) => {
  expect(editDistance(a, b, 2, true)).toBe(distance);
});

test('very long words are compared by their beginnings', () => {
  // Both words are cut to 63 units, the same letters here, so their tails cost nothing.
  const start = 'a'.repeat(63);
  expect(editDistance(`${start}xyz`, start + 'b'.repeat(300), 2)).toBe(0);
});
