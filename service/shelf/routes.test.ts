/*
 * Starts the service and asks it for the catalog over HTTP, as a device would. Most tests share
 * one service that runs on the sample; those about a catalog file start their own, with a
 * temporary file or a path that leads nowhere. Together they follow the catalog from the settings
 * to the reply, with its compression, its entity tag and its stamp.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, onTestFinished, test } from 'vitest';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { parseCatalog } from '@/lib/catalog/shelf/parseCatalog';
import { shiftLocalDate } from '@/lib/time/localDate';
import { startTestService } from '../testing/service';

const PATH = '/api/catalog/products';
const FETA = { id: 'feta', n: 'Φέτα 400g', t: [276, 16.5, 0.7, 23], p: [['bazaar', 5.2, 13, 0]] };
const DOCUMENT = { version: '2025-03-14', source: 'Τιμοληψία', products: [FETA] };

/**
 * Started without settings, which gives the sample. The tests that share it only read from it.
 */
const service = await startTestService();
afterAll(service.close);

async function fileWith(text: string): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'velmaris-shelf-'));
  // The folder goes when the calling test ends, so this helper works only inside a running test.
  onTestFinished(() => rm(folder, { recursive: true }));
  const file = join(folder, 'catalog.json');
  await writeFile(file, text);
  return file;
}

test('anyone gets the sample, compressed, and the app can read all of it', async () => {
  const reply = await service.visitor.fetch(PATH);
  expect(reply.headers.get('Content-Encoding')).toBe('gzip');
  // toEqual passes over keys that are undefined, which matters because JSON drops them from the
  // rows on the way.
  expect(parseCatalog(await reply.text())).toEqual({ ...service.services.shelf, sample: true });
});

test('a sample product has a barcode, and a history that opens a year back', async () => {
  const { products, version } = service.services.shelf;
  const [row] = products;
  const { body: label } = await service.visitor.get(`/api/prices/label?id=${row?.id}`);
  // The code must already be in its normalized form, so normalizing it changes nothing.
  expect(normalizeBarcode(String(label.code))).toBe(label.code);
  expect((await service.visitor.get(`/api/prices/match?barcode=${label.code}`)).body.match).toEqual(row);

  const { body } = await service.visitor.get(`/api/prices/product?id=${row?.id}`);
  expect(body.history).toContainEqual(expect.objectContaining({ observed: shiftLocalDate(version, -365) }));
});

test('a device that has the catalog is told so, and one with an older catalog gets the new one', async () => {
  const statusWith = async (tag: string) =>
    (await service.visitor.fetch(PATH, { headers: { 'If-None-Match': tag } })).status;
  const { stamp } = service.services.shelf;

  expect(await statusWith(`"pk-${stamp}"`)).toBe(304);
  // A weak tag has to match too, as a proxy that compresses a reply may weaken the tag it passes
  // on.
  expect(await statusWith(`W/"pk-${stamp}"`)).toBe(304);
  expect(await statusWith('"pk-2025-03-14"')).toBe(200);
});

test('a catalog file is served with its source and its chains, and the start calls only the sample a sample', async () => {
  const real = await startTestService({ SHELF_CATALOG_FILE: await fileWith(JSON.stringify(DOCUMENT)) });
  onTestFinished(real.close);

  // The middle of the stamp is left open. The ending is there because no photo folder is set,
  // which also explains noPhotos below.
  const stamp = expect.stringMatching(/^2025-03-14-.+\+no-photos$/);
  const { body } = await real.visitor.get(PATH);
  expect(body).toEqual({ ...DOCUMENT, retailers: { bazaar: 'Bazaar' }, noPhotos: true, stamp });
  expect(real.shelfNotes.join()).not.toContain('samples');
  expect(service.shelfNotes.join()).toContain('samples');
});

test('a missing file stops the start instead of falling back to the sample', async () => {
  await expect(startTestService({ SHELF_CATALOG_FILE: 'missing.json' })).rejects.toThrow('cannot be read');
});
