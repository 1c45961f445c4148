import type { Food } from '@/lib/catalog/food';
import { mergeListings } from '@/lib/catalog/shelf/listings/mergeListings';
import { pkFoodsSlices } from '@/lib/catalog/shelf/pkFood';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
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

/** A pack of several is sold under its whole name, while the diary names one of them. */
function asSold(food: Food, { n, e }: ShelfRow): Food {
  const nameEn = e || n;
  return food.nameEl === n && food.nameEn === nameEn ? food : { ...food, nameEl: n, nameEn };
}

/** `stock` holds a food for each row of the catalog, in which every product is listed once. */
export function* shelfSlices(catalog: ShelfCatalog, stock: Iterable<Food>): Work<Shelf> {
  const foodsByExternalId = new Map<string, Food>();
  yield* forEachSlices(stock, (food) => foodsByExternalId.set(food.externalId, food));

  const rows = new Map<string, ShelfRow>();
  const foods: Food[] = [];
  const rowOfFood = new Map<string, ShelfRow>();
  const foodOfRow = new Map<string, Food>();
  const aisles = new Map<string, ShelfRow[]>();
  yield* forEachSlices(catalog.products, (row) => {
    const listed = foodsByExternalId.get(PK_PREFIX + row.id);
    if (!listed) return;
    const food = asSold(listed, row);
    foods.push(food);
    rows.set(row.id, row);
    rowOfFood.set(food.id, row);
    foodOfRow.set(row.id, food);
    if (row.c) addToGroup(aisles, row.c, row);
  });
  addMergedIds(rows, catalog);
  addMergedIds(foodOfRow, catalog);

  rememberPrices(catalog);
  return { catalog, rows, foods, rowOfFood, foodOfRow, aisles };
}

/** The shelf of a catalog as downloaded, all at once. */
export function shelfOf(downloaded: ShelfCatalog): Shelf {
  const catalog = mergeListings(downloaded);
  return runNow(shelfSlices(catalog, runNow(pkFoodsSlices(catalog.products))));
}

/** The rows of the foods that the chosen chains sell, in the foods' order. */
export function sectionRows(shelf: Shelf, foods: readonly Food[], chains: ChainSet = null): ShelfRow[] {
  return foods.flatMap((food) => shelf.rowOfFood.get(food.id) ?? []).filter((row) => isSoldAt(row, chains));
}
