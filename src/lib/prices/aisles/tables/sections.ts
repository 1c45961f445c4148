/*
 * Holds the fixed table of aisles from which the section types are derived, so a new aisle becomes
 * a valid id by being added here. The order of the rows is the order in which a kind is looked up,
 * and the order of the kinds is that of the shelves. A kind belongs in one row only, because the
 * lookup stops at the first match.
 */
import type { NonFoodSection } from '@/lib/catalog/food';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';

/** The shop's aisles, each with its shelves in order. A non-food aisle takes its shelves from its products. */
export const SECTIONS = [
  { id: 'dairy', icon: 'water-outline', kinds: ['milk', 'yogurt', 'cheese', 'feta', 'butter', 'eggs', 'plant-drink'] },
  { id: 'protein', icon: 'fish-outline', kinds: ['chicken', 'meat', 'fish', 'seafood', 'deli'] },
  { id: 'fresh', icon: 'leaf-outline', kinds: ['fruit', 'vegetables', 'salad-leaf', 'olives'] },
  { id: 'bakery', icon: 'pizza-outline', kinds: ['bread', 'toast', 'rusk', 'pastry', 'pie', 'crepe', 'cereal', 'honey', 'spread'] },
  { id: 'grains', icon: 'restaurant-outline', kinds: ['pasta', 'rice', 'legumes'] },
  { id: 'snacks', icon: 'ice-cream-outline', kinds: ['chips', 'nuts', 'biscuits', 'chocolate', 'sweets'] },
  { id: 'drinks', icon: 'cafe-outline', kinds: ['water', 'soda', 'juice', 'coffee', 'tea', 'wine'] },
  { id: 'pantry', icon: 'basket-outline', kinds: ['olive-oil', 'sauce', 'dip', 'pantry', 'frozen', 'pack'] },
  { id: 'dishes', icon: 'flame-outline', kinds: ['moussaka', 'pastitsio', 'gemista', 'stew', 'soup', 'oven-veg', 'souvlaki', 'gyros-pita', 'keftedes', 'horiatiki', 'saganaki', 'plate'] },
  { id: 'care', icon: 'rose-outline', kinds: [] },
  { id: 'cleaning', icon: 'sparkles-outline', kinds: [] },
  { id: 'baby', icon: 'happy-outline', kinds: [] },
  { id: 'pets', icon: 'paw-outline', kinds: [] },
] as const satisfies readonly { id: string; icon: string; kinds: readonly PictureKind[] }[];

/**
 * Keeps the literal ids and icons of the table, which `as const` preserves and `satisfies` checks
 * without widening.
 */
export type ShopSection = (typeof SECTIONS)[number];

export type SectionId = ShopSection['id'];

/**
 * Built from the narrower type, so an id that is not a non-food section fails to compile, yet it
 * can be asked about any aisle.
 */
export const NON_FOOD_SECTIONS: ReadonlySet<SectionId> = new Set<NonFoodSection>(['care', 'cleaning', 'baby', 'pets']);
