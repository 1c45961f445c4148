import { expect, test } from 'vitest';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food } from '../food';
import { emptyMicros, fitMicrosToMacros, hasAnyMicros } from '../micros';
import { CAFE_BAKERY_FOODS } from './cafe';
import { CREPE_SHOP_FOODS } from './crepes';
import { CIQUAL_EXTRACT } from './extracts/ciqual';
import { OFF_EXTRACT } from './extracts/off';
import { USDA_EXTRACT } from './extracts/usda';
import { GREEK_CATALOG } from './greek/greekCatalog';
import { requireFood } from './seed';
import { STAPLE_FOODS } from './staples';

const RAW_FOODS = [...GREEK_CATALOG, ...STAPLE_FOODS, ...CAFE_BAKERY_FOODS, ...CREPE_SHOP_FOODS, ...OFF_EXTRACT, ...CIQUAL_EXTRACT, ...USDA_EXTRACT];

function externalIds(foods: readonly Food[]): string[] {
  return foods.map((food) => food.externalId);
}

function energyFitsMacros({ kcal100g, protein100g, carb100g, fat100g, micros }: Food): boolean {
  const computed = 4 * protein100g + 4 * carb100g + 9 * fat100g;
  // Some sources count fibre as carbohydrate, though it gives little energy.
  const withoutFibre = computed - 4 * (micros.fiberG ?? 0);
  const slack = Math.max(5, 0.1 * kcal100g);
  return kcal100g >= withoutFibre - slack && kcal100g <= computed + slack;
}

test('energy agrees with the macronutrients, except where it comes from alcohol', () => {
  expect(externalIds(RAW_FOODS.filter((food) => !energyFitsMacros(food)))).toEqual(['house-wine']);
});

test('no sugars, fibre or saturated fat exceed the macronutrient they are part of', () => {
  for (const { externalId, micros, carb100g, fat100g } of RAW_FOODS) {
    expect(fitMicrosToMacros(micros, { carbG: carb100g, fatG: fat100g }), externalId).toEqual(micros);
  }
});

test('no two foods share an id or an external id', () => {
  expect(new Set(RAW_FOODS.map((food) => food.id)).size).toBe(RAW_FOODS.length);
  expect(new Set(externalIds(RAW_FOODS)).size).toBe(RAW_FOODS.length);
});

test('the dishes and cafe foods find their micronutrients by slug', () => {
  const without = [...GREEK_CATALOG, ...CAFE_BAKERY_FOODS].filter((food) => !hasAnyMicros(food.micros));
  expect(externalIds(without)).toEqual(['kolokithakia-gemista-kima', 'gemista-kima', 'cafe-frappe-plain']);
});

test('a staple is its whole food under a prefixed id, without the picture kind', () => {
  const apple = requireFood(STAPLE_FOODS, 'staple:apple-raw');
  expect(apple).toMatchObject({ id: idFromSlug('staple-apple-raw'), aliases: ['apple', 'μήλο', 'μηλο'], protein100g: 0.3, carb100g: 13.8, fat100g: 0.2 });
  expect(apple.micros).toEqual({ ...emptyMicros(), fiberG: 2.4 });
  expect(apple.kind).toBeUndefined();
});

test('an extract takes its id from its slug and its external id from its code, and lists only its own aliases', () => {
  expect(requireFood(OFF_EXTRACT, 'off:5201399800114')).toMatchObject({
    id: idFromSlug('off-dodoni-feta'),
    source: 'off',
    aliases: ['dodoni feta', 'δωδώνη'],
    cuisineTags: ['greek', 'branded', 'dairy'],
    micros: { sodiumMg: 1080 },
  });
});
