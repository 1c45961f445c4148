/*
 * Checks that the crepe menu, the filling lookup and the shell agree with one another, and that
 * serving sizes and names are settled as a crepe needs them.
 */
import { expect, test } from 'vitest';
import { aFood } from '../testing/foods';
import { crepeFillingBySlug, fillingGramsOnCrepe, isCrepeFillingName } from './crepeFillings';
import { CREPE_SAVORY_SLUGS, CREPE_SHELL, CREPE_SHOP_FOODS, CREPE_SWEET_SLUGS, isCrepeShellFood } from './crepes';
import { foodBySlug } from './greek/greekCatalog';

test('every slug on the menu has a filling, and the shell is not one', () => {
  // Comparing the slugs left over with an empty list makes a failure name those that lack a
  // filling.
  expect([...CREPE_SWEET_SLUGS, ...CREPE_SAVORY_SLUGS].filter((slug) => !crepeFillingBySlug(slug))).toEqual([]);
  expect(crepeFillingBySlug(CREPE_SHELL.externalId)).toBeUndefined();
});

test('honey and feta are the catalog’s own, the feta in a smaller serving', () => {
  expect(crepeFillingBySlug('honey')).toBe(foodBySlug('honey'));
  expect(crepeFillingBySlug('feta')).toEqual({ ...foodBySlug('feta'), typicalPlatedGrams: 30 });
  // The smaller serving must sit on a copy; changed in place, it would shrink feta throughout the
  // catalog.
  expect(foodBySlug('feta').typicalPlatedGrams).toBe(70);
});

test.each([
  ['feta', 70, 30],
  ['crepe-egg', 50, 50],
  ['other', 0, 20],
  ['other', null, 20],
])('%s with a serving of %s g goes on a crepe as %d g', (externalId, typicalPlatedGrams, grams) => {
  // Feta ignores its own serving, the egg keeps its 50 g, and a serving of 0 or null falls back to
  // 20 g.
  expect(fillingGramsOnCrepe(aFood({ externalId, typicalPlatedGrams }))).toBe(grams);
});

test.each([
  ['Chocolate', true],
  ['crepe chocolate', true],
  ['ΜΕΛΙ', true],
  ['Feta', true],
  ['chocolate crepe', false],
  ['Κρέπα', false],
  ['', false],
])('"%s" is a filling’s name: %s', (name, expected) => {
  // The whole text has to match an alias: "crepe chocolate" is listed as one, "chocolate crepe"
  // isn't.
  expect(isCrepeFillingName(name)).toBe(expected);
});

test('only the shop’s own crepe is the shell', () => {
  // Shares the shell's English name but not its id, so a comparison by name would wrongly accept
  // it.
  const packed = aFood({ externalId: 'sm:crepe', nameEn: CREPE_SHELL.nameEn });
  expect([...CREPE_SHOP_FOODS, packed].filter(isCrepeShellFood)).toEqual([CREPE_SHELL]);
});
