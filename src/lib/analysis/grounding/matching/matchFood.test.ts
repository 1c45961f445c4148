/*
 * Runs matchFood against the real catalog for names that should and should not lead to a food,
 * then against single made-up foods for the rules on values, barcodes and the user's own entries.
 * The misses matter as much as the hits, since a wrong match would put a wrong food's values on
 * the meal.
 */
import { expect, test } from 'vitest';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { aFood } from '@/lib/catalog/testing/foods';
import type { VisionItem } from '../../reply';
import { aVisionItem, modelValues } from '../../testing/answers';
import { matchFood } from './matchFood';

/**
 * Built once and shared, as the match index is kept per array: a new array for each test would be
 * indexed again.
 */
const catalog = runNow(catalogFoodsSlices());

// Unbranded names are indexed without their gloss, so "Fasolada" finds "Fasolada (bean soup)". A
// product may also be found without its maker, as "Vitaline" is for DELTA's range.
test.each<[string, Partial<VisionItem>, string]>([
  ['Bananas', {}, 'Banana, raw'],
  ['Fasolada', {}, 'Fasolada (bean soup)'],
  ['Cheese pie', { nameEl: 'Τυρόπιτες' }, 'Tyropita'],
  ['Souvlaki of pork', { nameEl: 'Χοιρινό σουβλάκι' }, 'Pork souvlaki'],
  ['Greek salad', { nameEl: 'Χωριάτικη σαλάτα', catalogQueries: ['horiatiki'] }, 'Horiatiki (village salad)'],
  ['Total 2% strained yogurt 200g', { brand: 'Fage' }, 'FAGE Total 2%'],
  ['Light milk 1.5%', { brand: 'Olympos' }, 'Olympos light milk 1.5%'],
  ['Milk 1.5%', { brand: 'Delta' }, 'DELTA light milk 1.5%'],
  ['Feta', { brand: 'Dodoni' }, 'Dodoni feta PDO'],
  ['Go Protein yogurt dessert, strawberry', { brand: 'Vitaline' }, 'DELTA Vitaline Go Protein strawberry'],
])('%s with %j is the catalog’s %s', (name, fields, found) => {
  expect(matchFood(aVisionItem(name, fields), catalog)?.nameEn).toBe(found);
});

// A search query can lead to a food, but the item's own names and brand must still be covered by
// it. A stated flavour, meat or percentage that the food lacks therefore rules it out.
test.each<[string, Partial<VisionItem>]>([
  ['Cheeseburger with bacon', { catalogQueries: ['burger', 'bougatsa with cheese'] }],
  ['Pear juice', { catalogQueries: ['pear'] }],
  ['Banana bread', { catalogQueries: ['bread'] }],
  ['Milk 1.5%', { nameEl: 'Γάλα' }],
  ['Lamb souvlaki', { nameEl: 'Σουβλάκι χοιρινό' }],
  ['Black coffee', {}],
  ['Frappé', { nameEl: 'Φραπέ', ...modelValues(2, 0.1, 0.4, 0) }],
  ['Frappé', { nameEl: 'Φραπέ', ...modelValues(0, 0, 0, 0) }],
  ['High protein light milk 1.5%', { brand: 'Olympos' }],
  ['Light milk 1.5%', {}],
  ['Feta', { brand: 'Nobody' }],
])('%s with %j is none of the foods that are called nearly so', (name, fields) => {
  expect(matchFood(aVisionItem(name, fields), catalog)).toBeNull();
});

// All zeros count as no values and rule nothing out. Against 120 kcal, 100 still agrees, while 99
// and 151 do not. The last row has the right energy but the wrong macros: 30 g of carbohydrate
// also makes 120 kcal.
test.each<[Partial<VisionItem>, boolean]>([
  [{}, true],
  [modelValues(0, 0, 0, 0), true],
  [{ modelKcal100g: 100 }, true],
  [{ modelKcal100g: 99 }, false],
  [{ modelKcal100g: 151 }, false],
  [modelValues(120, 0, 30, 0), false],
])('a stew of 120 kcal stands in for one with %j: %s', (values, matches) => {
  expect(matchFood(aVisionItem('Stew', values), [aFood({ nameEn: 'Stew' })]) !== null).toBe(matches);
});

// The barcode lookup returns before names or values are compared, so a different name, brand and
// 400 kcal do not matter.
test("a barcode holds against the model's names and values", () => {
  const food = aFood({ source: 'off', externalId: 'off:5201054016305', nameEn: 'Total', nameEl: 'Τοτάλ' });
  const item = aVisionItem('Cheese', { barcode: '5201054016305', brand: 'Delta', ...modelValues(400, 25, 0, 33) });
  expect(matchFood(item, [food])).toBe(food);
});

// These foods are left out of the index, so even the identical name finds nothing.
test("the user's own foods are never matched", () => {
  expect(matchFood(aVisionItem('Pie'), [aFood({ nameEn: 'Pie', source: 'user' })])).toBeNull();
});
