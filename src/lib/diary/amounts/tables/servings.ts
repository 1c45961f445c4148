import { byKind } from '@/lib/catalog/kinds/byKind';

/** The heaviest unit, in grams, that still counts as one serving. */
export const UNIT_CAP_BY_KIND = byKind(
  [750, ['soda', 'juice', 'water', 'milk', 'plant-drink', 'coffee', 'tea', 'wine']],
  [400, ['frozen']],
  [250, ['yogurt', 'pack', 'pantry']],
  [200, ['sweets', 'pastry', 'crepe', 'pie', 'bread']],
  [100, ['chips', 'biscuits', 'chocolate', 'nuts']],
);
export const OTHER_UNIT_CAP = 150;

/** The grams of a serving, for a food that tells nothing better. */
export const SERVING_BY_KIND = byKind(
  [10, ['olive-oil', 'butter']],
  [15, ['honey']],
  [20, ['spread']],
  [25, ['chocolate']],
  [30, ['cheese', 'chips', 'biscuits', 'nuts', 'rusk', 'sauce', 'olives', 'pantry']],
  [40, ['feta', 'deli', 'cereal']],
  [50, ['bread']],
  [60, ['sweets', 'eggs']],
  [90, ['pasta', 'rice']],
  [100, ['pack']],
  [150, ['wine']],
  [170, ['yogurt']],
  [250, ['milk', 'juice', 'plant-drink', 'coffee', 'tea']],
  [300, ['frozen']],
  [330, ['soda']],
  [500, ['water']],
);
export const OTHER_SERVING = 100;
