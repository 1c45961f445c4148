/*
 * Checks how a query is cut into tokens, which words of a text they mark, and when a result gives
 * its other name. Spaces stay as parts of their own, so the parts join back into the text.
 */
import { expect, test } from 'vitest';
import { highlightParts, queryTokens } from './highlight';
import { resultNames } from './resultNames';

test('a query gives its words in both alphabets, each once', () => {
  expect(queryTokens('Φέτα  feta ΠΟΠ')).toEqual(['φετα', 'feta', 'ποπ', 'pop']);
});

// `banilla` differs from `vanilla` only by the pair `vb`, so it marks. `beal` is under five
// letters, and `bidaline` slips twice, giving `vbtd`, which is no listed pair. A lone letter must
// start the word.
test.each([
  ['Φέτα ΠΟΠ', 'feta', ['Φέτα']],
  ['Feta cheese', 'φέτα', ['Feta']],
  ['Apple banana', 'a', ['Apple']],
  ['Apple banana', 'an', ['banana']],
  ['Low-fat milk', 'fat', ['Low-fat']],
  ['Vanilla cream', 'banilla', ['Vanilla']],
  ['Veal stew', 'beal', []],
  ['Vitaline', 'bidaline', []],
  ['Vanilla', 'manilla', []],
  [' Honey  &  nuts ', 'honey & nuts', ['Honey', 'nuts']],
  ['Feta cheese', '?!', []],
])('in "%s" the query "%s" marks %j, and no character is lost', (text, query, marked) => {
  const parts = highlightParts(text, query);
  expect(parts.filter((part) => part.hit).map((part) => part.text)).toEqual(marked);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

test.each([
  ['en', 'Φέτα', 'φετα', 'Feta cheese'],
  ['el', 'Φέτα', 'φετα', null],
  ['el', 'Φέτα', 'cheese', 'Feta cheese'],
  ['el', 'Φέτα', 'c', null],
  ['el', 'Feta light', 'feta', 'Feta cheese'],
  ['en', null, 'feta', null],
] as const)('in %s, "%s" found by "%s" has the other name %s', (locale, nameEl, query, otherName) => {
  expect(resultNames({ nameEl, nameEn: 'Feta cheese' }, query, locale).otherName).toBe(otherName);
});
