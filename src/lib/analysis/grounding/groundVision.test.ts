/*
 * Runs whole answers through grounding, largely against the real catalog, and checks the resulting
 * plate. The cases follow what grounding does: splitting a dish into parts, settling the grams and
 * the user's share, merging duplicates, and lowering the confidence. Small helpers build the items
 * and print a plate as short strings, so that a table row can state the food and weight it
 * expects.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import type { VisionAnswer, VisionItem } from '../reply';
import { anAnswer, aVisionItem, modelValues } from '../testing/answers';
import { groundVision } from './groundVision';

/**
 * Built once, synchronously, and shared by the tests; it must not be changed by any of them.
 */
const catalog = runNow(catalogFoodsSlices());

const seen = (nameEn: string, estimatedGrams: number, fields: Partial<VisionItem> = {}) =>
  aVisionItem(nameEn, { estimatedGrams, ...fields });

/** Each grounded food by its slug in the catalog, or by the model's name for it, with its grams. */
function plateOf(items: VisionItem[]) {
  // An item whose food id is not in the catalog shows under the model's name, so an expected slug
  // also proves that a match was made.
  return groundVision(anAnswer(items), catalog).items.map(({ foodId, nameEn, estimatedGrams }) => {
    return `${catalog.find(({ id }) => id === foodId)?.externalId ?? nameEn} ${estimatedGrams}`;
  });
}

// One test sets the system time, which would otherwise stay fixed for those after it.
afterEach(() => vi.useRealTimers());

describe('a toast', () => {
  // The parts add up to the weight of the toast: 107 + 57 + 76 = 240.
  test('becomes bread and the fillings that it names, which weigh what it does', () => {
    expect(plateOf([seen('Ham and cheese toast', 240)])).toEqual([
      'toast-bread 107',
      'cooked-ham 57',
      'sliced-cheese 76',
    ]);
  });

  test.each<[string, VisionItem[]]>([
    ['names no filling', [seen('Toast', 30, { nameEl: 'Τοστ', ...modelValues(290, 9, 54, 4) })]],
    ['has a filling listed beside it', [seen('Turkey toast', 120), seen('Smoked turkey', 25)]],
    ['holds more than its parts would', [seen('Ham toast', 120, modelValues(400, 12, 30, 26))]],
    ['comes in a pack', [seen('Ham toast', 120, { brand: 'Everest' })]],
  ])('stays whole when it %s', (_, items) => {
    // Only the first item is compared, as one row lists a filling of its own beside the toast.
    expect(plateOf(items)[0]).toBe(`${items[0]?.nameEn} ${items[0]?.estimatedGrams}`);
  });
});

// The parts again keep the total, as 165 + 30 + 5 = 200. In the last two rows nothing is taken out
// and the drink keeps its name and full weight.
test.each<[string, number, string[]]>([
  ['Filter coffee with milk and sugar', 200, ['cafe-filter-coffee 165', 'milk 30', 'sugar 5']],
  ['Frappe with milk and sugar', 300, ['cafe-frappe-plain 240', 'milk 50', 'sugar 10']],
  ['Espresso with milk', 25, ['Espresso with milk 25']],
  ['Bubble tea with honey', 200, ['Bubble tea with honey 200']],
])('%s of %i g gives up its extras, if the rest is a known drink', (name, grams, plate) => {
  expect(plateOf([seen(name, grams)])).toEqual(plate);
});

// The source of the answer decides here: amounts told in words are kept, while those from a photo
// may be cut to a serving or to a limit.
describe('which foods were eaten, and how much', () => {
  const lacta = seen('Milk chocolate', 100, { brand: 'Lacta', packGrams: 100, amountSeen: 'whole_pack' });
  const tub = seen('Total 5%', 300, { brand: 'Fage', packGrams: 1000, amountSeen: 'counted' });

  // These are amounts that a photo could have had corrected: a whole pack of chocolate, a food not
  // visible that states a smaller serving, several packs counted. Told in words they all stand.
  test.each<[VisionItem[]]>([
    [[lacta]],
    [[tub, seen('Honey', 20, { amountSeen: 'not_visible' }), seen('Banana', 120)]],
    [[seen('Loukoumades', 200, { amountSeen: 'not_visible', servingGrams: 150 })]],
    [[seen('Beer', 1500, { amountSeen: 'counted', packGrams: 500 })]],
    [[seen('Orange juice', 330, { amountSeen: 'measured' })]],
  ])('stay as they were told (%#)', (items) => {
    const { items: logged } = groundVision(anAnswer(items, { servingContext: 'packaged' }), catalog, 'words');
    // Comparing the whole list also proves that no item was split, merged, dropped or moved.
    expect(logged.map(({ estimatedGrams }) => estimatedGrams)).toEqual(items.map((item) => item.estimatedGrams));
  });

  // The same chocolate that stays at 100 g in words becomes one serving of 25 g. The suggested
  // half is raised to 1, since that serving is already what the user ate and halving it would
  // count the sharing twice.
  test('a photo of one pack is a serving of it, under its name and all eaten', () => {
    const answer = anAnswer([lacta], { servingContext: 'packaged', suggestedUserPortion: 0.5 });
    expect(groundVision(answer, catalog, 'photo')).toMatchObject({
      dishNameEn: 'Milk chocolate',
      suggestedUserPortion: 1,
      items: [{ estimatedGrams: 25 }],
    });
  });

  // Pho at 4000 g is cut to 900 g, but beer at 1500 g stays because its amount was measured. The
  // empty catalog keeps matching out of the result.
  test('on a photographed plate only what was judged by eye has a limit', () => {
    const answer = anAnswer([seen('Pho', 4000), seen('Beer', 1500, { amountSeen: 'measured' })]);
    expect(groundVision(answer, [], 'photo').items).toMatchObject([{ estimatedGrams: 900 }, { estimatedGrams: 1500 }]);
  });
});

// A share must lie above 0 and not exceed 1 to be believed, so 1.2 and 0 give way to the share
// usual for the setting: 0.25 for a meze table, 0.5 for a shared platter. Without a setting the
// user is assumed to have eaten everything. With no items, a packaged setting leaves the guess of
// 0.5 alone.
test.each<[Partial<VisionAnswer>, number, string]>([
  [{ suggestedUserPortion: 0.4, servingContext: 'meze_table' }, 0.4, 'model_guess'],
  [{ suggestedUserPortion: 1.2, servingContext: 'meze_table' }, 0.25, 'greek_prior'],
  [{ suggestedUserPortion: 0, servingContext: 'shared_platter' }, 0.5, 'greek_prior'],
  [{ servingContext: undefined }, 1, 'assumed_full'],
  [{ suggestedUserPortion: 0.5, items: [], servingContext: 'packaged' }, 0.5, 'model_guess'],
])('of %j the user ate %s (%s)', (fields, suggestedUserPortion, portionSource) => {
  expect(groundVision(anAnswer([seen('Pho', 300)], fields))).toMatchObject({ suggestedUserPortion, portionSource });
});

// The names differ only in case and accent. The 100 g at 100 kcal and 300 g without energy give
// 10000 / 400 = 25 kcal per 100 g, and the carbohydrate 8 × 100 / 400 = 2. Confidence is not
// averaged, which would give 0.625. The first name and place are kept.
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
  // Two spellings that share no name still merge, because both were matched to the same catalog
  // food.
  expect(plateOf([seen('Moussaka', 200), seen('Mousaka', 100, { nameEl: 'Μουσακάς' })])).toEqual(['moussaka 300']);
});

// The 0.3 is a ceiling, not a fixed value: a lower confidence of 0.2 stays, and a missing one
// becomes 0.3.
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
  // A date and time without an offset is read as local time, so it is half past nine in whatever
  // zone the test runs.
  vi.setSystemTime(new Date('2025-03-14T09:30'));
  expect(groundVision(anAnswer([], { mealSlotGuess: 'unknown' })).mealSlotGuess).toBe('breakfast');
  expect(groundVision(anAnswer([], { mealSlotGuess: 'dinner' })).mealSlotGuess).toBe('dinner');
});
