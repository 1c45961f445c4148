/*
 * Tests the price routes, the recording of price history and the app's own calls to them, against
 * one service started on a small catalog and photo folder. Both are written to disk before the
 * service starts. The database is shared, so tests of the history empty its table first and load
 * their own catalogs, while the routes go on answering from the catalog file of 2025-03-14.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { shelfForBarcode } from '@/lib/catalog/packs/foodPrices';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { fetchRealLabel } from '@/lib/prices/label/fetchRealLabel';
import { build } from '@/platform/app/build';
import { proposals } from '../proposals/schema';
import { parseSettings } from '../settings';
import { openShelf } from '../shelf/open';
import { approveWaiting, shelfProposal } from '../testing/proposals';
import { startTestService } from '../testing/service';
import type { ProductPoint } from './history';
import { recordPrices } from './priceChanges';
import { priceChanges } from './schema';

/**
 * Builds a catalog row from a price for each chain. The history reads just the first two fields of
 * an offer, the chain and its price.
 */
function listed(id: string, name: string, prices: Record<string, number>) {
  const offers = Object.entries(prices).map(([chain, price]): ShelfOffer => [chain, price, price, 0]);
  return aShelfRow({ id, n: name, p: offers });
}

const FETA = listed('feta', 'ΑΛΦΑ Φέτα Βαρελίσια 400g', { bazaar: 5.2, mymarket: 5.5 });
const SALT = listed('salt', 'ΒΗΤΑ Αλάτι Ψιλό 500g', { mymarket: 0.6 });
/**
 * The barcode and one page are filed under old-feta, which was merged into feta, so finding them
 * through feta shows that merged ids are followed. Both pages of salt lie outside the chains' own
 * shops.
 */
const DOCUMENT = {
  version: '2025-03-14',
  products: [FETA, SALT],
  retailers: { bazaar: 'Bazaar' },
  merged: { 'old-feta': 'feta' },
  barcodes: { '036000291452': 'old-feta' },
  pages: {
    'old-feta': { mymarket: '/feta-400g' },
    salt: { mymarket: '//elsewhere.example/salt', halkiadakis: 'https://xalkiadakis.gr.elsewhere.example/' },
  },
};

const folder = await mkdtemp(join(tmpdir(), 'velmaris-prices-'));
const env = { SHELF_CATALOG_FILE: join(folder, 'catalog.json'), PRODUCT_PHOTO_DIR: join(folder, 'photos') };
await mkdir(env.PRODUCT_PHOTO_DIR);
await writeFile(env.SHELF_CATALOG_FILE, JSON.stringify(DOCUMENT));
// Feta has a photo only under its merged id and no large one, gone is in no catalog, and the last
// file lies beside the photo folder, not in it.
for (const name of [
  'photos/old-feta.jpg',
  'photos/salt.png',
  'photos/salt.large.webp',
  'photos/gone.jpg',
  'secret.jpg',
]) {
  // Each file holds its own name, so the text of a reply tells which file was read.
  await writeFile(join(folder, name), name);
}

const service = await startTestService(env);
const { visitor, db } = service;
// Sends the app's own functions, shelfForBarcode and fetchRealLabel, to this test service.
build.apiUrl = service.url;
// The service is closed first, and the folder that it reads from is removed after that.
afterAll(() => service.close().then(() => rm(folder, { recursive: true })));

async function linesAt(path: string): Promise<string[]> {
  const { body } = await visitor.get<{ history: ProductPoint[] }>(`/api/prices/${path}`);
  // Sorted, so that an expectation does not depend on the order in which the chains come.
  return body.history.map(({ id, retailer, observed, price }) => `${id} ${retailer} ${observed} ${price}`).sort();
}

/** Replaces the history with what these catalogs, loaded in turn, leave behind. */
async function loadInTurn(...catalogs: [version: string, ...products: (typeof FETA)[]][]): Promise<void> {
  await db.delete(priceChanges);
  // One after the other, because each catalog is compared with what the ones before it left in the
  // table.
  for (const [version, ...products] of catalogs) await recordPrices(db, { version, products });
}

test('a start records the prices of the catalog file, once', async () => {
  await db.delete(priceChanges);
  // Two starts at once may both find the table empty and insert the same rows. The upsert lets the
  // second one pass and leaves one row for each product and chain.
  await Promise.all([openShelf(parseSettings(env), db), openShelf(parseSettings(env), db)]);
  expect(await linesAt('product?id=feta')).toEqual(['feta bazaar 2025-03-14 5.2', 'feta mymarket 2025-03-14 5.5']);
});

test('the prices of the sample are never stored', async () => {
  await db.delete(priceChanges);
  // Settings without a catalog file open the sample.
  await openShelf(parseSettings({}), db);
  expect(await db.$count(priceChanges)).toBe(0);
});

test('only changes are kept: a second catalog of a day corrects the first, and an older one adds nothing', async () => {
  // The second catalog of 2025-02-10 overwrites 9.9 with 5.2. The one of 2025-01-20 is older than
  // the history and is dropped whole, and the last repeats known prices, so three rows remain.
  await loadInTurn(
    ['2025-01-10', listed('feta', '', { bazaar: 5, mymarket: 5.5 })],
    ['2025-02-10', listed('feta', '', { bazaar: 9.9, mymarket: 5.5 })],
    ['2025-02-10', listed('feta', '', { bazaar: 5.2, mymarket: 5.5 })],
    ['2025-01-20', listed('feta', '', { bazaar: 1, mymarket: 1 })],
    ['2025-03-14', FETA],
  );
  expect(await linesAt('product?id=feta')).toEqual([
    'feta bazaar 2025-01-10 5',
    'feta bazaar 2025-02-10 5.2',
    'feta mymarket 2025-01-10 5.5',
  ]);
});

test('the start says when a file is too old to be recorded, but a day in the future holds nothing up', async () => {
  const notesAfter = async (day: string) => {
    await loadInTurn([day, SALT]);
    return (await openShelf(parseSettings(env), db)).shelfNotes.join();
  };
  // The catalog file is of 2025-03-14, so a history that reaches 2025-04-01 makes it an older one.
  expect(await notesAfter('2025-04-01')).toContain(
    'too old to be recorded: the price history already reaches 2025-04-01',
  );
  // Days after today are left out when the last prices are read, so the file is recorded as if
  // that row were not there. The row is also past the catalog's day, and so does not show in the
  // history.
  expect(await notesAfter('2962-04-01')).not.toContain('too old');
  expect(await linesAt('product?id=salt')).toEqual(['salt mymarket 2025-03-14 0.6']);
});

test('a merged listing tells what came before its keeper, under whichever id is asked for', async () => {
  // From 2025-02-10 feta has its own price at bazaar, so the 6 of old-feta on that same day is
  // dropped and only its earlier 4.8 is kept. The unknown id adds no lines.
  await loadInTurn(
    ['2025-01-10', listed('old-feta', '', { bazaar: 4.8 })],
    ['2025-02-10', listed('old-feta', '', { bazaar: 6 }), FETA],
  );
  const line = ['bazaar 2025-01-10 4.8', 'bazaar 2025-02-10 5.2'];
  expect(await linesAt('history?retailer=bazaar&ids=feta,old-feta,unknown')).toEqual(
    ['feta', 'old-feta'].flatMap((id) => line.map((point) => `${id} ${point}`)),
  );
});

test('the days count back from the catalog, and open with the price then in force', async () => {
  const saltAt = (price: number) => listed('salt', '', { mymarket: price });
  await loadInTurn(
    ['2022-05-01', saltAt(0.4)],
    ['2023-05-01', saltAt(0.5)],
    ['2025-03-10', saltAt(0.6)],
    ['2025-03-15', saltAt(0.7)],
  );
  // Ten days back from 2025-03-14 is 2025-03-04. The price then in force was the 0.5 of 2023,
  // which is shown under that first day, and the 0.7 of 2025-03-15 is later than the catalog.
  expect(await linesAt('history?days=10&ids=salt')).toEqual([
    'salt mymarket 2025-03-04 0.5',
    'salt mymarket 2025-03-10 0.6',
  ]);
});

// The limits are met from just outside: 366 days where 365 are allowed, and the numbers 0 to 60,
// which make 61 ids where 60 are.
test.each([
  ['product?id=unknown', 404],
  ['link?id=feta&chain=synka', 404],
  ['history?ids=feta&days=366', 400],
  [`history?ids=${Array.from({ length: 61 }, (_, id) => id)}`, 400],
  ['match?barcode=feta', 400],
])('%s is answered with %i', async (path, status) => {
  expect((await visitor.get(`/api/prices/${path}`)).status).toBe(status);
});

test('the app finds a product by its barcode, with or without zeros in front', async () => {
  // The catalog has this barcode with one zero fewer and under old-feta, yet the row of feta comes
  // back.
  expect(await shelfForBarcode('0036000291452')).toEqual(FETA);
  // A barcode that no product has is still answered with the chains and the version. The document
  // names only bazaar, so the name of mymarket is filled in.
  expect((await visitor.get('/api/prices/match?barcode=9520000000011')).body).toEqual({
    match: null,
    retailers: { bazaar: 'Bazaar', mymarket: 'My market' },
    version: DOCUMENT.version,
  });
});

test('the app gets the approved label, also one from before the listings were merged, and else none', async () => {
  const code = '036000291452';
  await (await service.signIn()).post('/api/proposals', shelfProposal('feta'));
  // The proposal is still waiting, so there is no label yet, but the product's barcode is given
  // all the same.
  expect(await fetchRealLabel('feta')).toEqual({ status: 'none', code });

  // Moves the proposal to the merged id before it is approved, as if it had been made before the
  // merge.
  await db.update(proposals).set({ code: 'pk:old-feta' });
  await approveWaiting(db, 'pk:old-feta');
  const t = [264, 17, 1.5, 21, null, 0, 14, 1000];
  expect(await fetchRealLabel('feta')).toEqual({ status: 'found', t, source: 'proposal', sourceUrl: null, code });
  expect(await fetchRealLabel('unknown')).toEqual({ status: 'none', code: null });
});

test.each([
  ['id=salt', 'photos/salt.png', 'image/png'],
  ['id=salt&size=large', 'photos/salt.large.webp', 'image/webp'],
  ['id=feta&size=large', 'photos/old-feta.jpg', 'image/jpeg'],
  ['id=gone', 'photos/gone.jpg', 'image/jpeg'],
])('the photo of %s is %s', async (query, file, type) => {
  const reply = await visitor.fetch(`/api/prices/image?${query}`);
  expect([await reply.text(), reply.headers.get('Content-Type')]).toEqual([file, type]);
});

test('no photo is read from outside the folder, even for a product of the catalog', async () => {
  // The id decodes to ../secret, which would lead to the file beside the photo folder. It is not a
  // valid Id, so findPhoto leaves it out.
  expect((await visitor.get('/api/prices/image?id=..%2Fsecret')).status).toBe(404);
});

test('a photo folder that is missing stops the start', async () => {
  const settings = parseSettings({ PRODUCT_PHOTO_DIR: join(folder, 'missing') });
  await expect(openShelf(settings, db)).rejects.toThrow('PRODUCT_PHOTO_DIR');
});

// The first page of salt names another host without a scheme, and the second merely begins with
// the text of the shop's address. Both fall back to a search, and an unknown product to the front
// page.
test.each([
  ['id=feta&chain=mymarket', 'https://www.mymarket.gr/feta-400g'],
  ['id=salt&chain=mymarket', 'https://www.mymarket.gr/search?query=ΒΗΤΑ Αλάτι Ψιλό'],
  ['id=salt&chain=halkiadakis', 'https://xalkiadakis.gr/search?sq=ΒΗΤΑ Αλάτι Ψιλό'],
  ['id=unknown&chain=mymarket', 'https://www.mymarket.gr'],
])('the link of %s stays in the chain’s own shop', async (query, address) => {
  // The redirect is not followed, so no request leaves for a real shop.
  const reply = await visitor.fetch(`/api/prices/link?${query}`, { redirect: 'manual' });
  expect([reply.status, reply.headers.get('Location')]).toEqual([302, encodeURI(address)]);
});
