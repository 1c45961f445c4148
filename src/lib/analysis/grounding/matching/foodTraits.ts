/*
 * Derives from a catalog food the traits that matching asks about: its folded texts, and whether
 * it is a drink, branded, a garnish or meatless. The folded texts and the drink test go through
 * memoizeByIdentity, so they must depend on nothing but the food.
 */
import type { Food } from '@/lib/catalog/food';
import { isDrink } from '@/lib/diary/amounts/measure';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { GARNISH_WORDS } from '../tables/words';
import { normalize } from './text';

/**
 * Compared whole and unfolded, so a tag has to be spelled exactly like this.
 */
const MEATLESS_TAGS = ['nistisimo', 'ladera'];

/** The folded texts by which a food can be found. A missing name is the empty text. */
interface Haystack {
  /**
   * The English name comes first, then the Greek one.
   */
  names: string[];
  /**
   * Folded like the names, so a barcode key can be compared with its end, past a prefix such as
   * "off:".
   */
  externalId: string;
  aliases: string[];
}

export const haystackOf = memoizeByIdentity(
  ({ nameEn, nameEl, externalId, aliases }: Food): Haystack => ({
    names: [normalize(nameEn), normalize(nameEl)],
    externalId: normalize(externalId),
    aliases: aliases.map((alias) => normalize(alias)),
  }),
);

/**
 * The catalog's own drink flag decides, even when it is false; the names and tags are consulted
 * only when it is missing.
 */
export const isDrinkFood = memoizeByIdentity(
  ({ drink, nameEn, nameEl, cuisineTags }: Food) => drink ?? isDrink({ nameEn, nameEl, tags: cuisineTags }),
);

/**
 * A food from "off" counts as branded whatever its dataType says.
 */
export function isBranded({ dataType, source }: Food): boolean {
  return dataType === 'branded' || source === 'off';
}

/**
 * One garnish word in an alias is enough, but only for foods from USDA.
 */
export function isGarnishFood({ source, nameEn, aliases }: Food): boolean {
  return source === 'usda' && GARNISH_WORDS.test(normalize(nameEn, ...aliases));
}

export function meatlessDish({ cuisineTags }: Food): boolean {
  return cuisineTags.some((tag) => MEATLESS_TAGS.includes(tag));
}
