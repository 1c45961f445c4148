/*
 * Writes a small catalog, one merge and a photo folder to disk, starts a service on them and
 * checks the figures that `freshnessOf` derives. The files have to be there before the service
 * starts. All three tests share that service: the first adds rows to its database, while the
 * others pass a copy of the services with one part swapped, so nothing has to be put back.
 */
import { mkdir, mkdtemp, rm, utimes, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { shiftLocalDate } from '@/lib/time/localDate';
import { today } from '../../clock';
import { priceChanges } from '../../prices/schema';
import { proposals } from '../../proposals/schema';
import { startTestService } from '../../testing/service';
import { freshnessOf } from './freshness';

/**
 * Three days back gives a `behindDays` of 3, more than the single day that still counts as on
 * time.
 */
const VERSION = shiftLocalDate(today(), -3);
const PHOTOGRAPHED = new Date('2025-03-12T10:00:00Z');

function listed(id: string, n: string, fields?: Partial<ShelfRow>): ShelfRow {
  return aShelfRow({ id, n, p: [['bazaar', 2, 2, 0]], v: 'typical', ...fields });
}

const folder = await mkdtemp(join(tmpdir(), 'velmaris-freshness-'));
const env = { SHELF_CATALOG_FILE: join(folder, 'catalog.json'), PRODUCT_PHOTO_DIR: join(folder, 'photos') };
const products = [
  listed('feta', 'Φέτα 400g', { v: 'label' }),
  listed('salt', 'Αλάτι 500g'),
  listed('soap', 'Σαπούνι', { nf: 1 }),
];
// `old-feta` is merged into `feta`, so a price or a photo kept under the old id has to count for
// the feta.
await writeFile(env.SHELF_CATALOG_FILE, JSON.stringify({ version: VERSION, products, merged: { 'old-feta': 'feta' } }));
await mkdir(env.PRODUCT_PHOTO_DIR);
// The text file is no photo, so salt stays without one, as soap does: `without` is 2.
for (const name of ['old-feta.jpg', 'salt.txt']) await writeFile(join(env.PRODUCT_PHOTO_DIR, name), name);
// Set after the writing, which stamps the file with the current time.
await utimes(join(env.PRODUCT_PHOTO_DIR, 'old-feta.jpg'), PHOTOGRAPHED, PHOTOGRAPHED);

const { services, close } = await startTestService(env);
afterAll(() => close().then(() => rm(folder, { recursive: true })));

test('the catalog’s health comes from the catalog, its price history and its photos', async () => {
  const longAgo = { retailer: 'bazaar', observed: '2025-01-10', price: 1 };
  // Feta's merged listing is now older than a week, which leaves salt and soap as the two new
  // products. Halva is not in the catalog, so it is the one that is gone.
  await services.db.insert(priceChanges).values(['old-feta', 'halva'].map((productId) => ({ productId, ...longAgo })));
  const link = { kind: 'link', code: '5201234567894', target: 'pk:halva', name: 'Χαλβάς' } as const;
  await services.db.insert(proposals).values({ ...link, checks: [], status: 'applied' });

  expect(await freshnessOf(services)).toEqual({
    imported: {
      latestDay: VERSION,
      behindDays: 3,
      isLate: true,
      shelf: { active: 3, seenLatest: 3, newWeek: 2, gone: 1 },
    },
    photos: { without: 2, newest: PHOTOGRAPHED.toISOString() },
    labels: { real: 1, lacking: 1 },
    goneLinks: 1,
  });
});

test('today’s prices are not late, and samples are no import and have no real labels', async () => {
  const current = { ...services, shelf: { ...services.shelf, version: today() } };
  expect(await freshnessOf(current)).toMatchObject({ imported: { isLate: false } });

  const sampled = { ...services, shelf: { ...services.shelf, sample: true } };
  // Feta's label counted as real in the first test; in a sample it does not.
  expect(await freshnessOf(sampled)).toMatchObject({ imported: null, labels: { real: 0 } });
});

test('a photo folder that has gone is reported, and fails nothing', async () => {
  const settings = { ...services.settings, PRODUCT_PHOTO_DIR: join(folder, 'moved') };
  expect(await freshnessOf({ ...services, settings })).toEqual({ error: expect.stringContaining('no such file') });
});
