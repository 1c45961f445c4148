import type { Care } from '@/lib/catalog/quality/care';
import { scoreOf } from '@/lib/catalog/quality/foodQuality';
import { bandOf } from '@/lib/catalog/quality/records';
import { BAND_WEIGHTS, compareRanked } from '@/lib/catalog/search/ranking/order';
import type { ScoredFood } from '@/lib/catalog/search/ranking/score';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { type ChainSet, offersAt } from '../basket/chains';
import type { Shelf } from '../shelf/shelf';
import { aisleFitOf } from './aisleFit';
import { nounTest } from './nounTest';

/** A product that answers the query, with what it is ranked by. */
export interface Match {
  row: ShelfRow;
  hit: ScoredFood;
  /** Holds every word of the query exactly. */
  exact: boolean;
  /** A word of the query is what it is called. */
  called: boolean;
  /** How well the query names its category. */
  fit: number;
  isFood: boolean;
  /** How many products its category has, when the query names that. */
  aisleSize: number;
  /** How many of the chosen chains sell it. */
  chains: number;
  quality: number;
}

export type CompareMatches = (a: Match, b: Match) => number;

const NON_FOOD_QUALITY = 50;
const SOLD_WIDELY = 0.6;
const SOLD_HERE_AND_THERE = 0.25;

export function matchesOf(
  shelf: Shelf,
  hits: readonly ScoredFood[],
  query: string,
  chains: ChainSet,
  care?: Care,
): Match[] {
  const fitOf = aisleFitOf(query);
  const isCalled = nounTest(query);
  const matches: Match[] = [];
  for (const hit of hits) {
    const row = shelf.rowOfFood.get(hit.food.id);
    if (!row) continue;
    const fit = fitOf(row);
    const isFood = !hit.food.nonFood;
    matches.push({
      row,
      hit,
      exact: hit.exactHits === hit.tokens,
      called: isCalled(row),
      fit,
      isFood,
      aisleSize: fit > 0 ? (shelf.aisles.get(row.c ?? '')?.length ?? 0) : 0,
      chains: chains ? offersAt(row.p, chains).length : row.p.length,
      quality: isFood ? scoreOf(hit.food, care) : NON_FOOD_QUALITY,
    });
  }
  return matches;
}

/** The matches that pass the test, or all when none does. */
export function preferring(matches: readonly Match[], test: (match: Match) => boolean): readonly Match[] {
  const passing = matches.filter(test);
  return passing.length > 0 ? passing : matches;
}

/** "Milk" asks for food, though a shower gel holds the word too, and "beef" though dog food does. "Shampoo" does not. */
function asksForFood(matches: readonly Match[]): boolean {
  const exact = preferring(matches, (match) => match.exact);
  const deciding = preferring(exact, (match) => match.hit.ofItself);
  return deciding.filter((match) => match.isFood).length * 2 > deciding.length;
}

function byNoun(a: Match, b: Match): number {
  return Number(b.called) - Number(a.called);
}

/** The order of relevance. It depends on all the matches, also those that a filter then drops. */
export function rankShelf(matches: readonly Match[], chains: ChainSet): CompareMatches {
  const foodFirst = asksForFood(matches);
  const mostChains = chains?.size ?? matches.reduce((most, match) => Math.max(most, match.chains), 1);

  function chainTier(match: Match): number {
    const share = match.chains / mostChains;
    return Number(share >= SOLD_HERE_AND_THERE) + Number(share >= SOLD_WIDELY);
  }

  // A shelf that only some words name may be the wrong one: "frozen chicken" is no frozen meat, but chicken.
  return (a, b) =>
    Number(b.exact) - Number(a.exact) ||
    b.hit.hits - a.hit.hits ||
    (foodFirst ? Number(b.isFood) - Number(a.isFood) : 0) ||
    (a.hit.hits < a.hit.tokens ? byNoun(a, b) : 0) ||
    b.fit - a.fit ||
    byNoun(a, b) ||
    b.hit.closeness - a.hit.closeness ||
    Number(b.hit.ofItself) - Number(a.hit.ofItself) ||
    b.aisleSize - a.aisleSize ||
    chainTier(b) - chainTier(a) ||
    BAND_WEIGHTS[bandOf(b.quality)] - BAND_WEIGHTS[bandOf(a.quality)] ||
    b.chains - a.chains ||
    b.quality - a.quality ||
    b.hit.score - a.hit.score ||
    compareRanked(a.hit, b.hit);
}
