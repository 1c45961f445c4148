/*
 * Pins the groups that a food's kind, folded names and alcohol flag put it under. The expected
 * lists stand in the order of `AVOID_KEYS`, because `avoidedIn` filters that array and `toEqual`
 * compares order.
 */
import { expect, test } from 'vitest';
import type { PictureKind } from '../kinds/pictureKind';
import { AVOID_KEYS, type AvoidKey, avoidedIn } from './avoid';

test.each<[PictureKind, string, AvoidKey[]]>([
  ['moussaka', 'μουσακασ', ['meat', 'dairy', 'gluten', 'lactose']],
  ['moussaka', 'μουσακασ νηστισιμοσ', ['gluten']],
  ['keftedes', 'κολοκυθοκεφτεδεσ', []],
  ['souvlaki', 'chicken and falafel', ['meat']],
  ['milk', 'γαλα χωρισ λακτοζη', ['dairy']],
  ['eggs', 'αυγα', ['dairy']],
  ['seafood', 'γαριδεσ', ['fish']],
  ['pasta', 'penne senza glutine', []],
  ['soda', 'ginger beer', []],
])('%s named "%s" falls under %j', (kind, words, groups) => {
  expect(avoidedIn({ kind, words, alcohol: false }, AVOID_KEYS)).toEqual(groups);
});

test.each([
  ['αλφα μπυρα', ['gluten', 'alcohol']],
  ['lager gluten free', ['alcohol']],
  ['lagers', ['alcohol']],
])('the drink "%s" falls under %j', (words, groups) => {
  // The kind `wine` is in none of the kind sets, so gluten can come from the beer words alone;
  // "lagers" misses them, as the pattern wants a whole word.
  expect(avoidedIn({ kind: 'wine', words, alcohol: true }, AVOID_KEYS)).toEqual(groups);
});

test('only the avoided groups are named', () => {
  expect(avoidedIn({ kind: 'moussaka', words: '', alcohol: false }, ['gluten', 'fish', 'meat'])).toEqual([
    'meat',
    'gluten',
  ]);
});
