import { memoizeByIdentity } from '@/lib/values/memoize';
import { loadOnce } from '@/lib/values/promises';
import { whenIdle } from '@/platform/launch/idle';
import type { Food } from '../food';
import { runSliced } from '../runSliced';
import { fetchNewerCatalog, loadPkCatalog, readCachedCatalog, readStoredStamp } from '../shelf/download';
import { mergeListingsSlices } from '../shelf/listings/mergeListings';
import { notePhotosOf } from '../shelf/photoUrl';
import { pkFoodsSlices } from '../shelf/pkFood';
import { rememberPrices } from '../shelf/prices';
import { catalogStamp, type ShelfCatalog } from '../shelf/records';
import {
  type BuiltShelf,
  builtCatalogKey,
  readBuiltCatalog,
  readBuiltShelf,
  type StoredCatalog,
  writeBuiltCatalog,
} from './builtCatalog';
import { rememberCatalogIds } from './seeds';

export interface PreparedCatalog extends StoredCatalog {
  stamp: string | null;
  readShelf(): Promise<BuiltShelf | null>;
}

let loaded: PreparedCatalog | null = null;
const watchers = new Set<() => void>();

function take(catalog: PreparedCatalog): void {
  loaded = catalog;
  rememberCatalogIds(catalog.foods);
  // All at once, so that they are drawn together.
  whenIdle(() => {
    for (const tell of watchers) tell();
  });
}

function warn(failure: unknown): void {
  console.warn('food catalog', failure);
}

async function readPrepared(stamp: string | null): Promise<PreparedCatalog | null> {
  const key = builtCatalogKey(stamp);
  const stored = key ? await readBuiltCatalog(key).catch(warn) : null;
  if (!stored) return null;
  notePhotosOf(stored);
  return { ...stored, readShelf: async () => (await loadStoredShelf()) ?? mergedDownload(), stamp };
}

/** For when only the shelf's part of what was prepared is lost. */
async function mergedDownload(): Promise<BuiltShelf | null> {
  const downloaded = await readCachedCatalog();
  if (!downloaded) return null;
  const catalog = await runSliced(mergeListingsSlices(downloaded));
  const products = await runSliced(pkFoodsSlices(catalog.products));
  return { catalog, goods: products.filter((food) => food.nonFood) };
}

/** The shelf of the catalog that was last downloaded, if that was prepared. */
export const loadStoredShelf = loadOnce(async () => {
  const key = builtCatalogKey(await readStoredStamp());
  return key ? readBuiltShelf(key) : null;
});

async function prepare(shelf: ShelfCatalog | null): Promise<PreparedCatalog> {
  const { buildCatalog } = await import('./buildCatalog');
  const built = await buildCatalog(shelf);
  const stamp = catalogStamp(shelf);
  const key = builtCatalogKey(stamp);
  if (key) writeBuiltCatalog(key, built).catch(warn);
  return { ...built, readShelf: async () => built.shelf, stamp };
}

const preparing = memoizeByIdentity((shelf: ShelfCatalog) => loadOnce(() => prepare(shelf)));

/** Works a downloaded catalog out, once for all who ask, and stores the result for the next launches. */
export function preparedFrom(shelf: ShelfCatalog): Promise<PreparedCatalog> {
  return preparing(shelf)();
}

/** The catalog that was last downloaded; null when none ever was. */
export const loadStoredCatalog = loadOnce(async (): Promise<PreparedCatalog | null> => {
  const stamp = await readStoredStamp();
  if (!stamp) return null;
  const prepared = await readPrepared(stamp);
  if (prepared) return prepared;
  const shelf = await readCachedCatalog();
  return shelf?.products.length ? preparedFrom(shelf) : null;
});

async function firstCatalog(): Promise<PreparedCatalog> {
  const shelf = await loadPkCatalog();
  return shelf?.products.length ? preparedFrom(shelf) : ((await readPrepared(null)) ?? prepare(null));
}

/** This launch's catalog, or the one that came too late for it on a new device. Rejects until there is a shelf. */
async function catalogWithShelf(): Promise<PreparedCatalog> {
  await loadCatalogFoods();
  if (loaded?.stamp) return loaded;
  const late = (await readCachedCatalog()) ?? (await fetchNewerCatalog(null));
  if (!late) throw new Error('The shelf catalog could not be had');
  const prepared = await preparedFrom(late);
  take(prepared);
  return prepared;
}

/** The diary's screens do without prices until one of them asks. */
export const loadShelfPrices = loadOnce(async () => {
  const shelf = await (await catalogWithShelf()).readShelf();
  if (!shelf) throw new Error('The shelf catalog is lost');
  rememberPrices(shelf.catalog);
});

/** Also finds a product that this launch's foods lack because the shelf came too late for them. */
export async function findShelfFood(externalId: string): Promise<Food | undefined> {
  const { foods } = await catalogWithShelf();
  return foods.find((food) => food.externalId === externalId);
}

/** Gets a newer catalog ready for the next launch. A new device that has no shelf yet takes it at once. */
async function lookForNewer({ stamp }: PreparedCatalog): Promise<void> {
  const newer = await fetchNewerCatalog(stamp ? { version: stamp } : null);
  const prepared = newer && (await preparedFrom(newer));
  if (prepared && !loaded?.stamp) take(prepared);
}

async function load(): Promise<Food[]> {
  const catalog = (await loadStoredCatalog()) ?? (await firstCatalog());
  take(catalog);
  lookForNewer(catalog).catch(warn);
  return catalog.foods;
}

// In a browser the tables come over the network, and one lost request must not leave the visit without foods.
const sharedLoad = loadOnce(load);

/** The catalog is loaded once a launch. A newer shelf catalog reaches its foods at the next one. */
export function loadCatalogFoods(): Promise<Food[]> {
  return sharedLoad();
}

/** Also tries again for what an earlier call could not get. */
export function preloadCatalogFoods(): void {
  const work = loaded && !loaded.stamp ? lookForNewer(loaded) : loadCatalogFoods();
  work.catch(warn);
}

/** Calls back once the foods are in, and again if the shelf comes later. Returns a function that stops it. */
export function watchCatalog(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export function catalogFoodsIfLoaded(): Food[] | null {
  return loaded?.foods ?? null;
}

export function retiredCatalogFoods(): Food[] {
  return loaded?.retired ?? [];
}
