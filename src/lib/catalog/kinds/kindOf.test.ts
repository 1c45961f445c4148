/*
 * Checks how a picture kind is found, first from bare text through the word table, then from a
 * whole food, where slug, own kind, tags, names and data type are asked in turn. Many cases sit on
 * a border between two kinds, so moving a row or shortening a stem in the word table is likely to
 * show up here.
 */
import { expect, test } from 'vitest';
import type { Food } from '../food';
import { aFood } from '../testing/foods';
import { mealHasUserPhoto, pictureKindFromFood, pictureKindFromText } from './kindOf';
import type { PictureKind } from './pictureKind';

function expectKinds(kinds: Record<string, PictureKind>): void {
  // All texts are looked up before comparing, so one failure shows every wrong kind together.
  const found = Object.keys(kinds).map((text) => [text, pictureKindFromText(text)]);
  expect(Object.fromEntries(found)).toEqual(kinds);
}

test('the order of the table decides, not the order of the words', () => {
  expectKinds({
    'Chicken souvlaki': 'souvlaki',
    'Σουβλάκι πίτα': 'gyros-pita',
    'Feta cheese': 'feta',
    'Cream cheese': 'spread',
    'Ice cream': 'sweets',
    'Σοκολάτα γάλακτος': 'milk',
    'Fish soup': 'fish',
    'Apple pie': 'pie',
    Φασολάκια: 'vegetables',
    Φασόλια: 'legumes',
  });
});

test('English matches as whole words and Greek at the start of a word', () => {
  // "toast" is not a whole word in "Toasted", so bread wins. A digit may stand before a Greek
  // stem, but other letters may not, which leaves Κασεροτόστ to the stem for cheese.
  expectKinds({ 'Toasted bread': 'bread', Τοστάκι: 'toast', '2τοστ': 'toast', Κασεροτόστ: 'cheese', Pizza: 'plate' });
});

test('a word does not take the longer word or phrase of another kind', () => {
  expectKinds({
    Ψαρονέφρι: 'meat',
    Γλυκοπατάτα: 'vegetables',
    Νεκταρίνι: 'fruit',
    Μελιτζάνες: 'vegetables',
    Μέλι: 'honey',
    Μηλόπιτα: 'pastry',
    'Pomegranate seeds': 'fruit',
    'Σπόροι ροδιού': 'fruit',
    'Sunflower seeds': 'nuts',
    'Pineapple slices': 'fruit',
    'Chicken slices': 'deli',
    Τσιπούρα: 'fish',
    Τσίπουρο: 'wine',
  });
});

test('a stem that ends in a sigma matches', () => {
  expectKinds({ Μπριός: 'pastry', Χούμους: 'dip' });
});

test('chicken packed in oil stays chicken', () => {
  // At most two words may stand between "in" and "oil", so "extra virgin olive" is one too many.
  // The "in" that ends "protein" doesn't count, and tuna is decided earlier, by the fish row.
  expectKinds({
    'Chicken breast in olive oil': 'chicken',
    'Σε ελαιόλαδο, κοτόπουλο': 'chicken',
    'Chicken in extra virgin olive oil': 'olive-oil',
    'Chicken protein oil': 'olive-oil',
    'Tuna in olive oil': 'fish',
  });
});

test.each<[string, Partial<Food>, PictureKind]>([
  ['slug, before its own kind', { externalId: 'kakavia', kind: 'soup' }, 'fish'],
  ['slug without the origin', { externalId: 'staple:apple-raw' }, 'fruit'],
  ['own kind, before its tags', { kind: 'rusk', cuisineTags: ['toast'] }, 'rusk'],
  ['first telling tag of the table', { nameEn: 'Tuna', cuisineTags: ['cheese', 'pie'] }, 'pie'],
  ['aliases, before a broad tag', { aliases: ['tuna'], cuisineTags: ['frozen'] }, 'fish'],
  ['broad tag', { cuisineTags: ['frozen'], dataType: 'branded' }, 'frozen'],
  ['being a product', { dataType: 'branded' }, 'pack'],
  ['being an ingredient', { dataType: 'ingredient' }, 'pantry'],
  ['being a dish', {}, 'plate'],
])('a food is drawn by its %s', (_, fields, kind) => {
  // Each row sets a later source against an earlier one where it can, so the rows together fix the
  // order of the lookup.
  expect(pictureKindFromFood(aFood(fields))).toBe(kind);
});

test('a blank address is no photo', () => {
  expect([null, '', '  ', 'idb:1'].map(mealHasUserPhoto)).toEqual([false, false, false, true]);
});
