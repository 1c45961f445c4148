/*
 * Checks how the stored catalog, the shared download and its time limits work together. The
 * network is a mocked fetch, the storage a fake map and the clock a fake one, so hours pass at
 * once. Each test that loads a catalog sets up an answer and calls launch, which stands for a
 * fresh start of the app.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { aShelfRow } from '../testing/foods';
import { parseCatalog } from './parseCatalog';
import type { ShelfCatalog } from './records';

const STORAGE_KEY = 'velmaris.catalog.posokanei';
const HOUR_MS = 3_600_000;

const older: ShelfCatalog = { version: '2025-03-14', products: [aShelfRow()] };
const newer: ShelfCatalog = { ...older, stamp: 'r2' };

const service = vi.fn<(url: string, request: RequestInit) => Promise<Response>>();

/**
 * The download module keeps its stored copy and shared download in module variables, so it is
 * imported anew after the reset; otherwise one test's answer would serve the next. The stored text
 * has to be in place before the first read, which is remembered.
 */
async function launch(stored?: string) {
  vi.resetModules();
  const { storedValues } = await import('@/platform/storage/keyValue.fake');
  if (stored) storedValues.set(STORAGE_KEY, stored);
  return { ...(await import('./download')), storedText: () => storedValues.get(STORAGE_KEY) };
}

function answerAfter(delayMs: number, catalog: ShelfCatalog) {
  service.mockImplementation(
    (_, { signal }) =>
      new Promise((resolve, reject) => {
        setTimeout(() => resolve(Response.json(catalog)), delayMs);
        // A mocked fetch doesn't heed the signal by itself; without this a time-out would not end
        // the request.
        signal?.addEventListener('abort', reject);
      }),
  );
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', service.mockReset());
});

afterEach(() => {
  vi.useRealTimers();
});

test('malformed rows are dropped, and a malformed optional field costs only itself', () => {
  const row = aShelfRow({ p: [['ab', 1, 2, 1, 1.5]] });
  const malformed = [null, { ...row, n: undefined }, { ...row, t: 'x' }, { ...row, p: undefined }, { ...row, p: [7] }];
  // Only b and e are malformed here, so the row stays and loses just these two, as the catalog
  // loses its merged.
  const products = [...malformed, { ...row, b: 7, e: null }];

  expect(parseCatalog(JSON.stringify({ version: 'v', products, merged: 3 }))).toEqual({
    version: 'v',
    products: [row],
  });
});

test('a stored copy is used at once, while a conditional request looks for a newer one', async () => {
  answerAfter(1000, newer);
  const { loadPkCatalog, readCachedCatalog, storedText } = await launch(JSON.stringify(older));

  expect(await loadPkCatalog()).toEqual(older);
  expect(service.mock.lastCall?.[1].headers).toEqual({ 'If-None-Match': '"pk-2025-03-14"' });

  await vi.advanceTimersByTimeAsync(1000);
  // Parsing and storing go on after the reply has arrived, so the new copy may take a few more
  // turns to show.
  await vi.waitFor(async () => expect(await readCachedCatalog()).toEqual(newer));
  expect(storedText()).toBe(JSON.stringify(newer));
});

test('without a usable copy the load waits eight seconds, and a slower download serves the next launch', async () => {
  answerAfter(20_000, newer);
  const { loadPkCatalog, storedText } = await launch('{"version":');

  const loading = loadPkCatalog();
  await vi.advanceTimersByTimeAsync(8000);
  expect(await loading).toBeNull();

  // 8 + 12 seconds make the 20 that the answer takes, still within the download's limit of 60.
  await vi.advanceTimersByTimeAsync(12_000);
  await vi.waitFor(() => expect(storedText()).toBe(JSON.stringify(newer)));
});

test('callers share one download, and only those with another stamp get it', async () => {
  service.mockImplementation(async () => Response.json(newer));
  const { fetchNewerCatalog, fetchNewerCatalogNow } = await launch();

  // The first call starts the download and the second finds it in flight, so it doesn't ask anew.
  // The third already has the stamp that arrives, hence its null.
  const answers = await Promise.all([fetchNewerCatalog(older), fetchNewerCatalogNow(null), fetchNewerCatalog(newer)]);
  expect(answers).toEqual([newer, newer, null]);
  expect(service).toHaveBeenCalledTimes(1);
});

test('an answer holds for six hours, unless a fresh one is asked for', async () => {
  service.mockImplementation(async () => new Response(null, { status: 304 }));
  const { fetchNewerCatalog, fetchNewerCatalogNow } = await launch();

  await fetchNewerCatalog(older);
  // An answer expires only when it is older than six hours, so at exactly six it still holds and
  // one millisecond later it doesn't. A 304 counts as an answer too, although it brings no
  // catalog.
  vi.advanceTimersByTime(6 * HOUR_MS);
  expect(await fetchNewerCatalog(older)).toBeNull();
  expect(service).toHaveBeenCalledTimes(1);

  vi.advanceTimersByTime(1);
  await fetchNewerCatalog(older);
  await fetchNewerCatalogNow(older);
  expect(service).toHaveBeenCalledTimes(3);
});

// The time-out case answers after 61 seconds, one more than the download may take. The refusal
// carries a sound catalog, so its status alone must rule it out.
test.each([
  ['no connection', () => service.mockRejectedValue(new TypeError('offline'))],
  ['a refusal', () => service.mockResolvedValue(Response.json(newer, { status: 503 }))],
  ['no sound product', () => service.mockResolvedValue(Response.json({ ...newer, products: [{ id: 'a' }] }))],
  ['a time-out', () => answerAfter(61_000, newer)],
])('after %s the old copy stays and the next call asks again', async (_, fail) => {
  const { fetchNewerCatalog, storedText } = await launch(JSON.stringify(older));

  fail();
  const failing = fetchNewerCatalog(older);
  await vi.advanceTimersByTimeAsync(61_000);
  expect(await failing).toBeNull();
  expect(storedText()).toBe(JSON.stringify(older));

  service.mockResolvedValue(Response.json(newer));
  expect(await fetchNewerCatalog(older)).toEqual(newer);
});
