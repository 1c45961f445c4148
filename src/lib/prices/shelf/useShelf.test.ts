/*
 * Runs the shared shelf query against scripted answers of the service and a fake device storage.
 * Each test launches the app afresh, opens one or more screens on one query client, and then lets
 * time pass by hand until a catalog has been fetched and built. The scripted answers are used up
 * in order, so their number and order follow the requests that a test expects.
 */
import { QueryClient } from '@tanstack/react-query';
import { act } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { pricesQuery } from '@/lib/catalog/packs/foodPrices';
import { aFood, aShelfRow } from '@/lib/catalog/testing/foods';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { pass, renderHook } from '@/lib/diary/testing/renderHook';
import { HOUR_MS } from '@/lib/time/instant';

const RETRY_DELAY_MS = 1000;

// An empty list stands in for the raw foods, which these tests have no use for.
vi.mock('@/lib/catalog/prepare/rawFoods', async () => {
  const { mapSlices } = await import('@/lib/catalog/slices');
  return { catalogFoodsSlices: () => mapSlices([], String) };
});

afterEach(() => void vi.useRealTimers());

/**
 * Every catalog holds `a1` and has the same version, so the stamp is what tells two of them apart.
 */
function catalogOf(stamp: string, ...addedIds: string[]) {
  const retailers = { sklavenitis: 'Σκλαβενίτης', bazaar: 'Bazaar' };
  const products = ['a1', ...addedIds].map((id) => aShelfRow({ id, n: id, v: 'typical' }));
  return { version: '2025-03-14', stamp, retailers, products };
}

/** Until a catalog that has arrived is worked out. */
async function prepared(): Promise<void> {
  // One round is not enough, since an import that settles can start a timer and a timer can start
  // another import.
  for (let step = 0; step < 3; step++) {
    await vi.dynamicImportSettled();
    await pass(10);
  }
}

/** A fresh launch with that catalog on the device. */
async function launch(storedStamp?: string) {
  // Gives the modules fresh state, such as the stamp being built. All that shares this state must
  // therefore be imported after this line, not at the top.
  vi.resetModules();
  const { keyValue } = await import('@/platform/storage/keyValue');
  if (storedStamp) await keyValue.set('velmaris.catalog.posokanei', JSON.stringify(catalogOf(storedStamp)));
  const shelves = await import('./useShelf');
  const { useSettings } = await import('@/state/settings');
  const { setForeground } = await import('@/platform/app/foreground.fake');
  const builds = vi.spyOn(await import('./shelf'), 'shelfSlices');
  vi.useFakeTimers();

  const client = new QueryClient();
  async function openScreen() {
    // Spreading reads every field of the query's result, so a change in any of them, the error
    // included, renders the hook again.
    const { results } = await renderHook(() => ({ ...shelves.useShelf() }), null, client);
    await prepared();
    // Gives a function, so that a test sees the latest render at the time it asks and not the one
    // from opening.
    return () => results.at(-1);
  }
  return { ...shelves, client, builds, useSettings, setForeground, openScreen };
}

test('a first launch without the catalog fails after one more try, and trying again recovers', async () => {
  const sent = scriptService(new Error('offline'), refusal(503), Response.json(catalogOf('first')));
  const screen = await (await launch()).openScreen();
  // The query retries once, after this delay. That uses up the refusal and leaves the third answer
  // for the refetch.
  await pass(RETRY_DELAY_MS);
  expect([screen()?.error?.message, sent.length]).toEqual(['catalog unavailable', 2]);

  void screen()?.refetch();
  await prepared();
  expect(screen()?.data?.catalog.stamp).toBe('first');
});

test('the stored catalog shows at once, and a newer one is built once for all screens', async () => {
  // The answer takes 500 ms, which leaves time to see the stored catalog first.
  const slowly = () => new Promise<Response>((resolve) => setTimeout(resolve, 500, Response.json(catalogOf('newer'))));
  scriptService(slowly);
  const { openScreen, builds } = await launch('stored');
  const screens = [await openScreen(), await openScreen()];
  const stamps = () => screens.map((screen) => screen()?.data?.catalog.stamp);
  expect(stamps()).toEqual(['stored', 'stored']);

  await pass(500);
  await prepared();
  expect(stamps()).toEqual(['newer', 'newer']);
  // One build for the stored catalog and one for the newer, though both screens hear of the newer
  // one.
  expect(builds).toHaveBeenCalledTimes(2);
});

test('a newer catalog outdates the prices that a product screen has read', async () => {
  scriptService(Response.json(catalogOf('newer')));
  const { openScreen, client } = await launch('stored');
  const { queryKey } = pricesQuery(aFood({ externalId: 'pk:a1' }));
  // Puts an entry in the cache as a product screen would, or there would be nothing to mark as
  // outdated.
  client.setQueryData(queryKey, null);
  await openScreen();
  await prepared();
  expect(client.getQueryState(queryKey)?.isInvalidated).toBe(true);
});

test('a shelf that opens after the diary has fetched a newer catalog holds its new products', async () => {
  scriptService(new Response(null, { status: 304 }), Response.json(catalogOf('newer', 'b2')));
  // Carries what the first launch left on the device over to the second, which starts with fresh
  // modules.
  let stored: [string, string][] = [];
  for (const storedStamp of ['stored', undefined]) {
    const { openScreen } = await launch(storedStamp);
    const { storedValues } = await import('@/platform/storage/keyValue.fake');
    for (const [key, value] of stored) storedValues.set(key, value);
    (await import('@/platform/app/build')).build.catalogFingerprint = 'f1';
    void (await import('@/lib/catalog/load/catalog')).loadCatalogFoods();
    await prepared();
    stored = [...storedValues];

    const screen = await openScreen();
    const expected = storedStamp ? ['pk:a1'] : ['pk:a1', 'pk:b2'];
    expect(screen()?.data?.foods.map(({ externalId }) => externalId)).toEqual(expected);
    // The clean-up after each test would come too late for the second launch in this loop.
    vi.useRealTimers();
  }
});

test('a return to the app hours later brings the newer catalog', async () => {
  scriptService(new Response(null, { status: 304 }), Response.json(catalogOf('newer')));
  const { openScreen, setForeground } = await launch('stored');
  const screen = await openScreen();
  // Time alone brings nothing: the shelf looks for a newer catalog when it is shown and on a
  // return to the app.
  await pass(7 * HOUR_MS);
  expect(screen()?.data?.catalog.stamp).toBe('stored');

  setForeground(true);
  await prepared();
  expect(screen()?.data?.catalog.stamp).toBe('newer');
});

test('a refresh asks at once, but leaves a shelf that was never opened alone', async () => {
  const sent = scriptService(new Response(null, { status: 304 }), Response.json(catalogOf('newer')));
  const { openScreen, refreshShelf, client } = await launch('stored');
  await refreshShelf(client);
  // With no shelf in the cache the refresh ends before it asks, so both answers are still there
  // for the screen.
  expect(sent).toEqual([]);

  const screen = await openScreen();
  void refreshShelf(client);
  await prepared();
  expect(screen()?.data?.catalog.stamp).toBe('newer');
});

test('a label reaches the screens, and outlasts a refresh of every query', async () => {
  scriptService(new Response(null, { status: 304 }));
  const { openScreen, rememberShelfLabel, client } = await launch('stored');
  const screen = await openScreen();
  rememberShelfLabel(client, 'a1', [99, 1, 1, 1, null, null, null, null]);
  // The query runs again, but finds the labelled shelf in the cache and returns it instead of
  // building one from the stored catalog.
  void client.invalidateQueries();
  await prepared();
  expect(screen()?.data?.foods[0]?.kcal100g).toBe(99);
});

test('the chains are named in the language of the interface', async () => {
  scriptService(new Response(null, { status: 304 }));
  const { openScreen, useSettings } = await launch('stored');
  const [screen, other] = [await openScreen(), await openScreen()];
  // Bazaar has no English name of its own and keeps the one from the catalog.
  expect(screen()?.data?.catalog.retailers).toEqual({ sklavenitis: 'Sklavenitis', bazaar: 'Bazaar' });
  // The English shelf is memoized by the shelf it is made from, so both screens get the same
  // object.
  expect(other()?.data).toBe(screen()?.data);

  await act(async () => useSettings.setState({ uiLocale: 'el' }));
  // The Greek names come back because the English shelf is a copy and the cached one was never
  // renamed.
  expect(screen()?.data?.catalog.retailers).toEqual(catalogOf('').retailers);
});
