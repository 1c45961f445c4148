import type { Food } from '../food';
import { prepareCatalogFood } from '../prepare/prepareFood';
import { catalogFoodsSlices } from '../prepare/rawFoods';
import { rememberPrices } from '../shelf/prices';
import type { ShelfCatalog } from '../shelf/records';
import { runSliced } from '../slices';
import type { BuiltCatalog } from './builtCatalog';
import { withShelfSlices } from './withShelf';

async function joinShelf(builtIn: readonly Food[], downloaded: ShelfCatalog): Promise<BuiltCatalog> {
  const { foods, retired, shelf } = await runSliced(withShelfSlices(builtIn, downloaded, prepareCatalogFood));
  rememberPrices(shelf);
  return { foods, retired };
}

/** Prepares the catalog from the tables. Load this module with `import()`, so that they stay in a chunk of their own. */
export async function buildCatalog(shelf: ShelfCatalog | null): Promise<BuiltCatalog> {
  const builtIn: BuiltCatalog = { foods: await runSliced(catalogFoodsSlices()), retired: [] };
  if (!shelf) return builtIn;

  // A stored shelf catalog that can't be merged must not leave every launch without foods.
  return joinShelf(builtIn.foods, shelf).catch((failure: unknown) => {
    console.warn('shelf catalog', failure);
    return builtIn;
  });
}
