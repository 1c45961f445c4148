import type { Food } from '../food';
import { withOwnAliases } from '../prepare/ownAliases';
import { prepareCatalogFood } from '../prepare/prepareFood';
import { catalogFoodsSlices } from '../prepare/rawFoods';
import { runSliced } from '../runSliced';
import type { ShelfCatalog } from '../shelf/records';
import { mapSlices } from '../slices';
import type { BuiltCatalog } from './builtCatalog';
import { withShelfSlices } from './withShelf';

function builtInAlone(foods: Food[]): BuiltCatalog {
  return { foods, retired: [], shelf: null };
}

/** Prepares the catalog from the tables. Load this module with `import()`, so that they stay in a chunk of their own. */
export async function buildCatalog(shelf: ShelfCatalog | null): Promise<BuiltCatalog> {
  const builtIn = await runSliced(mapSlices(await runSliced(catalogFoodsSlices()), withOwnAliases));
  if (!shelf) return builtInAlone(builtIn);

  // A stored shelf catalog that can't be merged must not leave every launch without foods.
  return runSliced(withShelfSlices(builtIn, shelf, (food) => withOwnAliases(prepareCatalogFood(food)))).catch(
    (failure: unknown) => {
      console.warn('shelf catalog', failure);
      return builtInAlone(builtIn);
    },
  );
}
