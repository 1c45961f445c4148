import { foldSearchText } from '@/lib/catalog/search/fold';
import { type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { type ChainSet, offersAt } from '@/lib/prices/basket/chains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { groupBy, unique } from '@/lib/values/lists';
import { isBetween, median } from '@/lib/values/numbers';
import type { HouseholdNeed } from './need';

/** Figures this close are equal but for floating-point error. */
export const TOLERANCE = 1e-9;

/** A regular price below this share of the product's median price is a slip in the chain's report. */
const OUTLIER_SHARE = 0.4;

/** Today's prices, offers included, or every product at its price without an offer. */
export type PriceMode = 'now' | 'usual';

export interface PriceOptions {
  only?: ChainSet;
  prices?: PriceMode;
}

export interface NeedChoice {
  row: ShelfRow;
  /** Of one pack. */
  price: number;
  perUnit: number;
  offer: boolean;
}

export interface Candidate extends NeedChoice {
  retailer: string;
}

type Aisles = Shelf['aisles'];

/** The catalog spells some aisles both with and without a blank at the end. */
export function aisleLookup(aisles: Aisles): (name: string) => ShelfRow[] {
  const spellings = groupBy(aisles, ([name]) => name.trim());
  return (name) => spellings.get(name)?.flatMap(([, rows]) => rows) ?? [];
}

export function fitsNeed({ unit, pack, brands, all = [], none = [] }: HouseholdNeed, row: ShelfRow): boolean {
  if (unitOfRow(row) !== unit || (brands && row.pl === 1)) return false;
  if (!row.q || !isBetween(row.q, pack[0] - TOLERANCE, pack[1] + TOLERANCE)) return false;

  const name = ` ${foldSearchText(row.n)}`;
  const startsWord = (word: string) => name.includes(` ${word}`);
  return !none.some(startsWord) && all.every((group) => group.some(startsWord));
}

function candidatesOfRow(row: ShelfRow, { only = null, prices = 'now' }: PriceOptions): Candidate[] {
  const lowestCredible = row.p.length > 1 ? OUTLIER_SHARE * median(row.p.map(([, price]) => price)) : 0;
  return offersAt(row.p, only).flatMap(([retailer, current, , , usual]) => {
    const price = prices === 'usual' ? (usual ?? current) : current;
    const reduced = usual !== undefined;
    if (!row.q || price <= 0 || (!reduced && price < lowestCredible)) return [];
    return { retailer, row, price, perUnit: price / row.q, offer: reduced && prices === 'now' };
  });
}

/** Every offer of every product that fits, in the order of the need's aisles. */
export function needCandidates(
  need: HouseholdNeed,
  rowsOf: (aisle: string) => ShelfRow[],
  options: PriceOptions,
): Candidate[] {
  return unique(need.aisles.flatMap(rowsOf))
    .filter((row) => fitsNeed(need, row))
    .flatMap((row) => candidatesOfRow(row, options));
}

/** What fits a need at one chain, the cheapest per unit first. */
export function needChoicesAt(
  need: HouseholdNeed,
  aisles: Aisles,
  chainId: string,
  options: PriceOptions = {},
): NeedChoice[] {
  return needCandidates(need, aisleLookup(aisles), options)
    .flatMap(({ retailer, ...choice }) => (retailer === chainId ? choice : []))
    .sort((a, b) => a.perUnit - b.perUnit || a.price - b.price);
}
