/*
 * Checks the edits from a typed word to a word or its beginning.
 */
import { expect, test } from 'vitest';
import { editsTo } from './editsTo';

// Three letters give a budget of 0, so even `fet` for itself is null.
test.each([
  ['mousak', 'moussaka', 1],
  ['suvlaki', 'souvlaki', 1],
  ['pasticio', 'pastitsio', 2],
  ['kraviera', 'graviera', 1],
  ['fetta', 'feta', 1],
  ['γραβιερα', 'γραβιερασ', 0],
  ['keta', 'feta', null],
  ['pita', 'pizza', null],
  ['boureko', 'galaktoboureko', null],
  ['fet', 'fet', null],
])('"%s" typed for "%s" is %s edits away', (query, word, edits) => {
  expect(editsTo(word, query)).toBe(edits);
});
