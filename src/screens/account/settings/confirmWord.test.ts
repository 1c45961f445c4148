/*
 * Checks that the typed word is matched regardless of case, outer spaces and Greek accents, but
 * not when incomplete or in another language.
 */
import { expect, test } from 'vitest';
import { confirmWordMatches } from './confirmWord';

test.each([
  [' erase ', 'ERASE', true],
  ['ERAS', 'ERASE', false],
  ['διαγραφή', 'ΔΙΑΓΡΑΦΗ', true],
  ['Διαγραφη', 'ΔΙΑΓΡΑΦΗ', true],
  ['ERASE', 'ΔΙΑΓΡΑΦΗ', false],
])('"%s" confirms %s: %s', (typed, word, matches) => {
  expect(confirmWordMatches(typed, word)).toBe(matches);
});
