/*
 * Sorts the built-in foods into kept and retired, merges the shelf's listings, then turns the
 * merged products into foods. The kept built-in foods come first in the result, the edible shelf
 * foods after them, and non-food goods go apart into `shelf`. Work is yielded between slices
 * throughout.
 */
import type { Food } from '../food';
import { mergeListingsSlices } from '../shelf/listings/mergeListings';
import { pkFood, pkFoodsSlices } from '../shelf/pkFood';
import { isNonFoodRow, type ShelfCatalog } from '../shelf/records';
import { isTypicalTable } from '../shelf/typicalTable';
import { forEachSlices, mapSlices, type Work } from '../slices';
import type { BuiltCatalog } from './builtCatalog';

/** Joins the shelf's foods to the built-in ones, and retires the built-in products that the shelf knows better. The sample knows none. */
export function* withShelfSlices(
  builtIn: readonly Food[],
  downloaded: ShelfCatalog,
  prepare: (food: Food) => Food,
): Work<BuiltCatalog> {
  const shelved = (food: Food) => prepare(downloaded.sample ? { ...food, sample: true } : food);
  const supersededIds = new Set(downloaded.products.map((row) => row.s));
  // With a real shelf, an `sm:` food retires when a downloaded row names its id in `s`, or when
  // its table is only a typical one.
  const isCovered = (food: Food) =>
    !downloaded.sample &&
    food.externalId.startsWith('sm:') &&
    (isTypicalTable(food) || supersededIds.has(food.externalId));

  const kept: Food[] = [];
  const retired: Food[] = [];
  yield* forEachSlices(builtIn, (food) => (isCovered(food) ? retired : kept).push(food));

  const catalog = yield* mergeListingsSlices(downloaded);
  yield* forEachSlices(downloaded.products, (row) => {
    // A listing merged into another leaves the catalog but is still built as a retired food.
    if (catalog.merged?.[row.id] && !isNonFoodRow(row)) retired.push(shelved(pkFood(row)));
  });

  const products = yield* pkFoodsSlices(catalog.products);
  const goods = products.filter((food) => food.nonFood);
  const edible = yield* mapSlices(
    products.filter((food) => !food.nonFood),
    shelved,
  );
  return { foods: kept.concat(edible), retired, shelf: { catalog, goods } };
}
