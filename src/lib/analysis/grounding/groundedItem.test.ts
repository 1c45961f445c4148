/*
 * Pins how one read item turns into a grounded one, and how raw energy figures are repaired. A
 * single catalog yogurt serves the matched cases, and a null food the unmatched ones, so the
 * expected numbers show which side a value came from. They also rest on the defaults of aFood: 120
 * kcal, 8 g of protein and 10 g of carbohydrate per 100 g.
 */
import { expect, test } from 'vitest';
import { compactMicros } from '@/lib/catalog/micros';
import { aFood } from '@/lib/catalog/testing/foods';
import type { VisionItem } from '../reply';
import { aVisionItem, modelValues } from '../testing/answers';
import { repairEnergy } from './energy';
import { groundedItem } from './groundedItem';

/**
 * The 200 g serving differs from the general 100 g, and the 4 g of sugars from those the tests
 * state, so that a mix-up shows.
 */
const yogurt = aFood({
  nameEn: 'Fage yogurt',
  nameEl: 'Γιαούρτι',
  kind: 'yogurt',
  dataType: 'branded',
  typicalPlatedGrams: 200,
  micros: compactMicros({ sugarsG: 4, calciumMg: 110 }),
});

const ground = (fields: Partial<VisionItem>) => groundedItem(aVisionItem('fage yogurt', fields), yogurt);
const unmatched = (name: string, fields: Partial<VisionItem> = {}) => groundedItem(aVisionItem(name, fields), null);

// Without a usable kcal the macros decide: 10 g protein, 20 g carbohydrate and 5 g fat give 40 +
// 80 + 45 = 165. With 50 g carbohydrate and 100 g fat the sum is 1100, which is held to 900 but
// still counts as "from-macros", because "capped" is kept for a stated kcal.
test.each([
  [
    { kcal: 950, proteinG: 120, carbG: Number.NaN, fatG: -1 },
    { kcal: 900, proteinG: 100, carbG: 0, fatG: 0, repair: 'capped' },
  ],
  [{ kcal: 900 }, { kcal: 900, repair: 'none' }],
  [
    { kcal: 0, proteinG: 10, carbG: 20, fatG: 5 },
    { kcal: 165, repair: 'from-macros' },
  ],
  [
    { carbG: 50, fatG: 100 },
    { kcal: 900, repair: 'from-macros' },
  ],
  [{ kcal: -5 }, { kcal: 0, repair: 'unresolved' }],
])('the energy %j is repaired to %j', (given, repaired) => {
  expect(repairEnergy(given)).toMatchObject(repaired);
});

// An amount of 0 counts as no amount, so the yogurt takes its own 200 g. Pho has no food to ask
// and ends at 100 g.
test('without an amount a food weighs its usual serving, or else 100 g', () => {
  expect([ground({ estimatedGrams: 0 }), unmatched('Pho')]).toMatchObject([
    { estimatedGrams: 200 },
    { estimatedGrams: 100 },
  ]);
});

// It takes both a brand and the full macros to overrule the catalog. Even then the catalog fills
// what the label leaves out, here the calcium. With only kcal and sugars given, the catalog's 120
// kcal and 4 g of sugars stand.
test("a label's values come before the catalog's, but an estimate of them does not", () => {
  const seen = { ...modelValues(130, 9, 11, 5), modelSugars100g: 9 };
  const fromCatalog = { nameEl: 'Γιαούρτι', foodId: yogurt.id, kind: 'yogurt', source: 'greek_catalog' };

  expect(ground({ ...seen, brand: 'Fage' })).toMatchObject({
    ...fromCatalog,
    kcalPer100g: 130,
    proteinGPer100g: 9,
    micros: { sugarsG: 9, calciumMg: 110 },
  });
  expect(ground(seen)).toMatchObject({ ...fromCatalog, kcalPer100g: 120, proteinGPer100g: 8 });
  expect(ground({ brand: 'Fage', modelKcal100g: 130, modelSugars100g: 9 })).toMatchObject({
    kcalPer100g: 120,
    micros: { sugarsG: 4 },
  });
});

// The catalog's carbohydrate is 10 g and the margin 1 g. Sugars of 15 g add 5 g at 4 kcal, so 120
// becomes 140, while 11 g is not above the margin and changes nothing.
test("sugars well above the catalog's carbohydrate lift it, and the energy with it", () => {
  expect(ground({ modelSugars100g: 15 })).toMatchObject({ carbGPer100g: 15, kcalPer100g: 140 });
  expect(ground({ modelSugars100g: 11 })).toMatchObject({ carbGPer100g: 10, kcalPer100g: 120 });
});

// Sugars of 30 g cannot fit in 12 g of carbohydrate, nor 4 g of saturated fat in 3 g of fat, so
// both are dropped and only the fibre stays.
test("an unmatched food keeps those of the model's values that fit together", () => {
  const parts = { modelSugars100g: 30, modelSatFat100g: 4, modelFiber100g: 2 };
  expect(unmatched('Pho', { kind: 'soup', ...modelValues(90, 4, 12, 3), ...parts })).toMatchObject({
    nameEn: 'Pho',
    kind: 'soup',
    foodId: null,
    source: 'model_direct',
    carbGPer100g: 12,
    micros: compactMicros({ fiberG: 2 }),
    confidence: 0.3,
    needsReview: false,
  });
});

// Zero kcal alone does not ask for a review: water and a gram of stevia may have none, but a pizza
// may not. The last row has no values at all and gets its 52 kcal from the wholefood table, by its
// Greek name.
test.each<[string, Partial<VisionItem>, number, boolean]>([
  ['Pho', {}, 0, true],
  ['Pizza', modelValues(0, 0, 0, 0), 0, true],
  ['Water', modelValues(0, 0, 0, 0), 0, false],
  ['Stevia', { estimatedGrams: 1, ...modelValues(0, 0, 0, 0) }, 0, false],
  ['Fruit', { nameEl: 'μηλο' }, 52, false],
])('%s with %j has %i kcal, and needs review: %s', (name, fields, kcalPer100g, needsReview) => {
  expect(unmatched(name, fields)).toMatchObject({ kcalPer100g, needsReview });
});
