/*
 * Checks how a class row is laid over a food, how the row is looked up, and that the table has no
 * row for an unknown food.
 */
import { expect, test } from 'vitest';
import { RAW_FOODS } from '../prepare/rawFoods';
import { FOOD_CLASSES } from '../tables/foodClasses';
import { aFood } from '../testing/foods';
import { withClass } from './withClass';

test('a row overrides the class, and its measure replaces the old one as the last tag', () => {
  const food = aFood({ externalId: 'olive-oil', cuisineTags: ['weighed', 'greek'], drink: true, vegShare: 0.1 });
  // Arrays are compared whole and in order, so "weighed" must be gone and "liquid" must come last.
  expect(withClass(food)).toMatchObject({
    kind: 'olive-oil',
    drink: false,
    nova: 2,
    group: 'olive-oil',
    vegShare: 0.1,
    cuisineTags: ['greek', 'liquid'],
  });
});

test('only the exact external id finds a row', () => {
  const food = aFood({ externalId: 'apple-raw' });
  // `toBe` asks for the very same object, not an equal copy.
  expect(withClass(food)).toBe(food);
});

test('every row belongs to a built-in food', () => {
  const ids = new Set(RAW_FOODS.map(({ externalId }) => externalId));
  expect(Object.keys(FOOD_CLASSES).filter((id) => !ids.has(id))).toEqual([]);
});
