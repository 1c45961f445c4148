/*
 * Checks that the one-off search and the matcher over numbered words agree on the fewest edits.
 */
import { expect, test } from 'vitest';
import { lettersOf, nearestWord, nearestWordOf } from './nearestWord';

test.each([
  ['mousak', ['moussaka'], 1],
  ['suvlaki', ['pita', 'souvlaki'], 1],
  ['pasticio', ['pastitsio', 'pasticcio'], 1],
  ['pasticio', ['pastitsio'], 2],
  ['kraviera', ['graviera'], 1],
  ['γραβιερα', ['γραβιερασ'], 0],
  ['keta', ['feta'], null],
  ['pita', ['pizza'], null],
  ['feta', ['tofu'], null],
  ['fet', ['fet'], null],
])('"%s" among %j is %s edits away', (query, words, edits) => {
  const matcher = nearestWordOf(query, words, words.map(lettersOf));
  const numbers = [...words.keys()];

  expect(nearestWord(words, query)).toBe(edits);
  // The second call takes measured words from the memo and must repeat the first answer.
  expect([matcher(numbers), matcher(numbers)]).toEqual([edits, edits]);
});

test('a matcher also measures words that join the vocabulary after it was made', () => {
  const words = ['tofu'];
  const masks = words.map(lettersOf);
  const matcher = nearestWordOf('fetta', words, masks);

  // The memo was sized for one word, so number 1 falls outside it and is measured from these same
  // arrays.
  words.push('feta');
  masks.push(lettersOf('feta'));
  expect(matcher([0, 1])).toBe(1);
});
