/*
 * Makes shelves for tests through the same steps as a downloaded catalog, including the merging of
 * listings.
 */
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { type Shelf, shelfOf } from '../shelf/shelf';

export function aShelf(products: ShelfRow[], merged?: Record<string, string>): Shelf {
  return shelfOf({ version: '2025-03-14', products, merged });
}

/** The same plain price at each of the chains. */
export function soldAt(chains: Iterable<string>, perUnit = 2): ShelfOffer[] {
  // A string counts as one chain per letter: `'ab'` gives offers at `a` and `b`.
  return Array.from(chains, (chain) => [chain, perUnit, perUnit, 0]);
}

export function idsOf(rows: readonly ShelfRow[]): string[] {
  return rows.map((row) => row.id);
}
