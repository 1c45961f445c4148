/*
 * Tells which dietary groups a food belongs to, starting from its picture kind and correcting that
 * by words in its names. The kind sets give the first answer, the patterns overrule it, and
 * `FALLS_UNDER` joins the two into one test per group. Both exported functions filter
 * `AVOID_KEYS`, so their results come in that order and without duplicates.
 */
import { itemsOf } from '@/lib/values/json';
import type { PictureKind } from '../kinds/pictureKind';

export const AVOID_KEYS = ['meat', 'fish', 'dairy', 'gluten', 'lactose', 'alcohol'] as const;

export type AvoidKey = (typeof AVOID_KEYS)[number];

export interface AvoidFacts {
  kind: PictureKind;
  /** Both names, folded as for search. */
  words: string;
  alcohol: boolean;
}

const kinds = (...names: PictureKind[]) => new Set(names);

const MEAT = kinds('meat', 'chicken', 'deli', 'keftedes', 'souvlaki', 'gyros-pita', 'moussaka', 'pastitsio', 'stew');
const FISH = kinds('fish', 'seafood');
const LACTOSE = kinds('milk', 'yogurt', 'feta', 'cheese', 'saganaki', 'moussaka', 'pastitsio');
/**
 * Built on `LACTOSE`, so a kind added there counts as dairy too.
 */
const DAIRY = kinds(...LACTOSE, 'butter', 'eggs');
const BAKED = kinds('bread', 'toast', 'rusk', 'biscuits', 'pie', 'pastry', 'crepe');
const GLUTEN = kinds(...BAKED, 'pasta', 'pastitsio', 'moussaka', 'gyros-pita');

// `\b` knows no Greek letters, so a word is bounded by spaces.
const VEGAN = /(^| )(vegan|νηστισιμ|φυτικ)/;
const VEGETABLE_BALLS = /κολοκυθοκεφτ|ρεβιθοκεφτ|ντοματοκεφτ|falafel|φαλαφελ/;
const BEER = /(^| )(μπυρα|μπιρα|beer|bier|birra|cerveza|lager|pils|pilsner|weiss)( |$)/;
const GLUTEN_FREE = /χωρισ γλουτεν|gluten[- ]free|sin gluten|senza glutine|glutenfrei/;
const LACTOSE_FREE = /χωρισ λακτοζ|lactose[- ]free|sin lactosa|senza lattosio|laktosefrei|freelact/;

/**
 * A vegan word clears meat, fish, dairy and lactose but not gluten: a vegan moussaka still has its
 * flour. Lactose-free words clear lactose alone, so such milk stays dairy.
 */
const FALLS_UNDER: Record<AvoidKey, (food: AvoidFacts) => boolean> = {
  meat: ({ kind, words }) =>
    MEAT.has(kind) && !VEGAN.test(words) && !(kind === 'keftedes' && VEGETABLE_BALLS.test(words)),
  fish: ({ kind, words }) => FISH.has(kind) && !VEGAN.test(words),
  dairy: ({ kind, words }) => DAIRY.has(kind) && !VEGAN.test(words),
  // Beer words count only with the alcohol flag, which keeps "ginger beer" out.
  gluten: ({ kind, words, alcohol }) => (GLUTEN.has(kind) || (alcohol && BEER.test(words))) && !GLUTEN_FREE.test(words),
  lactose: ({ kind, words }) => LACTOSE.has(kind) && !VEGAN.test(words) && !LACTOSE_FREE.test(words),
  alcohol: ({ alcohol }) => alcohol,
};

export function parseAvoid(value: unknown): AvoidKey[] {
  return AVOID_KEYS.filter((key) => itemsOf(value).includes(key));
}

/** The avoided groups that the food falls under. */
export function avoidedIn(food: AvoidFacts, avoid: readonly AvoidKey[]): AvoidKey[] {
  return AVOID_KEYS.filter((key) => avoid.includes(key) && FALLS_UNDER[key](food));
}
