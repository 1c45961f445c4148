import { expect, test } from 'vitest';
import { anAnswer, aVisionItem } from '../testing/answers';
import { collapsePackagedItems, looksLikePackagedSku, productItem } from './packaged';
import { isMixInName } from './productWords';

const honey = aVisionItem('honey', { estimatedGrams: 20 });

test('a topping is a mix-in only on its own', () => {
  expect(['Honey', 'Καρύδια', 'Honey yogurt', 'Olympos honey', 'Feta'].filter(isMixInName)).toEqual([
    'Honey',
    'Καρύδια',
  ]);
});

test.each([{ brand: 'ΚΡΙΚΡΙ' }, { nameEl: 'Γάλα Δέλτα' }, { barcode: '520' }, { packGrams: 200 }, { labelRead: true }])(
  '%j shows a packaged product',
  (sign) => {
    expect(looksLikePackagedSku(anAnswer([honey, aVisionItem('Milk', sign)]))).toBe(true);
  },
);

test('a bowl of yogurt with honey stays two foods, with its queries', () => {
  const items = [aVisionItem('Yogurt', { catalogQueries: ['honey'] }), honey];
  expect(collapsePackagedItems(anAnswer(items))).toEqual(items);
});

test('a topping with no dish to be named after keeps its own name', () => {
  const answer = anAnswer([{ ...honey, labelRead: true }], { dishNameEn: '', dishNameEl: null });
  expect(collapsePackagedItems(answer)).toMatchObject([{ nameEn: 'honey', estimatedGrams: 20 }]);
});

test('a pot and its toppings become one product, with the label from whichever item had it', () => {
  const pot = aVisionItem('Total 2%', {
    brand: 'Fage',
    estimatedGrams: 170,
    confidence: 0.6,
    modelFat100g: 0,
    catalogQueries: ['strained yogurt', 'walnuts'],
    offQueries: [' total ', 'Fage', ''],
  });
  const walnuts = aVisionItem('walnuts', { barcode: '520', modelKcal100g: 110, modelFat100g: 4, modelFiber100g: 6 });
  const dish = { dishNameEn: 'Fage Total 2% with honey', dishNameEl: 'Total με μέλι' };

  expect(collapsePackagedItems(anAnswer([honey, pot, walnuts], dish))).toEqual([
    {
      nameEn: dish.dishNameEn,
      nameEl: dish.dishNameEl,
      brand: 'Fage',
      barcode: '520',
      packGrams: 170,
      estimatedGrams: 170,
      labelRead: false,
      confidence: 0.8,
      modelKcal100g: 110,
      modelFat100g: 0,
      catalogQueries: ['strained yogurt'],
      offQueries: ['total', 'Fage', 'Fage Total 2%', dish.dishNameEn, dish.dishNameEl],
    },
  ]);
});

test('toppings alone stand for the product that the dish names', () => {
  const answer = anAnswer([honey, aVisionItem('granola')], { dishNameEn: 'Olympos yogurt' });
  expect(collapsePackagedItems(answer)).toMatchObject([{ nameEn: 'Olympos yogurt', estimatedGrams: 150 }]);
});

test('a lone product takes the dish name that tells its flavour', () => {
  const answer = anAnswer([aVisionItem('Yogurt')], { dishNameEn: 'Vitaline banana' });
  expect(collapsePackagedItems(answer)).toMatchObject([{ nameEn: 'Vitaline banana' }]);
});

test('two products stay two, each a pack', () => {
  const items = [aVisionItem('Crackers', { estimatedGrams: 40 }), aVisionItem('Milk', { packGrams: 500 }), honey];
  const collapsed = collapsePackagedItems(anAnswer(items, { servingContext: 'packaged' }));
  expect(collapsed.map(({ packGrams }) => packGrams)).toEqual([40, 500, 20]);
});

test.each([
  [{ packGrams: 200, estimatedGrams: 90 }, undefined, 200],
  [{ packGrams: 1000 }, undefined, 1000],
  [{ packGrams: 1000 }, 60, 60],
  [{ packGrams: 30, estimatedGrams: 90 }, 20, 90],
  [{ estimatedGrams: 30 }, undefined, 150],
])('a product of %j after a topping in a pack of %s weighs %i g', (fields, packGrams, grams) => {
  const main = aVisionItem('Yogurt', fields);
  expect(productItem(anAnswer([{ ...honey, packGrams }, main]), main).estimatedGrams).toBe(grams);
});
