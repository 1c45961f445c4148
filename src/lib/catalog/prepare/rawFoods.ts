/*
 * Gathers the built-in food tables into one list and offers it prepared for the catalog.
 * `RAW_FOODS` keeps the foods as their tables list them; the preparation is handed out as sliced
 * work for the caller to run.
 */
import type { Food } from '../food';
import { withClass } from '../quality/withClass';
import { mapSlices, type Work } from '../slices';
import { CAFE_BAKERY_FOODS } from '../tables/cafe';
import { CREPE_SHOP_FOODS } from '../tables/crepes';
import { EVERYDAY_FOODS } from '../tables/everyday/everydayFoods';
import { CIQUAL_EXTRACT } from '../tables/extracts/ciqual';
import { OFF_EXTRACT } from '../tables/extracts/off';
import { USDA_EXTRACT } from '../tables/extracts/usda';
import { GREEK_CATALOG } from '../tables/greek/greekCatalog';
import { STAPLE_FOODS } from '../tables/staples';
import { SUPERMARKET_FOODS } from '../tables/supermarket/supermarketFoods';
import { prepareCatalogFood } from './prepareFood';

/** The order matters: of two foods that match equally well, the earlier one is found first. */
export const RAW_FOODS: readonly Food[] = [
  ...GREEK_CATALOG,
  ...STAPLE_FOODS,
  ...CAFE_BAKERY_FOODS,
  ...CREPE_SHOP_FOODS,
  ...SUPERMARKET_FOODS,
  ...OFF_EXTRACT,
  ...CIQUAL_EXTRACT,
  ...USDA_EXTRACT,
  ...EVERYDAY_FOODS,
];

/**
 * Each food is prepared before it is classed, so `withClass` gets the repaired energy and the
 * single-unit name.
 */
export function catalogFoodsSlices(): Work<Food[]> {
  return mapSlices(RAW_FOODS, (food) => withClass(prepareCatalogFood(food)));
}
