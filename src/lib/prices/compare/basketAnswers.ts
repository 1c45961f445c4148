import { sumBy } from '@/lib/values/lists';
import type { BasketLine } from '@/state/stored/savedBasket';
import type { ChainSet } from '../basket/chains';
import { toCents, toEuros } from '../cents';
import type { Shelf } from '../shelf/shelf';
import { type BasketComparison, type PricedLine, pricedLines, type Split } from './compareBasket';
import { isComplete, isCovered, type RankedChain } from './fillGaps';

const LEAST_SAVING_PERCENT = 2;
const LEAST_CENTS_FOR_A_SWAP = 20;
const LEAST_CENTS_FOR_A_TRIP = 100;

interface OneShop {
  retailer: string;
  total: number;
}

type Pair = [string, string];

export interface TwoShops extends Split {
  retailers: Pair;
  /** Null when no single chain has everything. */
  saving: number | null;
}

export interface BasketAnswers {
  /** The cheapest chain that has every product. */
  same: OneShop | null;
  /** A chain that is cheaper with similar products in place of those it lacks. */
  similar: (OneShop & { substitutes: number }) | null;
  twoShops: TwoShops | null;
}

function savesEnough(saving: number, total: number, leastCents: number): boolean {
  const cents = toCents(saving);
  return cents >= leastCents && cents * 100 >= toCents(total) * LEAST_SAVING_PERCENT;
}

/** Whether a saving is worth taking similar products for. */
export function worthIt(saving: number, total: number): boolean {
  return savesEnough(saving, total, LEAST_CENTS_FOR_A_SWAP);
}

/** Whether a saving is worth a second shop. */
export function worthTheTrip(saving: number, total: number): boolean {
  return savesEnough(saving, total, LEAST_CENTS_FOR_A_TRIP);
}

function similarAnswer(ranked: readonly RankedChain[], same: OneShop | null): BasketAnswers['similar'] {
  const chain = ranked.find(isCovered);
  if (!chain || (same && !worthIt(same.total - chain.withSimilar, same.total))) return null;
  return { retailer: chain.retailer, total: chain.withSimilar, substitutes: chain.substitutes.length };
}

/** Infinite where the chain lacks the line, so that a pair that leaves a line out can't win. */
function centsAt({ offers }: PricedLine, chainId: string): number {
  return offers.reduce((least, [id, price]) => (id === chainId ? Math.min(least, toCents(price)) : least), Infinity);
}

function cheapestPair(chainIds: readonly string[], lines: readonly PricedLine[]) {
  let best: { pair: Pair; cents: number } | null = null;
  for (const [index, a] of chainIds.entries()) {
    for (const b of chainIds.slice(index + 1)) {
      const cents = sumBy(lines, (line) => Math.min(centsAt(line, a), centsAt(line, b)) * line.qty);
      if (cents < (best?.cents ?? Infinity)) best = { pair: [a, b], cents };
    }
  }
  return best;
}

function twoShopsAnswer(chainIds: string[], lines: readonly PricedLine[], same: OneShop | null): TwoShops | null {
  const best = cheapestPair(chainIds, lines);
  if (!best) return null;
  const [a, b] = best.pair;
  const picks = new Map(lines.map((line) => [line.id, centsAt(line, a) <= centsAt(line, b) ? a : b]));
  if (new Set(picks.values()).size < 2) return null;

  const answer = { retailers: best.pair, total: toEuros(best.cents), picks };
  if (!same) return { ...answer, saving: null };
  const saving = toEuros(toCents(same.total) - best.cents);
  return worthTheTrip(saving, same.total) ? { ...answer, saving } : null;
}

/** `ranked` must be in the order of `fillGaps`, where the first chain of each kind is its cheapest. */
export function basketAnswers(
  comparison: BasketComparison,
  ranked: readonly RankedChain[],
  lines: readonly BasketLine[],
  rows: Shelf['rows'],
  chosen: ChainSet,
): BasketAnswers {
  const complete = ranked.find(isComplete);
  const same = complete ? { retailer: complete.retailer, total: complete.total } : null;
  const chainIds = comparison.chains.map(({ retailer }) => retailer);
  return {
    same,
    similar: similarAnswer(ranked, same),
    twoShops: twoShopsAnswer(chainIds, pricedLines(lines, rows, chosen), same),
  };
}
