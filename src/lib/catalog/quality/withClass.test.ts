import { expect, test } from 'vitest';
import { CAFE_BAKERY_FOODS } from '../tables/cafe';
import { CREPE_SHOP_FOODS } from '../tables/crepes';
import { CIQUAL_EXTRACT } from '../tables/extracts/ciqual';
import { OFF_EXTRACT } from '../tables/extracts/off';
import { USDA_EXTRACT } from '../tables/extracts/usda';
import { FOOD_CLASSES } from '../tables/foodClasses';
import { GREEK_CATALOG } from '../tables/greek/greekCatalog';
import { STAPLE_FOODS } from '../tables/staples';
import { aFood } from '../testing/foods';
import { withClass } from './withClass';

test('a row overrides the class, and its measure replaces the old one as the last tag', () => {
  const food = aFood({ externalId: 'olive-oil', cuisineTags: ['weighed', 'greek'], drink: true, vegShare: 0.1 });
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
  expect(withClass(food)).toBe(food);
});

test('every row belongs to a built-in food', () => {
  const foods = [
    GREEK_CATALOG,
    STAPLE_FOODS,
    CAFE_BAKERY_FOODS,
    CREPE_SHOP_FOODS,
    OFF_EXTRACT,
    CIQUAL_EXTRACT,
    USDA_EXTRACT,
  ].flat();
  const ids = new Set(foods.map(({ externalId }) => externalId));
  expect(Object.keys(FOOD_CLASSES).filter((id) => !ids.has(id))).toEqual([]);
});
