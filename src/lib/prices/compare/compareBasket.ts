import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { sumBy, unique } from '@/lib/values/lists';
import type { BasketLine } from '@/state/stored/savedBasket';
import { type ChainSet, offersAt } from '../basket/chains';
import { toCents, toEuros } from '../cents';
import type { Shelf } from '../shelf/shelf';

/** A line whose product has a price somewhere. */
export interface PricedLine extends BasketLine {
  row: ShelfRow;
  /** Only those at the chosen chains, so there may be none. */
  offers: ShelfOffer[];
}

export interface ChainTotal {
  retailer: string;
  /** Of the lines that the chain has. */
  total: number;
  have: number;
  /** Line ids. */
  missing: string[];
}

/** A basket bought at several chains. */
export interface Split {
  total: number;
  /** The chain of each line, by the line's id. */
  picks: Map<string, string>;
}

export interface BasketComparison {
  priced: number;
  /** The fullest first, then the cheapest. */
  chains: ChainTotal[];
  /** Every line where it is cheapest. */
  split: Split | null;
  /** Ids of the lines that have no price anywhere. */
  unlisted: string[];
}

export function priceAt(offers: readonly ShelfOffer[], chainId: string): number | undefined {
  return offers.find((offer) => offer[0] === chainId)?.[1];
}

export function pricedLines(lines: readonly BasketLine[], rows: Shelf['rows'], chosen: ChainSet): PricedLine[] {
  return lines.flatMap((line) => {
    const row = rows.get(line.id);
    return line.qty > 0 && row?.p.length ? { ...line, row, offers: offersAt(row.p, chosen) } : [];
  });
}

export function fullestThenCheapest(a: ChainTotal, b: ChainTotal): number {
  return b.have - a.have || a.total - b.total || a.retailer.localeCompare(b.retailer);
}

function totalAt(retailer: string, lines: readonly PricedLine[]): ChainTotal {
  const missing = lines.filter(({ offers }) => priceAt(offers, retailer) === undefined).map(({ id }) => id);
  const cents = sumBy(lines, ({ offers, qty }) => toCents(priceAt(offers, retailer) ?? 0) * qty);
  return { retailer, total: toEuros(cents), have: lines.length - missing.length, missing };
}

function cheapestSplit(lines: readonly PricedLine[]): Split {
  const picks = new Map<string, string>();
  let cents = 0;
  for (const { id, qty, offers } of lines) {
    if (offers.length === 0) continue;
    const [chainId, price] = offers.reduce((best, offer) => (toCents(offer[1]) < toCents(best[1]) ? offer : best));
    picks.set(id, chainId);
    cents += toCents(price) * qty;
  }
  return { total: toEuros(cents), picks };
}

export function compareBasket(
  lines: readonly BasketLine[],
  rows: Shelf['rows'],
  chosen: ChainSet = null,
): BasketComparison {
  const priced = pricedLines(lines, rows, chosen);
  const chainIds = unique(priced.flatMap(({ offers }) => offers.map(([chainId]) => chainId)));
  return {
    priced: priced.length,
    chains: chainIds.map((chainId) => totalAt(chainId, priced)).sort(fullestThenCheapest),
    split: priced.length > 0 ? cheapestSplit(priced) : null,
    unlisted: lines.filter(({ id, qty }) => qty > 0 && !rows.get(id)?.p.length).map(({ id }) => id),
  };
}
