import { loadOnce } from '@/lib/values/promises';
import type { Food } from '../food';
import { loadPkCatalog } from '../shelf/download';
import { mergeListingsSlices } from '../shelf/listings/mergeListings';
import { rememberPrices } from '../shelf/prices';
import { catalogStamp, type ShelfCatalog } from '../shelf/records';
import { runSliced } from '../slices';
import { type BuiltCatalog, builtCatalogKey, readBuiltCatalog, writeBuiltCatalog } from './builtCatalog';
import { rememberCatalogIds } from './seeds';

let loaded: BuiltCatalog | null = null;

function warn(failure: unknown): void {
  console.warn('food catalog', failure);
}

async function shelfInHand(): Promise<ShelfCatalog | null> {
  const shelf = await loadPkCatalog();
  return shelf?.products.length ? shelf : null;
}

/** Prices answer at once by the ids as downloaded, and by merged-away ids when the merge has run. */
async function rememberPricesOf(shelf: ShelfCatalog): Promise<void> {
  rememberPrices(shelf);
  rememberPrices(await runSliced(mergeListingsSlices(shelf)));
}

async function cachedOrBuilt(shelf: ShelfCatalog | null): Promise<BuiltCatalog> {
  const key = builtCatalogKey(catalogStamp(shelf));
  const cached = key ? await readBuiltCatalog(key) : null;
  if (cached) {
    if (shelf) rememberPricesOf(shelf).catch(warn);
    return cached;
  }

  const { buildCatalog } = await import('./buildCatalog');
  const built = await buildCatalog(shelf);
  if (key) writeBuiltCatalog({ key, ...built }).catch(warn);
  return built;
}

async function warmUp(foods: Food[]): Promise<void> {
  const { warmSearch } = await import('../search/warmSearch');
  await warmSearch(foods);
}

async function load(): Promise<Food[]> {
  loaded = await cachedOrBuilt(await shelfInHand());
  rememberCatalogIds(loaded.foods);
  warmUp(loaded.foods).catch(warn);
  return loaded.foods;
}

// In a browser the tables come over the network, and one lost request must not leave the visit without foods.
const sharedLoad = loadOnce(load);

/** The catalog is loaded once a launch. A newer shelf catalog reaches its foods at the next one. */
export function loadCatalogFoods(): Promise<Food[]> {
  return sharedLoad();
}

export function preloadCatalogFoods(): void {
  loadCatalogFoods().catch(warn);
}

export function catalogFoodsIfLoaded(): Food[] | null {
  return loaded?.foods ?? null;
}

export function retiredCatalogFoods(): Food[] {
  return loaded?.retired ?? [];
}
