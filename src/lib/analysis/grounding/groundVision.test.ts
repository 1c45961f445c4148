import { afterEach, describe, expect, test, vi } from 'vitest';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { aFood } from '@/lib/catalog/testing/foods';
import type { VisionAnswer, VisionItem } from '../reply';
import { anAnswer, aVisionItem, modelValues } from '../testing/answers';
import { groundVision } from './groundVision';

const catalog = runNow(catalogFoodsSlices());

const seen = (nameEn: string, estimatedGrams: number, fields: Partial<VisionItem> = {}) =>
  aVisionItem(nameEn, { estimatedGrams, ...fields });

/** Each grounded food by its slug in the catalog, or by the model's name for it, with its grams. */
function plateOf(items: VisionItem[], fields: Partial<VisionAnswer> = {}, foods = catalog) {
  return groundVision(anAnswer(items, fields), foods).items.map(({ foodId, nameEn, estimatedGrams }) => {
    return `${foods.find(({ id }) => id === foodId)?.externalId ?? nameEn} ${estimatedGrams}`;
  });
}

afterEach(() => vi.useRealTimers());

describe('a toast', () => {
  test('becomes bread and fillings, as many times as its weight says', () => {
    expect(plateOf([seen('Toast', 240, { nameEl: 'Τοστ' })])).toEqual([
      'toast-bread 112',
      'cooked-ham 60',
      'sliced-cheese 80',
    ]);
  });

  test('is read from the dish name when it is alone', () => {
    const plate = plateOf([seen('Sandwich', 30)], { dishNameEn: 'Toast with turkey no ham' });
    expect(plate).toEqual(['toast-bread 56', 'sliced-turkey 30']);
  });

  test('does not repeat a filling that is listed beside it', () => {
    const plate = plateOf([seen('Ham and cheese toast', 120), seen('Smoked cheese', 25)], {}, []);
    expect(plate).toEqual(['Toast bread 56', 'Ham 30', 'Smoked cheese 25']);
  });

  test('stays whole in a pack', () => {
    expect(plateOf([seen('Ham toast', 120, { brand: 'Everest' })], {}, [])).toEqual(['Ham toast 120']);
  });
});

describe('a drink', () => {
  const foods = [
    aFood({ externalId: 'coffee', nameEn: 'Coffee', typicalPlatedGrams: 250 }),
    ...catalog.filter(({ externalId }) => ['milk', 'sugar'].includes(externalId)),
  ];
  const dish = { dishNameEn: 'Coffee with milk' };

  test.each<[string, VisionItem[], string[]]>([
    ['gives up its extras', [seen('Coffee with milk and sugar', 200)], ['coffee 165', 'milk 30', 'sugar 5']],
    ['weighs at least as much as they do', [seen('Coffee with milk', 40)], ['coffee 30', 'milk 30']],
    ['takes them from the dish name', [seen('Coffee', 200)], ['coffee 170', 'milk 30']],
    ['takes none when it is called plain', [seen('Black coffee', 200)], ['coffee 200']],
    [
      'does not repeat one beside it',
      [seen('Coffee with milk and sugar', 200), seen('Sugar', 8)],
      ['coffee 170', 'milk 30', 'sugar 8'],
    ],
    ['is measured in servings', [seen('Black coffee', 380, { amountSeen: 'measured' })], ['coffee 375']],
    [
      "falls back on the model's serving",
      [seen('Black tea', 380, { amountSeen: 'measured', servingGrams: 200 })],
      ['Black tea 400'],
    ],
  ])('%s', (_, items, plate) => {
    expect(plateOf(items, dish, foods)).toEqual(plate);
  });

  test('stays whole when the catalog lacks it', () => {
    expect(plateOf([seen('Tea with honey', 200)], {}, foods)).toEqual(['Tea with honey 200']);
  });

  test("is built on the catalog's plain frappe", () => {
    expect(plateOf([seen('Frappe with milk and sugar', 300)])).toEqual([
      'cafe-frappe-plain 240',
      'milk 50',
      'sugar 10',
    ]);
  });
});

test.each<[Partial<VisionAnswer>, number, string]>([
  [{ suggestedUserPortion: 0.4, servingContext: 'meze_table' }, 0.4, 'model_guess'],
  [{ suggestedUserPortion: 1.2, servingContext: 'meze_table' }, 0.25, 'greek_prior'],
  [{ suggestedUserPortion: 0, servingContext: 'shared_platter' }, 0.5, 'greek_prior'],
  [{ servingContext: undefined }, 1, 'assumed_full'],
  [{ suggestedUserPortion: 0.5, items: [seen('Chips', 150, { amountSeen: 'not_visible' })] }, 1, 'model_guess'],
  [{ suggestedUserPortion: 0.5, items: [], servingContext: 'packaged' }, 0.5, 'model_guess'],
])('of %j the user ate %s (%s)', (fields, suggestedUserPortion, portionSource) => {
  expect(groundVision(anAnswer([seen('Pho', 300)], fields))).toMatchObject({ suggestedUserPortion, portionSource });
});

test('a lone product names the meal and is all eaten', () => {
  const pot = seen('Vitaline yogurt', 200, { nameEl: 'Γιαούρτι Vitaline' });
  const answer = anAnswer([pot, seen('Honey', 20)], { suggestedUserPortion: 0.5, portionRationale: 'Half is left.' });
  expect(groundVision(answer)).toMatchObject({
    dishNameEn: 'Vitaline yogurt',
    dishNameEl: 'Γιαούρτι Vitaline',
    servingContext: 'packaged',
    suggestedUserPortion: 1,
    portionRationale: 'Half is left.',
    items: [{ estimatedGrams: 200 }],
  });
});

test('items that end on one food are merged by weight', () => {
  const first = seen('Purée', 100, { ...modelValues(100, 4, 8, 0), confidence: 0.4 });
  const analysis = groundVision(
    anAnswer([first, seen('Pho', 50, { modelKcal100g: 60 }), seen('PUREE', 300, { confidence: 0.7 })]),
  );
  expect(analysis).toMatchObject({
    overallConfidence: 0.9,
    items: [
      { nameEn: 'Purée', estimatedGrams: 400, kcalPer100g: 25, carbGPer100g: 2, confidence: 0.7 },
      { nameEn: 'Pho' },
    ],
  });
  expect(plateOf([seen('Moussaka', 200), seen('Bake', 100, { nameEl: 'Μουσακάς' })])).toEqual(['moussaka 300']);
});

test.each([
  [0.9, 0.3],
  [null, 0.3],
  [0.2, 0.2],
])('a food without energy turns a confidence of %s into %s', (given, overallConfidence) => {
  const analysis = groundVision(anAnswer([seen('Pho', 300)], { overallConfidence: given }));
  expect(analysis.overallConfidence).toBe(overallConfidence);
  expect(analysis.items[0]).not.toHaveProperty('needsReview');
});

test('the clock gives the slot only when the model does not', () => {
  vi.setSystemTime(new Date('2025-03-14T09:30'));
  expect(groundVision(anAnswer([], { mealSlotGuess: 'unknown' })).mealSlotGuess).toBe('breakfast');
  expect(groundVision(anAnswer([], { mealSlotGuess: 'dinner' })).mealSlotGuess).toBe('dinner');
});
