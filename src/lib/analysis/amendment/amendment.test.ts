/*
 * Checks how a user's note corrects a meal that was already analysed. The note is tidied and sent
 * with the visible items, and the answer comes back as dropped names and new foods, which
 * `applyAmendment` works into the plate. Name matching decides what is dropped, and the portion of
 * a shared table decides how grams are converted on the way out and back.
 */
import { expect, test } from 'vitest';
import { gramsUserOf } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { applyAmendment } from './applyAmendment';
import { isCorrectionHint, isUsableHint, normalizeHint } from './hint';
import { namesEqual, namesRefer } from './names';
import { amendRequestBody } from './request';

/**
 * The name doubles as food id, so items with the same name are the same food and merge when added.
 */
function item(name: string, fields: Partial<MealItem> = {}): MealItem {
  return anItem({ label: name, labelEn: name, foodId: name, ...fields });
}

test('a hint is one line of at most 500 characters, and needs two to be of use', () => {
  expect([normalizeHint('  no\n\n bread '), normalizeHint(null)]).toEqual(['no bread', '']);
  expect(normalizeHint('x'.repeat(600))).toHaveLength(500);
  expect([' ', 'a ', 'ab'].map(isCorrectionHint)).toEqual([false, true, true]);
  expect([' ', 'a ', 'ab'].map(isUsableHint)).toEqual([false, false, true]);
});

test('the request describes the meal as the user sees it', () => {
  const items = [item('Rice', { userGramsOverride: 80.5 }), item('Oil', { visible: false })];
  expect(amendRequestBody(aMeal({ dishNameEl: '', dishNameEn: 'Pilaf', items }), ' no  rice', 'v1')).toEqual({
    amend: { dishName: 'Pilaf', items: [{ name: 'Rice', grams: 81 }], note: 'no rice' },
    promptVersion: 'v1',
  });
});

// Equality ignores case, accents and hyphens. Referring also accepts a whole word of the name or
// its plural, but not a mere shared beginning.
test.each([
  ['Χωριάτικη σαλάτα', 'χωριατικη-σαλατα', true, true],
  ['Μουσακάς', 'μουσακασ', true, true],
  ['village bread', 'bread', false, true],
  ['tomatoes', 'tomato', false, true],
  ['bread', 'breadsticks', false, false],
  ['ox', 'oxen', false, false],
  ['white bread', 'village bread', false, false],
  ['…', 'bread', false, false],
])('"%s" and "%s": equal %s, referring %s', (a, b, equal, refer) => {
  expect([namesEqual(a, b), namesRefer(a, b)]).toEqual([equal, refer]);
});

// No item is called exactly "egg" or "garlic", so in the second row they fall back on referring
// and take "Eggs" and "Garlic bread". The first gap is then at 0 and Rusk leads. In the third row
// the repeated Rusk and the Eggs already there merge instead of adding lines.
test.each([
  { dropped: ['bread'], added: ['Rusk', 'Coffee'], result: ['Garlic bread', 'Rusk', 'Coffee', 'Eggs'] },
  { dropped: ['egg', 'garlic'], added: ['Rusk'], result: ['Rusk', 'Bread'] },
  { dropped: ['bread'], added: ['Rusk', 'Eggs', 'Rusk', 'Tea'], result: ['Garlic bread', 'Rusk', 'Tea', 'Eggs'] },
  { dropped: ['wine'], added: ['Coffee'], result: ['Garlic bread', 'Bread', 'Eggs', 'Coffee'] },
])('dropping $dropped and adding $added leaves $result', ({ dropped, added, result }) => {
  const before = ['Garlic bread', 'Bread', 'Eggs'].map((name) => item(name));
  const { items: after } = applyAmendment(
    aMeal({ items: before }),
    added.map((name) => item(name)),
    dropped,
  );
  // `entries()` pairs each name with its index, so the sort order must also run from 0 without
  // gaps.
  expect(after.map(({ sortOrder, label }) => [sortOrder, label])).toEqual([...result.entries()]);
});

test('a food on the plate grows, while a hidden item is neither grown nor dropped', () => {
  const before = [item('Rice', { userGramsOverride: 120 }), item('Oil', { visible: false })];
  const added = [item('Rice', { estimatedGramsFull: 80 }), item('Oil')];
  // Rice grows from the user's 120 g, not from its estimate: 120 + 80 = 200. The hidden oil is
  // neither matched by "oil" nor merged with, so the new oil gets its own line.
  expect(applyAmendment(aMeal({ items: before }), added, ['oil']).items).toMatchObject([
    { label: 'Rice', estimatedGramsFull: 200, userGramsOverride: 200 },
    { label: 'Oil', visible: false, estimatedGramsFull: 100 },
    { label: 'Oil', visible: true },
  ]);
});

test('on a shared table, the note and its answer speak of what was eaten', () => {
  const items = [item('Fava', { estimatedGramsFull: 200, foodId: null }), item('Wine', { estimatedGramsFull: 400 })];
  const table = aMeal({ userPortion: 0.25, items });
  expect(amendRequestBody(table, 'more', 'v1').amend.items.map(({ grams }) => grams)).toEqual([50, 100]);

  const added = [item('Beer', { estimatedGramsFull: 500, foodId: null }), item('Wine', { estimatedGramsFull: 150 })];
  const after = applyAmendment(table, added, []);
  // New grams were all eaten, so the table's quarter does not shrink them: wine is 400 × 0.25 +
  // 150 = 250 and beer stays 500.
  expect(after.items.map((each) => gramsUserOf(each, after.userPortion))).toEqual([50, 250, 500]);
  // An item that the answer does not touch keeps its full weight and goes on following the table's
  // portion.
  expect(after.items[0]).toMatchObject({ estimatedGramsFull: 200, itemPortion: null });
});
