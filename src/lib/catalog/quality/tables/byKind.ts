import { byKind } from '../../kinds/byKind';
import type { PictureKind } from '../../kinds/pictureKind';

/** The usual NOVA processing level. The kinds that are left out span too many levels for a guess. */
export const NOVA_LEVELS = byKind(
  [1, ['vegetables', 'salad-leaf', 'fruit', 'legumes', 'nuts', 'fish', 'seafood', 'meat', 'chicken', 'eggs', 'milk', 'water', 'tea', 'coffee', 'rice', 'pasta']],
  [2, ['olive-oil', 'butter', 'honey', 'pantry']],
  [3, ['cheese', 'feta', 'bread', 'rusk', 'olives', 'wine', 'soup', 'stew', 'gemista', 'oven-veg', 'horiatiki', 'moussaka', 'pastitsio', 'pie', 'dip', 'souvlaki', 'keftedes', 'saganaki', 'gyros-pita']],
  [4, ['toast', 'deli', 'chips', 'soda', 'biscuits', 'chocolate', 'sweets', 'pastry', 'crepe', 'spread', 'sauce', 'frozen', 'plant-drink']],
);

/** The share of a food's protein that the body can use. */
export const PROTEIN_FACTORS = byKind(
  [1, ['milk', 'yogurt', 'cheese', 'feta', 'eggs', 'meat', 'chicken', 'fish', 'seafood', 'deli', 'keftedes', 'souvlaki', 'saganaki']],
  [0.95, ['stew']],
  [0.9, ['gyros-pita', 'moussaka']],
  [0.85, ['pastitsio']],
  [0.7, ['legumes', 'plant-drink', 'gemista']],
  [0.6, ['nuts', 'vegetables', 'salad-leaf', 'fruit', 'pie']],
  [0.55, ['rice', 'cereal']],
  [0.5, ['bread', 'toast', 'rusk', 'pasta', 'biscuits']],
);
export const SOY_PROTEIN_FACTOR = 0.9;
export const OTHER_PROTEIN_FACTOR = 0.75;

/** The kinds that are dishes, with their usual share of vegetables and pulses. */
export const DISH_SHARES = byKind(
  [0.9, ['horiatiki']],
  [0.8, ['oven-veg']],
  [0.6, ['gemista']],
  [0.5, ['soup', 'dip']],
  [0.45, ['moussaka']],
  [0.3, ['stew', 'pie', 'plate']],
  [0.2, ['frozen']],
  [0.15, ['souvlaki', 'gyros-pita']],
  [0.1, ['pastitsio', 'keftedes']],
  [0.05, ['toast']],
);

export const DRINK_KINDS: readonly PictureKind[] = ['soda', 'juice', 'water', 'coffee', 'tea', 'milk', 'plant-drink', 'wine'];
