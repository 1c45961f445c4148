/*
 * Checks how a first serving is chosen and how it is logged against the pack it comes from. Sizes
 * read from a product name feed the serving, since a branded food whose name states a size, or
 * whose typical grams may describe the pack, goes through `firstServingGrams` instead of using
 * those grams directly. The later tests cover the share of a pack and the condition under which an
 * item counts as only a part of one.
 */
import { expect, test } from 'vitest';
import type { Food } from '@/lib/catalog/food';
import { aFood } from '@/lib/catalog/testing/foods';
import { foodServingGrams, packWithShare, servingOfBiggerPack, wholePackGrams } from './serving';
import { packGramsFromName, unitGramsFromName } from './sizeInName';

// The two chips rows with 200 g differ in source alone: from "off" the figure may be a whole pack
// and becomes 30, otherwise it is served as it stands.
test.each<[Partial<Food>, number]>([
  [{ kind: 'yogurt', nameEn: 'Yogurt 4x150g' }, 150],
  [{ kind: 'yogurt', nameEn: 'Yogurt', nameEl: 'Γιαούρτι 250g' }, 250],
  [{ kind: 'yogurt', nameEn: 'Yogurt 1kg', typicalPlatedGrams: 200 }, 200],
  [{ kind: 'yogurt', nameEn: 'Yogurt 1kg', typicalPlatedGrams: 1000 }, 170],
  [{ kind: 'yogurt', nameEn: 'Yogurt 1kg', typicalPlatedGrams: null }, 170],
  [{ kind: 'chips', typicalPlatedGrams: 200, source: 'off' }, 30],
  [{ kind: 'chips', typicalPlatedGrams: 45, source: 'off' }, 45],
  [{ kind: 'butter', nameEn: 'Butter 125g', typicalPlatedGrams: 10 }, 10],
  [{ kind: 'honey', externalId: 'pk:a1', typicalPlatedGrams: 450 }, 15],
  [{ kind: 'chocolate', typicalPlatedGrams: 100, kcal100g: 540, source: 'off' }, 25],
  [{ kind: 'honey', typicalPlatedGrams: 100, kcal100g: 320, source: 'off' }, 15],
  [{ kind: 'wine', typicalPlatedGrams: 700, kcal100g: 225, source: 'off' }, 50],
  [{ kind: 'pack', typicalPlatedGrams: 225, kcal100g: 440, source: 'off' }, 30],
  [{ kind: 'pack', typicalPlatedGrams: 330, kcal100g: 50, source: 'off', cuisineTags: ['liquid'] }, 330],
  [{ kind: 'milk', nameEn: 'Light evaporated milk 170g', kcal100g: 96 }, 30],
  [{ kind: 'pantry', nameEl: 'Γάλα ζαχαρούχο 397g', kcal100g: 330 }, 30],
  [{ kind: 'frozen', typicalPlatedGrams: 380, kcal100g: 225, source: 'off' }, 380],
  [{ kind: 'chips', typicalPlatedGrams: 200 }, 200],
  [{ kind: 'meat', nameEn: 'Steak 120g', typicalPlatedGrams: 0, dataType: 'dish' }, 100],
])('a food with %j serves %i g', (fields, grams) => {
  // The spread comes last, so the steak's "dish" replaces "branded" and its "120g" is not read.
  // Its typical 0 counts as no figure.
  expect(foodServingGrams(aFood({ dataType: 'branded', ...fields }))).toBe(grams);
});

// Ice cream has 300 as its unit because the airy size is asked first, while the pack takes 500 ml
// as 500 g. Potatoes at 7000 g exceed the 5000 limit, and "12 large eggs" has no unit of measure.
test.each([
  ['Cola 6 x 330 ml', 330, 1980],
  ['Rice 2,5 kg', 2500, 2500],
  ['Water 6×1.5LT', 1500, 9000],
  ['Ice cream 500ml', 300, 500],
  ['Potatoes 7 kg', null, null],
  ['12 large eggs', null, null],
])('"%s" has units of %s g in a pack of %s g', (name, unit, pack) => {
  expect([unitGramsFromName(null, name), packGramsFromName(null, name)]).toEqual([unit, pack]);
});

// 100 of 2000 is exactly the smallest share, 0.05, and still counts. 30 of 2000 is 0.015, so plain
// grams are logged.
test.each([
  [100, 500, { grams: 500, portion: 0.2 }],
  [100, 2000, { grams: 2000, portion: 0.05 }],
  [30, 2000, { grams: 30, portion: 1 }],
  [200, 150, { grams: 200, portion: 1 }],
  [200, null, { grams: 200, portion: 1 }],
])('%i g of a pack of %s g is logged as %j', (serving, pack, logged) => {
  expect(packWithShare(serving, pack)).toEqual(logged);
});

test('only a shelf product or a pack-sized food has a pack that an item can be a part of', () => {
  const onShelf = aFood({ externalId: 'pk:a1', packGrams: 500 });
  const scanned = aFood({ cuisineTags: ['pack-sized'], typicalPlatedGrams: 400 });

  expect([onShelf, scanned, aFood()].map(wholePackGrams)).toEqual([500, 400, null]);
  // At 499.5 the pack is only 0.5 g heavier, which is not more than the tolerance, so the item
  // counts as the whole pack.
  expect([0, 250, 499.5].map((grams) => servingOfBiggerPack(onShelf, grams))).toEqual([null, 100, null]);
  expect(servingOfBiggerPack(aFood(), 50)).toBeNull();
});
