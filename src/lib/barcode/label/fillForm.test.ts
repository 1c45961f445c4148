/*
 * Checks that a stored food fills the form with rounded text, and that a shelf product's name can
 * tell its unit.
 */
import { expect, test } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { foodFromOffPack } from '../lookup/packFood';
import { aPack } from '../testing/packs';
import { formOfFood, formOfShelfFood } from './fillForm';

test("a food's form holds its label as the pack would print it", () => {
  // 16 mg of sodium times 2.5 is 40 mg of salt, hence 0.04 g.
  expect(formOfFood(foodFromOffPack(aPack({ sodiumMg: 16, fat100g: 0.699999988, liquid: true })))).toMatchObject({
    name: 'Πρόβειο γιαούρτι',
    nameEn: 'Sheep yogurt',
    brand: 'PINDOS',
    quantity: '200',
    unit: 'ml',
    fat: '0.7',
    satFat: '',
    salt: '0.04',
  });
  expect(formOfFood(foodFromOffPack(aPack({ packGrams: null }))).quantity).toBe('');
});

// In "lbs" and "light" more letters follow the l, so it is not taken for litres.
test.each([
  ['Γάλα 1,5 ΛΊΤΡΑ', 'ml'],
  ['Χυμός 500ml', 'ml'],
  ['Rice 5 lbs', 'g'],
  ['Γιαούρτι 2 light', 'g'],
])('the table of "%s" is per 100 %s', (nameEl, unit) => {
  expect(formOfShelfFood(aFood({ nameEl }))).toMatchObject({ name: '', quantity: '', unit });
});
