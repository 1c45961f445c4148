/*
 * Chooses between the best foods of the sources, given their scores. A pack prefers a real product
 * and takes something generic only if its label was not read. Any other dish takes a very sure
 * open database product first, then the catalog with a head start for Greek cooking, then the top
 * score. Both ladders return undefined when nothing scores enough.
 */
import type { FoodSource } from '@/lib/catalog/food';
import { type GroundingRequest, hasLabelMacros } from '../request';
import type { Scored } from './scoreFood';

/** In the order that settles near ties. The user's own foods are never matched. */
export const MATCH_SOURCES = ['greek_catalog', 'off', 'ciqual', 'usda'] as const;

export const TIE_WINDOW = 0.02;
const MIN_MATCH_SCORE = 0.62;
/**
 * Below this an "off" food can still win a dish, but only as one contender among the others.
 */
const SURE_OFF_SCORE = 0.86;
const GREEK_CUISINES = ['greek', 'mediterranean'];
const GREEK_HEAD_START = 0.08;

/** What will do for a pack that no product fits and whose label was not read. */
const PACKAGED_FALLBACKS = [
  { source: 'off', leastScore: 0.55 },
  { source: 'ciqual', leastScore: 0.7 },
  { source: 'greek_catalog', leastScore: 0.78 },
  { source: 'usda', leastScore: 0.9 },
] as const;

/** The best food of each source that has one. */
export type Bests = Partial<Record<FoodSource, Scored>>;

function atLeast(score: number, best: Scored | undefined): Scored | undefined {
  // The bound is inclusive: a score of exactly 0.62 passes a minimum of 0.62.
  return best && best.score >= score ? best : undefined;
}

export function packagedLadder(bests: Bests, request: GroundingRequest): Scored | undefined {
  const off = atLeast(MIN_MATCH_SCORE, bests.off);
  const own = atLeast(MIN_MATCH_SCORE, bests.greek_catalog);
  // A plain dish of the catalog is no product, so it can win a pack only through the fallbacks.
  const product = own?.food.dataType === 'branded' ? own : undefined;
  // With no product to beat, any "off" food that met the minimum is taken.
  if (off && off.score + TIE_WINDOW >= (product?.score ?? 0)) return off;
  // When the label was read and no product fits, the answer is none, rather than a generic food.
  if (product || hasLabelMacros(request)) return product;
  // The order decides, not the score: the first source to meet its own minimum wins.
  return PACKAGED_FALLBACKS.map(({ source, leastScore }) => atLeast(leastScore, bests[source])).find(Boolean);
}

export function generalLadder(bests: Bests, { cuisine }: GroundingRequest): Scored | undefined {
  const off = atLeast(SURE_OFF_SCORE, bests.off);
  // Compared with the catalog's raw score, even one below the minimum, and before any head start
  // for Greek dishes.
  if (off && off.score + TIE_WINDOW >= (bests.greek_catalog?.score ?? 0)) return off;

  const contenders = MATCH_SOURCES.flatMap((source) => atLeast(MIN_MATCH_SCORE, bests[source]) ?? []);
  // Without contenders this is -Infinity, which does no harm: own is then undefined too, and the
  // search below finds nothing.
  const topScore = Math.max(...contenders.map(({ score }) => score));
  const own = atLeast(MIN_MATCH_SCORE, bests.greek_catalog);
  if (own && GREEK_CUISINES.includes(cuisine) && own.score + GREEK_HEAD_START >= topScore) return own;
  // Contenders keep the order of MATCH_SOURCES, so among scores less than 0.02 from the top the
  // earlier source wins, even over a slightly higher score.
  return contenders.find(({ score }) => topScore - score < TIE_WINDOW);
}
