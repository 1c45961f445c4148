import { expect, test } from 'vitest';
import { anOffProduct } from '../testing/scripted/scriptedFoodDatabase';
import { packOfProduct } from './offProduct';

test.each([
  ['energy in kJ only', { 'energy-kj_100g': 1046 }, { kcal100g: 250 }],
  ['energy without a unit, which is kJ', { energy_100g: '418,4' }, { kcal100g: 100 }],
  ['kJ typed as kcal', { 'energy-kcal_100g': 2092, 'energy-kj_100g': 2092 }, { kcal100g: 500 }],
  ['few kJ typed as kcal', { 'energy-kcal_100g': 188.3, energy_100g: 188.3, carbohydrates_100g: 11 }, { kcal100g: 45 }],
  ['wine', { 'energy-kcal_100g': 83, energy_100g: 350, carbohydrates_100g: 2.6 }, { kcal100g: 83 }],
  ['0 kcal beside the real kJ', { 'energy-kcal_100g': 0, energy_100g: 1046 }, { kcal100g: 250 }],
  ['water', { 'energy-kcal_100g': 0 }, { kcal100g: 0 }],
  ['oil, rounded up', { 'energy-kcal_100g': 902, fat_100g: 100 }, { kcal100g: 900 }],
  ['numbers as text', { 'energy-kcal_100g': '95', fat_100g: '6,3', sugars_100g: '' }, { fat100g: 6.3, sugarsG: null }],
  ['missing nutrients', { 'energy-kcal_100g': 95 }, { protein100g: 0, fiberG: null, satFatG: null, sodiumMg: null }],
  [
    'impossible nutrients',
    { 'energy-kcal_100g': 95, sugars_100g: 450, fiber_100g: -1 },
    { sugarsG: null, fiberG: null },
  ],
  ['salt before sodium', { 'energy-kcal_100g': 95, salt_100g: 1.2, sodium_100g: 1.2 }, { sodiumMg: 480 }],
  ['sodium alone, in grams', { 'energy-kcal_100g': 95, sodium_100g: 0.048 }, { sodiumMg: 48 }],
])('%s', (_, nutriments, pack) => {
  expect(packOfProduct(anOffProduct({ nutriments }))).toMatchObject(pack);
});

test.each([
  { nutriments: undefined },
  { nutriments: { fat_100g: 20 } },
  { nutriments: { 'energy-kcal_100g': '' } },
  { nutriments: { 'energy-kcal_100g': 0, fat_100g: 20 } },
  { nutriments: { 'energy-kcal_100g': 5000 } },
  { product_name: '', brands: null },
])('a product with %j is unknown', (fields) => {
  expect(packOfProduct(anOffProduct(fields))).toBeNull();
});

test.each([
  [{ quantity: '6 x 330 ml' }, 1980, true],
  [{ quantity: '125 g x 4' }, 500, false],
  [{ quantity: '1,5 L' }, 1500, true],
  [{ quantity: '1.000 g' }, 1000, false],
  [{ quantity: '6 x 1,500ml' }, 9000, true],
  [{ quantity: '1.250 kg' }, 1250, false],
  [{ quantity: '33cl' }, 330, true],
  [{ quantity: '400γρ.' }, 400, false],
  [{ quantity: '12 fl oz', product_quantity: '354.9', product_quantity_unit: 'ml' }, 355, true],
  [{ quantity: '6 pieces', product_quantity: 0 }, null, false],
])('the size of %j is %s', (fields, packGrams, liquid) => {
  expect(packOfProduct(anOffProduct(fields))).toMatchObject({ packGrams, liquid });
});

test.each([
  [
    { product_name: 'Γιαούρτι', product_name_en: 'Yogurt' },
    { nameEn: 'Yogurt', nameEl: 'Γιαούρτι', kind: 'yogurt' },
  ],
  [
    { product_name: 'Кисело мляко', brands: 'Vereya, Danone' },
    { nameEn: 'Vereya', brand: 'Vereya', kind: 'pack' },
  ],
  [
    { product_name: 'Zigo', categories_tags: ['en:snacks', 'en:biscuits'] },
    { nameEl: null, kind: 'biscuits' },
  ],
  [
    { code: '036000291452', nova_group: '4' },
    { barcode: '0036000291452', nova: 4 },
  ],
  [{ code: '123' }, { barcode: null }],
])('%j is known by a readable name and a kind', (fields, pack) => {
  expect(packOfProduct(anOffProduct(fields))).toMatchObject(pack);
});
