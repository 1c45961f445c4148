/*
 * Checks how the loosely typed input and output of a reading become words, lines and an energy
 * total. The shared `items` hold one food with energy and one without, so a test can cover both by
 * taking all or a slice.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { kindName } from './kinds';
import { answered, sent } from './sides';

const items = [
  { nameEl: 'Ρύζι', nameEn: 'Rice', estimatedGrams: 150, modelKcal100g: 200 },
  { nameEl: ' ', nameEn: 'Parsley', estimatedGrams: 49.6 },
];

// Texts are trimmed and blank ones passed over. A number as `text`, or an `amend` that is not an
// object, is ignored without an error.
test.each([
  [{ hint: ' no sugar ', description: 'coffee' }, 'no sugar'],
  [{ hint: '  ', description: 'coffee' }, 'coffee'],
  [{ amend: { note: 'no bread' }, purpose: 'search' }, 'no bread'],
  [{ mealId: 'meal-1', text: 7, amend: 'no bread' }, undefined],
  [undefined, undefined],
])('of %j the words sent are %j', (input, words) => {
  expect(sent({ input })).toBe(words);
});

test('a meal is answered with its dish, a line a food and the foods dropped', () => {
  const output = { dishNameEl: '  ', dishNameEn: 'Salad', items: [...items, null], droppedNames: ['bread', 'oil'] };
  // Rice gives 150 × 200 / 100 = 300 kcal. Parsley's 49.6 g is rounded to 50, and the null item
  // still gets a line, so no entry vanishes unnoticed.
  expect(answered({ kind: 'amend', output })).toEqual({
    title: 'Salad',
    lines: [
      { name: 'Ρύζι', detail: '150 g · 200 kcal/100g' },
      { name: 'Parsley', detail: '50 g' },
      { name: '?', detail: '0 g' },
    ],
    note: '− bread, oil',
    kcal: 300,
  });
});

// Only a usable portion scales the total: 0.5 × 300 is 150, while zero, null and words count as
// one whole portion.
test.each([
  [0.5, 150],
  [0, 300],
  ['abc', 300],
  [null, 300],
])('a portion of %j makes the total %d kcal', (suggestedUserPortion, kcal) => {
  expect(answered({ kind: 'photo', output: { items, suggestedUserPortion } }).kcal).toBe(kcal);
});

// An answer in plain text wins over foods beside it, so even a list with energy gives no total.
test.each([
  ['foods without energy', 'photo', { items: items.slice(1) }, undefined],
  ['contents that are gone', 'photo', undefined, undefined],
  ['a plain answer', 'photo', { text: 'I cannot help', items }, 'I cannot help'],
  ['a transcript', 'voice-search', { text: ' two eggs ' }, 'two eggs'],
  ['silence', 'voice-describe', { text: '' }, '—'],
])('there is no total for %s', (_, kind, output, title) => {
  const side = answered({ kind, output });
  expect([side.title, side.kcal]).toEqual([title, undefined]);
});

test('a kind without a name of its own is "Other"', () => {
  // `constructor` exists on every plain object, so it shows that inherited properties are not
  // taken for names.
  expect(['photo', 'batch', 'constructor'].map((kind) => kindName(EN, kind))).toEqual(['Meal photo', 'Other', 'Other']);
});
