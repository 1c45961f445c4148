import { groupBy } from '@/lib/values/lists';
import type { ShelfOffer, ShelfRow } from '../records';
import { misspeltBrand, shownName } from './listingKey';

function hasLabelTable(row: ShelfRow): boolean {
  return row.v === 'label';
}

function betterKeeper(keeper: ShelfRow, row: ShelfRow): ShelfRow {
  if (row.p.length !== keeper.p.length) return row.p.length > keeper.p.length ? row : keeper;
  return hasLabelTable(row) && !hasLabelTable(keeper) ? row : keeper;
}

/** A chain that lists one product at two prices has it on offer. */
function lowestOffer(offers: readonly ShelfOffer[]): ShelfOffer {
  const lowest = offers.reduce((best, offer) => (offer[1] < best[1] ? offer : best));
  const [retailer, price, perUnit, , ...usualPrice] = lowest;
  return offers.some(([, other]) => other !== price) ? [retailer, price, perUnit, 1, ...usualPrice] : lowest;
}

function mergedOffers(rows: readonly ShelfRow[]): ShelfOffer[] {
  const offers = rows.flatMap((row) => row.p);
  const byRetailer = groupBy(offers, ([retailer]) => retailer);
  return Array.from(byRetailer.values(), lowestOffer).sort(([, a], [, b]) => a - b);
}

/** The one row that stands for all the listings of a product, with the best name and table among them. */
export function mergeRows(rows: readonly ShelfRow[]): ShelfRow {
  const keeper = rows.reduce(betterKeeper);
  const named = [keeper, ...rows].find((row) => !misspeltBrand(row)) ?? keeper;
  const n = shownName(named);
  if (rows.length === 1) return n === keeper.n ? keeper : { ...keeper, n };

  const { t, v } = [keeper, ...rows].find(hasLabelTable) ?? keeper;
  return { ...keeper, n, e: named.e || keeper.e, t, v, p: mergedOffers(rows) };
}
