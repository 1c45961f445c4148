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

/** As the database holds it: with kilojoules derived from whatever was typed as kcal. */
function packWith(product_name: string, quantity: string, [kcal, ...macros]: number[], tags = '') {
  const [proteins_100g, carbohydrates_100g, fat_100g] = macros;
  const energy = { 'energy-kcal_100g': kcal, energy_100g: kcal && kcal * 4.184 };
  const nutriments = { ...energy, proteins_100g, carbohydrates_100g, fat_100g };
  const categories_tags = tags.split(' ').map((tag) => `en:${tag}`);
  return packOfProduct(anOffProduct({ product_name, quantity, nutriments, categories_tags }));
}

test.each([
  ['Yogurt', '200 g', [397, 5, 4.5, 6.3], 94.9],
  ['Biscuits', '200 g', [2092, 6, 67, 23], 500],
  ['Biscuits', '200 g', [0], null],
  ['Olive oil', '1 l', [0, 0, 0, 0], null],
  ['Γάλα light', '1 l', [0, 0, 0, 0], null],
  ['Biscuits', '200 g', [500, 80, 80, 80], null],
  ['Biscuits', '200 g', [500, 6, 240, 23], null],
  ['Biscuits', '200 g', [50, 6, 67, 23], null],
  ['Yogurt', '200 g', [850, 5, 4.5, 6.3], null],
  ['Sugar-free gum', '14 g', [160, 0, 68, 0], 160],
  ['Μεταλλικό νερό', '', [0], 0],
  ['Ζαγόρι', '1,5 l', [0, 0, 0, 0], 0],
  ['Cola zero', '330 ml', [0, 0, 0, 0], 0],
  ['Αλάτι θαλασσινό', '400 g', [0, 0, 0, 0], 0],
  ['Ημίγλυκο κρασί', '750 ml', [84, 0, 5, 0], 84],
  ['Μοσχοφίλερο', '750 ml', [84, 0, 5, 0], 84],
  ['Vodka', '700 ml', [231, 0, 0, 0], 231],
])('%s of %s with the values %j has %s kcal', (name, quantity, values, kcal) => {
  expect(packWith(name, quantity, values)?.kcal100g ?? null).toBe(kcal);
});

test.each([
  ['Sprits', '150 g', [532, 6, 61, 27], 'snacks biscuits chocolate-biscuits milk-chocolate-biscuits', 'biscuits'],
  ['Reblochon au lait cru', '240 g', [299, 18, 0.5, 25], 'dairies cheeses french-cheeses aoc-cheeses', 'cheese'],
  ['Grand Arôme', '800 g', [375, 7.5, 71, 4], 'beverages chocolates cocoa-and-chocolate-powders', 'pantry'],
  ['Oro', '250 g', [340, 14, 40, 14], 'beverages coffees', 'pantry'],
  ['Haferdrink', '1 l', [46, 1, 7, 1.5], 'beverages cereals-and-potatoes milk-substitutes', 'plant-drink'],
  ['Ρόφημα βρώμης', '1 l', [46, 1, 7, 1.5], '', 'plant-drink'],
  ['Σοκολάτα γάλακτος', '200 g', [540, 7, 57, 31], '', 'chocolate'],
  ['Σοκολατούχο γάλα', '500 ml', [80, 3, 12, 2], '', 'milk'],
  ['Γάλα ζαχαρούχο', '397 g', [325, 7, 55, 8], '', 'pantry'],
  ['Μπισκότα γεμιστά', '200 g', [500, 6, 67, 22], '', 'biscuits'],
  ['Χυλοπίτες με γάλα', '500 g', [370, 14, 68, 4], '', 'pasta'],
  ['Λουκάνικα χωριάτικα', '400 g', [300, 15, 2, 26], '', 'meat'],
  ['Butter chicken', '400 g', [140, 8, 10, 7], '', 'chicken'],
  ['Τσίπουρο χωρίς γλυκάνισο', '700 ml', [225, 0, 0, 0], '', 'wine'],
])('%s of %s with the values %j and the tags "%s" is %s', (name, quantity, values, tags, kind) => {
  expect(packWith(name, quantity, values, tags)?.kind).toBe(kind);
});

test.each([
  [{ quantity: '6 x 330 ml' }, 330, true],
  [{ quantity: '125 g x 4' }, 125, false],
  [{ quantity: '1,5 L' }, 1500, true],
  [{ quantity: '1.000 g' }, 1000, false],
  [{ quantity: '6 x 1,500ml' }, 1500, true],
  [{ quantity: '1.250 kg' }, 1250, false],
  [{ quantity: '33cl' }, 330, true],
  [{ quantity: '400 g (240 g drained)' }, 240, false],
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
