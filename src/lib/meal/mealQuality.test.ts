/*
 * Checks the scores of items, meals and days against a catalog whose loading each test controls.
 * The foods are built so that grams equal kcal, which lets the weighted averages be worked out by
 * hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { catalogFoodsIfLoaded } from '@/lib/catalog/load/catalog';
import { aFood } from '@/lib/catalog/testing/foods';
import { itemQuality } from './itemQuality';
import { dayQuality, mealQuality } from './mealQuality';
import type { MealItem } from './records';
import { aMeal, anItem } from './testing/meals';

vi.mock('@/lib/catalog/load/catalog');

/**
 * `fields` comes last, so that water and coffee can set their energy to 0.
 */
function item(label: string, fields: Partial<MealItem>): MealItem {
  return anItem({ label, labelEn: label, kcalPer100g: 100, proteinGPer100g: 0, ...fields });
}

// At 100 kcal in 100 g their grams are their energy. They score 80, 50 and 35.
const apple = (grams: number) => item('Apple', { kind: 'fruit', estimatedGramsFull: grams });
const bread = (grams: number, label = 'Bread') => item(label, { kind: 'bread', estimatedGramsFull: grams });
const cake = (grams: number) => item('Cake', { kind: 'sweets', estimatedGramsFull: grams });
const water = item('Water', { kcalPer100g: 0 });
const coffee = item('Coffee', { kcalPer100g: 0 });

// A mocked return value outlasts its test, so without this the catalog loaded in the first test
// would still be there in the next.
beforeEach(() => {
  vi.mocked(catalogFoodsIfLoaded).mockReturnValue(null);
});

test('an item is scored by its own fields until the catalog has its food', () => {
  const food = aFood({ kind: 'fruit', protein100g: 0 });
  const grounded = item('Something', { foodId: food.id, source: 'off', fiberGPer100g: 6 });
  expect(itemQuality(grounded)).toMatchObject({ score: 60, reasons: ['highFibre'] });

  vi.mocked(catalogFoodsIfLoaded).mockReturnValue([aFood({ externalId: 'another' })]);
  expect(itemQuality(grounded).score).toBe(60);

  // The item has no class of its own; once its food is found, the fruit class lifts it from 60 to
  // 80.
  vi.mocked(catalogFoodsIfLoaded).mockReturnValue([food]);
  expect(itemQuality(grounded).score).toBe(80);
});

test('a meal weighs its items by the energy eaten', () => {
  // The hidden cake has negative grams, which would throw if they were read.
  const items = [cake(200), apple(800), water, { ...cake(-5), visible: false }];
  // Half of each is eaten: (400 × 80 + 100 × 35) / 500 = 71. Water has no energy and so is not
  // among the foods.
  expect(mealQuality(aMeal({ items, userPortion: 0.5 }))).toEqual({
    score: 71,
    band: 'good',
    reasons: ['plantFood', 'wholeFood', 'processed'],
    kcal: 500,
    best: [{ label: 'Apple', score: 80, share: 0.8 }],
    worst: [{ label: 'Cake', score: 35, share: 0.2 }],
    foods: [
      { label: 'Apple', score: 80, kcal: 400, share: 0.8 },
      { label: 'Cake', score: 35, kcal: 100, share: 0.2 },
    ],
  });
});

test('a day merges like labels into one food, but ranks each item by its own pull', () => {
  const day = dayQuality([
    aMeal({ items: [cake(20), bread(100), apple(500)] }),
    aMeal({ items: [bread(370, 'bread '), cake(10)] }),
    aMeal({ items: [cake(900)], status: 'queued' }),
  ]);
  // Case and outer spaces do not tell labels apart, so 100 and 370 kcal of bread become 470 of
  // 1000, under the label seen first.
  expect(day?.foods).toMatchObject([{ label: 'Apple' }, { label: 'Bread', kcal: 470, share: 0.47 }, { kcal: 30 }]);
  // Pull is the distance from the average times the energy. With an average of 64.55, the 370 g of
  // bread pulls about 5384, the 100 g 1455 and the 20 g of cake 591, so cake comes last despite
  // its lower score.
  expect(day?.worst.map(({ label }) => label)).toEqual(['bread ', 'Bread', 'Cake']);
});

test('an item at the average is neither among the best nor the worst', () => {
  expect(mealQuality(aMeal({ items: [bread(50)] }))).toMatchObject({ score: 50, best: [], worst: [] });
});

test('without energy a meal gets the plain average, and a day no score', () => {
  const meal = aMeal({ items: [water, coffee, { ...cake(50), visible: false }] });
  // The hidden cake is left out of the plain average as well. A day made up of such a meal has no
  // energy to weigh by, hence null.
  expect(mealQuality(meal)).toMatchObject({ score: 85, kcal: 0 });
  expect(dayQuality([meal])).toBeNull();
});

test('a meal that is empty or not yet logged has no score', () => {
  expect(mealQuality(aMeal())).toBeNull();
  expect(mealQuality(aMeal({ items: [apple(100)], status: 'analyzing' }))).toBeNull();
});
