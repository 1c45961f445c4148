import { byKind } from '@/lib/catalog/kinds/byKind';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';

// What 100 g of a kind can hold. Past that, its word in a name is a flavour or part of a brand.

export const MOST_KCAL = byKind(
  [100, ['salad-leaf']],
  [200, ['soup', 'horiatiki', 'gemista', 'oven-veg']],
  [250, ['yogurt', 'vegetables', 'stew', 'moussaka', 'pastitsio', 'seafood', 'eggs']],
  [330, ['fruit', 'chicken']],
  [400, ['legumes', 'rice', 'fish', 'toast']],
);

export const LEAST_KCAL = byKind([150, ['cereal']], [250, ['honey', 'nuts', 'chips']], [300, ['butter']], [400, ['chocolate']], [700, ['olive-oil']]);

export const MOST_CARBS = byKind(
  [10, ['butter', 'olive-oil', 'eggs', 'feta', 'saganaki']],
  [15, ['deli', 'olives']],
  [25, ['cheese']],
  [35, ['toast', 'souvlaki', 'gyros-pita', 'keftedes', 'meat', 'chicken', 'fish', 'seafood', 'dip']],
  [50, ['nuts']],
);

/** Besides the drinks. */
export const SOLD_BY_VOLUME: readonly PictureKind[] = ['olive-oil', 'sauce', 'soup', 'yogurt', 'sweets', 'honey', 'spread', 'pantry'];

/** What a liquid is that is named after a solid food. */
export const DRINK_OF: Partial<Record<PictureKind, PictureKind>> = {
  fruit: 'juice',
  vegetables: 'juice',
  cereal: 'plant-drink',
  rice: 'plant-drink',
  nuts: 'plant-drink',
  chocolate: 'milk',
};
