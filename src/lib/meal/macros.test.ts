/*
 * Checks how grams, portions and visibility combine into what was eaten, from one item up to a
 * whole day.
 */
import { expect, test } from 'vitest';
import { emptyMacros } from '@/lib/catalog/macros';
import { dayMacros, gramsUserOf, mealMacros } from './macros';
import type { MealItem } from './records';
import { aMeal, anItem } from './testing/meals';

// A portion or typed weight of 0 must count as given, not fall back to the next value. Portions
// are held to 0 to 1, so 1.7 gives all 200 g. The hidden item has negative grams to show that they
// are not even read.
test.each<[string, Partial<MealItem>, number, number]>([
  ["the meal's portion", {}, 0.5, 100],
  ["the item's own portion", { itemPortion: 0.25 }, 0.5, 50],
  ['an own portion of 0', { itemPortion: 0 }, 1, 0],
  ['typed grams', { userGramsOverride: 80 }, 0.5, 40],
  ['typed grams of 0', { userGramsOverride: 0 }, 1, 0],
  ['a portion above 1', {}, 1.7, 200],
  ['a negative portion', {}, -0.2, 0],
  ['an infinite portion', {}, Infinity, 0],
  ['a hidden item, whatever its grams', { visible: false, userGramsOverride: -5 }, 1, 0],
])('grams eaten of 200 g with %s', (_, fields, mealPortion, grams) => {
  expect(gramsUserOf(anItem({ estimatedGramsFull: 200, ...fields }), mealPortion)).toBe(grams);
});

test('negative grams fail the total', () => {
  expect(() => mealMacros([anItem({ estimatedGramsFull: -1 })], 1)).toThrow('grams must not be negative');
});

test('a day sums its logged meals, each at its own portion', () => {
  const meals = [
    aMeal({ items: [anItem(), anItem()] }),
    aMeal({ items: [anItem()], userPortion: 0.5 }),
    aMeal({ items: [anItem()], status: 'queued' }),
  ];

  // Two whole items and one half make 2.5, at 120 kcal each: 300. The queued meal adds nothing.
  expect(dayMacros(meals)).toEqual({ kcal: 300, proteinG: 20, carbG: 25, fatG: 12.5 });
  expect(dayMacros([])).toEqual(emptyMacros());
});
