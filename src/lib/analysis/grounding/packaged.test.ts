/*
 * Checks when an answer is taken for one packaged product, and how that product is put together
 * from the items and the dish name. `packOf` assumes a packaged context unless the case overrides
 * it.
 */
import { expect, test } from 'vitest';
import type { VisionAnswer, VisionItem } from '../reply';
import { anAnswer, aVisionItem } from '../testing/answers';
import { lonePack } from './packaged';
import { isMixInName } from './productWords';

const honey = aVisionItem('honey', { estimatedGrams: 20 });
const pot = aVisionItem('Total 2%', { brand: 'Fage', estimatedGrams: 170, confidence: 0.6, modelFat100g: 0 });

const packOf = (items: VisionItem[], fields: Partial<VisionAnswer> = {}) =>
  lonePack(anAnswer(items, { servingContext: 'packaged', ...fields }));

// A base word such as yogurt, or a brand, makes the name a product even when a topping stands in
// it.
test('a topping is a mix-in only on its own', () => {
  expect(['Honey', 'Καρύδια', 'Honey yogurt', 'Olympos honey', 'Feta'].filter(isMixInName)).toEqual([
    'Honey',
    'Καρύδια',
  ]);
});

test('a pot and its toppings become one product, with the label from whichever item had it', () => {
  const walnuts = aVisionItem('walnuts', { barcode: '520', modelKcal100g: 110, modelFat100g: 4, modelFiber100g: 6 });
  const dish = { dishNameEn: 'Fage Total 2% with honey', dishNameEl: 'Total με μέλι' };

  // The pot's own fat of 0 beats the walnuts' 4, since only an undefined value is looked for
  // elsewhere. The grams stay the pot's 170, the confidence rises from 0.6 to the floor of 0.8,
  // and the walnuts' fibre is left out.
  expect(packOf([honey, pot, walnuts], dish)).toEqual({
    nameEn: dish.dishNameEn,
    nameEl: dish.dishNameEl,
    brand: 'Fage',
    barcode: '520',
    estimatedGrams: 170,
    labelRead: false,
    confidence: 0.8,
    modelKcal100g: 110,
    modelFat100g: 0,
  });
});

// Its `packGrams` decide this: the sandwich below is handheld too, but has none.
test('a pack that is held in the hand is a lone pack', () => {
  const crisps = aVisionItem('Crisps', { packGrams: 150 });
  expect(packOf([crisps], { servingContext: 'handheld' })).toBe(crisps);
});

// With no main item the dish is the base, so the weight is the usual 150 g and not the honey's 20.
test('toppings alone stand for the product that the dish names', () => {
  const product = packOf([honey, aVisionItem('granola')], { dishNameEn: 'Olympos yogurt' });
  expect(product).toMatchObject({ nameEn: 'Olympos yogurt', estimatedGrams: 150 });
});

// Each case breaks one condition. The Greek name of the imam merely begins like the word for
// honey, so it counts as a second main item; the plain yogurt has no brand, barcode or label to
// make it a product.
test.each<[string, VisionItem[], Partial<VisionAnswer>]>([
  ['a bowl with a brand in it', [pot, honey], { servingContext: 'personal_plate' }],
  ['a pot with a banana beside it', [pot, aVisionItem('Banana', { amountSeen: 'counted' })], {}],
  ['a dish that only sounds like a topping', [pot, aVisionItem('Imam', { nameEl: 'Μελιτζάνες ιμάμ' })], {}],
  ['a sandwich in the hand', [aVisionItem('Sandwich')], { servingContext: 'handheld' }],
  ['two products', [pot, aVisionItem('Crackers'), honey], {}],
  ['a box of yogurt and honey', [aVisionItem('Yogurt'), honey], {}],
])('%s is no lone pack', (_, items, fields) => {
  expect(packOf(items, fields)).toBeNull();
});
