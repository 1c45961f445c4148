import type { Food } from '../food';
import { PK_PREFIX } from '../shelf/pkId';

/** The cuisine tag of a food whose typical grams are its whole pack. */
export const PACK_SIZED_TAG = 'pack-sized';

/** The cuisine tag of a scanned food whose values a user sent. */
export const PROPOSED_TAG = 'proposed';

export function isFromOpenFoodFacts({ source, cuisineTags }: Pick<Food, 'source' | 'cuisineTags'>): boolean {
  return source === 'off' && !cuisineTags.includes(PROPOSED_TAG);
}

/** Starts the alias that ties a scanned food to a shelf product; the product's id follows. */
export const SHELF_ALIAS_PREFIX = PK_PREFIX;

export function shelfIdOf({ aliases }: Pick<Food, 'aliases'>): string | null {
  return aliases.find((alias) => alias.startsWith(SHELF_ALIAS_PREFIX))?.slice(SHELF_ALIAS_PREFIX.length) ?? null;
}
