/*
 * Compares the categories of a catalog with those that the household's needs ask for, and words
 * the result as notes. The first line always appears; the others only when they have names to
 * tell.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { aisleLookup, needCandidates } from '@/lib/household/candidates';
import { NEED_ROWS } from '@/lib/household/tables/needRows';
import { groupBy } from '@/lib/values/lists';
import { noteOn } from './noteOn';

/** A misspelt category or an odd pack is no fault, but the household silently goes without the product. */
export function coverageNotes(products: readonly ShelfRow[]): string[] {
  const aisles = groupBy(products, ({ c = '' }) => c.trim());
  const rowsOf = aisleLookup(aisles);
  const covered = NEED_ROWS.filter((need) => need.aisles.some((name) => aisles.has(name)));
  // Only covered needs are tried, so a need without its category isn't told here as unfit.
  const unfit = covered
    .filter((need) => needCandidates({ ...need, amount: 1 }, rowsOf, {}).length === 0)
    .map(({ en }) => en);
  // The lactose-free and gluten-free variants have categories of their own, which count as used.
  const sought = new Set(
    NEED_ROWS.flatMap((need) => [need, need.lactoseFree, need.glutenFree].flatMap((each) => each?.aisles ?? [])),
  );
  const unused = [...aisles.keys()].filter((name) => name && !sought.has(name));

  return [
    `Its categories cover ${covered.length} of the household's ${NEED_ROWS.length} needs.`,
    ...noteOn('No product has the unit, pack or name that these ask for', unfit),
    ...noteOn("Categories that the household doesn't use", unused),
  ];
}
