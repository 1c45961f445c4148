import { groupBySlices, mapSlices, runNow, type Work } from '../../slices';
import type { ShelfCatalog } from '../records';
import { usualPricePerUnit, withPackFromName } from '../sizes/packCorrection';
import { listingKey } from './listingKey';
import { mergeRows } from './mergeRows';

const mergedCatalogs = new WeakMap<ShelfCatalog, ShelfCatalog>();

/** An id that the catalog had already merged follows its keeper, when that is now merged away in its turn. */
function mergedIds(earlier: ShelfCatalog['merged'], keeperIds: ReadonlyMap<string, string>): Record<string, string> {
  const followed = Object.entries(earlier ?? {}).map(([id, keeperId]) => [id, keeperIds.get(keeperId) ?? keeperId]);
  return Object.fromEntries([...followed, ...keeperIds]);
}

function* mergeAnew(catalog: ShelfCatalog): Work<ShelfCatalog> {
  const usualOf = yield* usualPricePerUnit(catalog.products);
  const corrected = yield* mapSlices(catalog.products, (row) => withPackFromName(row, usualOf(row)));
  const listings = yield* groupBySlices(corrected, listingKey);

  const keeperIds = new Map<string, string>();
  const products = yield* mapSlices(listings.values(), (rows) => {
    const keeper = mergeRows(rows);
    for (const { id } of rows) if (id !== keeper.id) keeperIds.set(id, keeper.id);
    return keeper;
  });

  const isUnchanged = catalog.products.every((row, index) => row === products[index]);
  return isUnchanged ? catalog : { ...catalog, products, merged: mergedIds(catalog.merged, keeperIds) };
}

/** The catalog with its pack sizes corrected and each product listed once. A catalog object is merged only once. */
export function* mergeListingsSlices(catalog: ShelfCatalog): Work<ShelfCatalog> {
  const merged = mergedCatalogs.get(catalog) ?? (yield* mergeAnew(catalog));
  mergedCatalogs.set(catalog, merged);
  return merged;
}

export function mergeListings(catalog: ShelfCatalog): ShelfCatalog {
  return runNow(mergeListingsSlices(catalog));
}
