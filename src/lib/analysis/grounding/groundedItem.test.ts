import { expect, test } from 'vitest';
import { compactMicros } from '@/lib/catalog/micros';
import { aFood } from '@/lib/catalog/testing/foods';
import { aRequest, modelValues } from '../testing/answers';
import { groundedItem } from './groundedItem';
import { repairEnergy } from './guards';
import type { GroundingRequest } from './request';

const yogurt = aFood({
  nameEn: 'Fage yogurt',
  nameEl: 'Γιαούρτι',
  kind: 'yogurt',
  dataType: 'branded',
  typicalPlatedGrams: 200,
  micros: compactMicros({ sugarsG: 4, calciumMg: 110 }),
});

const ground = (fields: Partial<GroundingRequest>) => groundedItem(aRequest('fage yogurt', fields), [yogurt]);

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

test.each<[Partial<GroundingRequest>, number]>([
  [{ estimatedGrams: 180 }, 180],
  [{ estimatedGrams: 180, brand: 'Fage' }, 200],
  [{ estimatedGrams: 320, servingContext: 'packaged' }, 200],
  [{ estimatedGrams: 400, servingContext: 'packaged' }, 400],
  [{ estimatedGrams: 0 }, 200],
  [{ nameEn: 'Unknown' }, 100],
  [{ estimatedGrams: 0.4 }, 1],
  [{ estimatedGrams: 5000 }, 900],
  [{ estimatedGrams: 5000, servingContext: 'meze_table' }, 2000],
])('%j weighs %i g', (fields, grams) => {
  expect(ground(fields).estimatedGrams).toBe(grams);
});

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

test("sugars well above the catalog's carbohydrate lift it, and the energy with it", () => {
  expect(ground({ modelSugars100g: 15 })).toMatchObject({ carbGPer100g: 15, kcalPer100g: 140 });
  expect(ground({ modelSugars100g: 11 })).toMatchObject({ carbGPer100g: 10, kcalPer100g: 120 });
});

test("an unmatched food keeps those of the model's values that fit together", () => {
  const parts = { modelSugars100g: 30, modelSatFat100g: 4, modelFiber100g: 2 };
  expect(ground({ nameEn: 'Pho', kind: 'soup', ...modelValues(90, 4, 12, 3), ...parts })).toMatchObject({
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

test('a food without any values needs review, unless it is a whole food', () => {
  expect(ground({ nameEn: 'Pho' })).toMatchObject({ kcalPer100g: 0, needsReview: true });
  expect(ground({ nameEn: 'Fruit', nameEl: 'μηλο' })).toMatchObject({ kcalPer100g: 52, needsReview: false });
});
