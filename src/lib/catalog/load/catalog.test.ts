/*
 * Runs launches of the food catalog against a device storage held in memory and a cloud service
 * that refuses requests until a test scripts an answer. A launch imports the modules afresh, so
 * the `device` object is what carries over from one to the next. Its count of preparations tells a
 * catalog built from the tables from one read back out of the cache. Background writes have to
 * settle before the next launch or test begins, or they would be missed or leak.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import type { Build } from '@/platform/app/build.port';
import type { Food } from '../food';
import type { ShelfCatalog } from '../shelf/records';
import { aShelfRow } from '../testing/foods';

const BUILT_KEY = 'velmaris.catalog.built';
const SHELF_KEY = 'velmaris.catalog.posokanei';

// Both outlive a launch, as the device's storage does.
const device = vi.hoisted(() => ({ values: new Map<string, string>(), preparations: 0 }));

vi.mock('@/platform/storage/keyValue', () => ({
  keyValue: {
    get: async (key: string) => device.values.get(key) ?? null,
    set: async (key: string, value: string) => void device.values.set(key, value),
  },
}));

// So that what a launch stores in the background is done with its imports.
vi.mock('@/platform/launch/turn', () => ({ giveTurn: async () => {} }));

vi.mock('../prepare/rawFoods', async () => {
  const { aFood } = await import('../testing/foods');
  const { mapSlices } = await import('../slices');
  const product = { cuisineTags: ['supermarket'] };
  const typical = { kcal100g: 97, protein100g: 9, carb100g: 3.5, fat100g: 5 };
  // The second food repeats the nutrients of the first, and the merge is expected to retire it.
  // The last keeps the values that `aFood` gives it and stays on offer.
  const foods = [
    aFood({ externalId: 'fava', ...typical }),
    aFood({ externalId: 'sm:typical', ...product, ...typical }),
    aFood({ externalId: 'sm:superseded', ...product }),
    aFood({ externalId: 'sm:labelled', ...product }),
  ];
  return {
    catalogFoodsSlices: () => {
      // A build asks for the tables once, and a launch served from the cache doesn't ask at all.
      device.preparations++;
      return mapSlices(foods, (food) => food);
    },
  };
});

const BUILT_IN = ['fava', 'sm:typical', 'sm:superseded', 'sm:labelled'];

/**
 * The first two names differ only in capitals, accents and the spelling of grams, so they should
 * count as one product. `nf` keeps the soap out of the foods.
 */
const shelf: ShelfCatalog = {
  version: '2025-03-14',
  products: [
    aShelfRow({ id: 'kept', n: 'Γιαούρτι 4x200g' }),
    aShelfRow({ id: 'twin', n: 'ΓΙΑΟΥΡΤΙ 4x200γρ', s: 'sm:superseded' }),
    aShelfRow({ id: 'soap', n: 'Σαπούνι', nf: 1 }),
  ],
};

const externalIds = (foods: readonly Food[]) => foods.map(({ externalId }) => externalId);
const backgroundWork = () => vi.dynamicImportSettled();

/**
 * The modules keep their state in variables, so only a reset registry makes a new launch. The
 * settings must be in place before anything loads, since the cache key is worked out from them.
 */
async function launch(settings: Partial<Build> = { catalogFingerprint: 'f1' }) {
  vi.resetModules();
  scriptService(refusal(503));
  Object.assign((await import('@/platform/app/build')).build, settings);
  return { ...(await import('./catalog')), ...(await import('./packs')), ...(await import('../shelf/prices')) };
}

/** The number of preparations that a launch needed. */
async function preparationsOfLaunch(settings?: Partial<Build>): Promise<number> {
  const before = device.preparations;
  await (await launch(settings)).loadCatalogFoods();
  // The catalog is stored without the caller waiting for it. Without this pause the next launch
  // could find the cache half written.
  await backgroundWork();
  return device.preparations - before;
}

beforeEach(() => {
  device.values.clear();
  device.preparations = 0;
});

// A late write would otherwise land in the storage that the next test has just cleared.
afterEach(backgroundWork);

test('without a shelf catalog, all callers share one load of the built-in foods', async () => {
  const app = await launch();
  const loads = [app.loadCatalogFoods(), app.loadCatalogFoods()];
  // Both loads are still pending here, so there is no list to hand out yet.
  expect(app.catalogFoodsIfLoaded()).toBeNull();

  const [foods = [], again] = await Promise.all(loads);
  expect(externalIds(foods)).toEqual(BUILT_IN);
  expect(again).toBe(foods);
  expect(app.catalogFoodsIfLoaded()).toBe(foods);
  expect(app.retiredCatalogFoods()).toEqual([]);
  expect(device.preparations).toBe(1);
});

test.each(['built', 'cached'])('a shelf catalog adds its foods and retires those it covers (%s)', async (origin) => {
  device.values.set(SHELF_KEY, JSON.stringify(shelf));
  // An earlier launch fills the cache. The total below is 1 either way: this launch prepares once,
  // or the earlier one did and this one adds 0.
  if (origin === 'cached') await preparationsOfLaunch();

  const { loadCatalogFoods, loadShelfPrices, retiredCatalogFoods, shelfPrices, ...others } = await launch();
  const { packIdOfFoodId, photoPackOfFoodId, loadStoredCatalog } = others;
  const foods = await loadCatalogFoods();
  const retired = retiredCatalogFoods();
  await loadShelfPrices();

  expect(externalIds(foods)).toEqual(['fava', 'sm:labelled', 'pk:kept']);
  expect(foods.at(-1)).toMatchObject({ nameEl: 'Γιαούρτι 200g', chains: 1 });
  expect(externalIds(retired)).toEqual(['sm:typical', 'sm:superseded', 'pk:twin']);
  // Retired foods are still found by id, so an old diary entry for the twin keeps its pack.
  expect(retired.map(({ id }) => packIdOfFoodId(id))).toEqual([null, null, 'twin']);
  expect(foods.map(({ id }) => photoPackOfFoodId(id))).toEqual([null, null, 'kept']);
  expect(shelfPrices('twin')?.id).toBe('kept');
  const built = await (await loadStoredCatalog())?.readShelf();
  expect(externalIds(built?.goods ?? [])).toEqual(['pk:soap']);
  expect(device.preparations).toBe(1);
});

test('the cache serves until the build or the shelf catalog changes, or it is damaged', async () => {
  expect([await preparationsOfLaunch(), await preparationsOfLaunch()]).toEqual([1, 0]);

  device.values.set(SHELF_KEY, JSON.stringify(shelf));
  expect([await preparationsOfLaunch(), await preparationsOfLaunch()]).toEqual([1, 0]);

  // The new stamp gives a key that no stored piece carries, so the catalog is built again.
  device.values.set(SHELF_KEY, JSON.stringify({ ...shelf, stamp: 'r2' }));
  device.values.set('velmaris.catalog.stamp', 'r2');
  expect(await preparationsOfLaunch()).toBe(1);

  // With its end cut off, the heading no longer reads as a record, which counts as nothing stored.
  device.values.set(BUILT_KEY, device.values.get(BUILT_KEY)?.slice(0, -9) ?? '');
  expect(await preparationsOfLaunch()).toBe(1);

  expect(await preparationsOfLaunch({ catalogFingerprint: 'f2' })).toBe(1);
});

test('a shelf that comes too late for a first launch still answers for its products', async () => {
  const { loadCatalogFoods, catalogFoodsIfLoaded, loadShelfPrices, shelfPrices, findShelfFood } = await launch();
  await loadCatalogFoods();
  await expect(loadShelfPrices()).rejects.toThrow();
  await expect(findShelfFood('pk:kept')).rejects.toThrow();

  // The earlier failures must not be remembered. One answer then serves all the calls below,
  // because the late catalog is kept with its stamp.
  const sent = scriptService(Response.json(shelf));
  await loadShelfPrices();
  expect(shelfPrices('kept')?.id).toBe('kept');
  expect(await findShelfFood('pk:kept')).toMatchObject({ nameEl: 'Γιαούρτι 200g' });
  expect(await findShelfFood('pk:gone')).toBeUndefined();
  expect(sent).toHaveLength(1);
  expect(externalIds(catalogFoodsIfLoaded() ?? [])).toContain('pk:kept');
  // The shared load keeps its first list, while `catalogFoodsIfLoaded` already gives the late one.
  expect(externalIds(await loadCatalogFoods())).toEqual(BUILT_IN);
});

test('a launch into the shop knows from the cache that there are no product photos', async () => {
  device.values.set(SHELF_KEY, JSON.stringify({ ...shelf, noPhotos: true }));
  await preparationsOfLaunch();

  // Only the foods' part is read here, and its heading carries `noPhotos`.
  const { loadStoredCatalog } = await launch();
  await loadStoredCatalog();
  expect((await import('../shelf/photoUrl')).productPhotosOffered()).toBe(false);
});

// An empty object doesn't trigger the default settings, so that build has no fingerprint. Either
// case leaves the cache without a key.
test.each([{}, { catalogFingerprint: 'f1', development: true }])('a build with %j caches nothing', async (settings) => {
  await preparationsOfLaunch(settings);
  expect(device.values.has(BUILT_KEY)).toBe(false);
});

test('a load whose tables did not arrive is tried again by the next caller', async () => {
  const { loadCatalogFoods } = await launch();
  // The tables' module is imported only when a load needs it, so a mock set after the launch still
  // takes effect.
  vi.doMock('./buildCatalog', () => Promise.reject(new Error('offline')));
  await expect(loadCatalogFoods()).rejects.toThrow();

  vi.doUnmock('./buildCatalog');
  expect(externalIds(await loadCatalogFoods())).toEqual(BUILT_IN);
});

test('when the shelf merge fails, the built-in foods are the catalog', async () => {
  device.values.set(SHELF_KEY, JSON.stringify(shelf));
  const warning = vi.spyOn(console, 'warn').mockReturnValue();
  const { loadCatalogFoods } = await launch();
  // The spy has to follow the launch, whose reset would replace a module imported before it.
  vi.spyOn(await import('../shelf/listings/mergeListings'), 'mergeListingsSlices').mockImplementation(() => {
    throw new Error('bad row');
  });

  expect(externalIds(await loadCatalogFoods())).toEqual(BUILT_IN);
  expect(warning).toHaveBeenCalledOnce();
});
