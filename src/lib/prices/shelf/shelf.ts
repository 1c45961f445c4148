import type { Food } from '@/lib/catalog/food';
import { warmSearch } from '@/lib/catalog/search/warmSearch';
import { mergeListingsSlices } from '@/lib/catalog/shelf/listings/mergeListings';
import { pkFoodsSlices } from '@/lib/catalog/shelf/pkFood';
import { rememberPrices } from '@/lib/catalog/shelf/prices';
import { addMergedIds, type ShelfCatalog, type ShelfRow } from '@/lib/catalog/shelf/records';
import { forEachSlices, runNow, type Work } from '@/lib/catalog/slices';
import { addToGroup } from '@/lib/values/lists';
import { type ChainSet, isSoldAt } from '../basket/chains';

/** The shelf catalog as the price screens read it. Never changed in place: a change makes a new shelf. */
export interface Shelf {
  /** With each product listed once. */
  catalog: ShelfCatalog;
  /** By row id, and by the ids that were merged into a row. */
  rows: ReadonlyMap<string, ShelfRow>;
  /** One for each row, in the catalog's order. */
  foods: readonly Food[];
  rowOfFood: ReadonlyMap<string, ShelfRow>;
  /** By the same ids as `rows`. */
  foodOfRow: ReadonlyMap<string, Food>;
  /** The rows of each Greek category. */
  aisles: ReadonlyMap<string, readonly ShelfRow[]>;
}

export function* shelfSlices(downloaded: ShelfCatalog): Work<Shelf> {
  const catalog = yield* mergeListingsSlices(downloaded);
  const foods = yield* pkFoodsSlices(catalog.products);

  const rows = new Map<string, ShelfRow>();
  const rowOfFood = new Map<string, ShelfRow>();
  const foodOfRow = new Map<string, Food>();
  const aisles = new Map<string, ShelfRow[]>();
  yield* forEachSlices(catalog.products.entries(), ([index, row]) => {
    const food = foods[index];
    if (!food) return;
    rows.set(row.id, row);
    rowOfFood.set(food.id, row);
    foodOfRow.set(row.id, food);
    if (row.c) addToGroup(aisles, row.c, row);
  });
  addMergedIds(rows, catalog);
  addMergedIds(foodOfRow, catalog);

  void warmSearch(foods);
  rememberPrices(catalog);
  return { catalog, rows, foods, rowOfFood, foodOfRow, aisles };
}

export function shelfOf(catalog: ShelfCatalog): Shelf {
  return runNow(shelfSlices(catalog));
}

/** The rows of the foods that the chosen chains sell, in the foods' order. */
export function sectionRows(shelf: Shelf, foods: readonly Food[], chains: ChainSet = null): ShelfRow[] {
  return foods.flatMap((food) => shelf.rowOfFood.get(food.id) ?? []).filter((row) => isSoldAt(row, chains));
}
