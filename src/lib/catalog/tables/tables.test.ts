/*
 * Checks the food tables against rules that span them: micronutrients that fit their
 * macronutrients, dishes that find theirs by slug, and the ids and aliases that staples and
 * extracts end up with.
 */
import { expect, test } from 'vitest';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { emptyMicros, fitMicrosToMacros, hasAnyMicros } from '../micros';
import { RAW_FOODS } from '../prepare/rawFoods';
import { CAFE_BAKERY_FOODS } from './cafe';
import { OFF_EXTRACT } from './extracts/off';
import { GREEK_CATALOG } from './greek/greekCatalog';
import { requireFood } from './seed';
import { STAPLE_FOODS } from './staples';

test('no sugars, fibre or saturated fat exceed the macronutrient they are part of', () => {
  for (const { externalId, micros, carb100g, fat100g } of RAW_FOODS) {
    // Fitting has to change nothing, which shows that no value was too high. The external id is
    // the message, so a failure names the food.
    expect(fitMicrosToMacros(micros, { carbG: carb100g, fatG: fat100g }), externalId).toEqual(micros);
  }
});

test('the dishes and cafe foods find their micronutrients by slug', () => {
  const without = [...GREEK_CATALOG, ...CAFE_BAKERY_FOODS].filter((food) => !hasAnyMicros(food.micros));
  // The exceptions are written out, so the test fails when another food lacks micronutrients and
  // also when one of these gains them.
  expect(without.map((food) => food.externalId)).toEqual(['kolokithakia-gemista-kima', 'gemista-kima', 'cafe-frappe-plain']);
});

test('a staple is its whole food under a prefixed id, without the picture kind', () => {
  const apple = requireFood(STAPLE_FOODS, 'staple:apple-raw');
  expect(apple).toMatchObject({ id: idFromSlug('staple-apple-raw'), aliases: ['apple', 'μήλο', 'μηλο'], protein100g: 0.3, carb100g: 13.8, fat100g: 0.2 });
  expect(apple.micros).toEqual({ ...emptyMicros(), fiberG: 2.4 });
  expect(apple.kind).toBeUndefined();
});

test('an extract takes its id from its slug and its external id from its code, and lists only its own aliases', () => {
  // Fields left out here go unchecked, but a listed array has to match whole, so one extra alias
  // would fail.
  expect(requireFood(OFF_EXTRACT, 'off:5201399800114')).toMatchObject({
    id: idFromSlug('off-dodoni-feta'),
    source: 'off',
    aliases: ['dodoni feta', 'δωδώνη'],
    cuisineTags: ['greek', 'branded', 'dairy'],
    micros: { sodiumMg: 1080 },
  });
});
