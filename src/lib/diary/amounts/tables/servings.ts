import { byKind } from '@/lib/catalog/kinds/byKind';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';

/** The heaviest unit, in grams, that still counts as one serving. */
export const UNIT_CAP_BY_KIND = byKind(
  [750, ['soda', 'juice', 'water', 'milk', 'plant-drink', 'coffee', 'tea']],
  [500, ['wine']],
  [400, ['frozen']],
  [250, ['yogurt', 'pack']],
  [200, ['sweets', 'pastry', 'crepe', 'pie', 'bread']],
  [100, ['chips', 'biscuits', 'chocolate', 'nuts']],
  [50, ['butter', 'olive-oil', 'honey', 'spread', 'sauce', 'pantry']],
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

/** Past this energy per 100 g, a kind is a spirit, dried fruit or some snack, of which less is taken. */
export const DENSE_SERVINGS: readonly [kind: PictureKind, fromKcal: number, grams: number][] = [
  ['wine', 150, 50],
  ['fruit', 200, 30],
  ['pack', 300, 30],
];
