import type { BasketLine } from '@/state/stored/savedBasket';
import { type PricedLine, priceAt, pricedLines } from '../compare/compareBasket';
import { type RankedChain, substituteFor } from '../compare/fillGaps';
import { substituteCost } from '../compare/similarAt';
import type { Shelf } from '../shelf/shelf';

export interface BasketPart {
  /** The shelf product that is bought. */
  id: string;
  /** In packs, and not always whole ones. */
  qty: number;
  /** Of one pack, today. */
  price: number;
}

/** What a chain would sell to fill a basket today. */
export interface ChainBasket {
  retailer: string;
  total: number;
  parts: BasketPart[];
  /** How many of the parts are substitutes. */
  similar: number;
  /** Euros added to every day's total, for what has no price of its own. */
  extra?: number;
}

interface HouseholdChain {
  retailer: string;
  total: number;
  estimated: number;
  picks: readonly { row: { id: string }; price: number; cost: number }[];
}

function partAt(chain: RankedChain, { id, qty, row }: PricedLine): BasketPart | null {
  const price = priceAt(row.p, chain.retailer);
  if (price !== undefined) return { id: row.id, qty, price };
  const substitute = substituteFor(chain, id);
  if (!substitute) return null;
  // Of its cost in whole cents, as the total counts it, or the rounding would pass for a change of price.
  const packs = substituteCost(substitute) / substitute.price;
  return { id: substitute.row.id, qty: qty * packs, price: substitute.price };
}

/** Of the chains that can fill the whole basket. */
export function chainBaskets(
  ranked: readonly RankedChain[],
  lines: readonly BasketLine[],
  rows: Shelf['rows'],
): ChainBasket[] {
  const priced = pricedLines(lines, rows, null);
  return ranked.flatMap((chain) => {
    const { retailer, withSimilar: total, substitutes } = chain;
    if (total === null) return [];
    return { retailer, total, parts: priced.flatMap((line) => partAt(chain, line) ?? []), similar: substitutes.length };
  });
}

export function needBaskets(ranked: readonly HouseholdChain[]): ChainBasket[] {
  return ranked.map(({ retailer, total, estimated, picks }) => ({
    retailer,
    total: estimated,
    parts: picks
      .filter(({ price }) => price > 0)
      .map(({ row, price, cost }) => ({ id: row.id, qty: cost / price, price })),
    similar: 0,
    extra: estimated - total,
  }));
}
