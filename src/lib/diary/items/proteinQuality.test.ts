/*
 * Checks how the protein of a meal or of one food is classed, and how much of it counts as usable.
 */
import { expect, test } from 'vitest';
import { anItem } from '@/lib/meal/testing/meals';
import { proteinQualityForItem, proteinQualityForMeal } from './proteinQuality';

/**
 * The item weighs 100 g, so the number given is also its protein in grams at portion 1.
 */
function food([label, proteinGPer100g]: [string, number]) {
  return anItem({ label, labelEn: null, proteinGPer100g });
}

// In the second plate, a food of unknown kind leaves 22 of 23 g listed. The sources of 15 and 6 g
// lose a quarter: 22 - 5.25 = 16.75.
test.each([
  [
    { Chicken: 30, Rice: 5 },
    { kind: 'complementary', listedG: 35, usableG: 35 },
  ],
  [
    { Φακές: 15, Bread: 6, Apple: 1, Salt: 1 },
    { kind: 'incomplete', listedG: 22, usableG: 16.75 },
  ],
  [
    { Yogurt: 10, Honey: 0.5 },
    { kind: 'complete-dairy', listedG: 10.5, usableG: 10.5 },
  ],
  [
    { 'Almond milk': 3, Egg: 6 },
    { kind: 'complete', listedG: 9, usableG: 9 },
  ],
  [{ Moussaka: 20, Chicken: 30 }, null],
  [{ Apple: 0.5, Honey: 0.3 }, null],
])('the protein of %o', (plate, quality) => {
  expect(proteinQualityForMeal(Object.entries(plate).map(food), 1)).toEqual(quality);
});

test('one food is judged by what was eaten of it', () => {
  const bread = food(['Bread', 16]);
  expect(proteinQualityForItem(bread, 0.5)).toEqual({ kind: 'incomplete', listedG: 8, usableG: 6 });
  // 0.8 g is below the minimum of 1 g.
  expect(proteinQualityForItem(bread, 0.05)).toBeNull();
  expect(proteinQualityForItem({ ...bread, visible: false }, 1)).toBeNull();
});
