import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, onTestFinished, test } from 'vitest';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { parseCatalog } from '@/lib/catalog/shelf/parseCatalog';
import { shiftLocalDate } from '@/lib/time/localDate';
import { parseSettings } from '../settings';
import { startNotes } from '../startNotes';
import { startTestService } from '../testing/service';
import { loadShelf } from './load';

const PATH = '/api/catalog/products';
const FETA = { id: 'feta', n: 'Φέτα 400g', t: [276, 16.5, 0.7, 23], p: [['bazaar', 5.2, 13, 0]] };
const DOCUMENT = { version: '2025-03-14', source: 'Τιμοληψία', products: [FETA] };

const service = await startTestService();
afterAll(service.close);

async function fileWith(text: string): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'velmaris-shelf-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  const file = join(folder, 'catalog.json');
  await writeFile(file, text);
  return file;
}

test('anyone gets the sample, compressed, and the app can read all of it', async () => {
  const reply = await service.visitor.fetch(PATH);
  expect(reply.headers.get('Content-Encoding')).toBe('gzip');
  expect(parseCatalog(await reply.text())).toEqual({ ...service.services.shelf, sample: true });
});

test('a sample product has a barcode, and a history that opens a year back', async () => {
  const { products, version } = service.services.shelf;
  const [row] = products;
  const { body: label } = await service.visitor.get(`/api/prices/label?id=${row?.id}`);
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
  expect(await statusWith(`W/"pk-${stamp}"`)).toBe(304);
  expect(await statusWith('"pk-2025-03-14"')).toBe(200);
});

test('a catalog file is served without its malformed rows, tagged by its version and its lack of photos', async () => {
  const file = await fileWith(JSON.stringify({ ...DOCUMENT, products: [{ id: 'nameless' }, FETA] }));
  const real = await startTestService({ SHELF_CATALOG_FILE: file });
  onTestFinished(real.close);

  const reply = await real.visitor.fetch(PATH);
  expect(reply.headers.get('ETag')).toContain('"pk-2025-03-14+no-photos"');
  expect(await reply.json()).toEqual({ ...DOCUMENT, noPhotos: true, stamp: '2025-03-14+no-photos' });
});

test.each([
  ['not JSON', '<html>', 'must hold a JSON object'],
  ['without a sound row', JSON.stringify({ ...DOCUMENT, products: [{}] }), 'no usable product'],
  ['without a day', JSON.stringify({ ...DOCUMENT, version: 'v2' }), 'yyyy-MM-dd'],
  ['with a stamp unfit for a header', JSON.stringify({ ...DOCUMENT, stamp: 'πρωί"' }), '"stamp"'],
  ['with a word for a barcode', JSON.stringify({ ...DOCUMENT, barcodes: { feta: '95200002' } }), 'barcodes.feta'],
])('a file that is %s is refused', async (_, text, reason) => {
  const settings = parseSettings({ SHELF_CATALOG_FILE: await fileWith(text) });
  await expect(loadShelf(settings)).rejects.toThrow(reason);
});

test('a missing file stops the start instead of falling back to the sample', async () => {
  await expect(startTestService({ SHELF_CATALOG_FILE: 'missing.json' })).rejects.toThrow('cannot be read');
});

test('the start-up message calls the prices samples only when they are', () => {
  expect(startNotes(parseSettings({})).join()).toContain('samples');
  expect(startNotes(parseSettings({ SHELF_CATALOG_FILE: 'catalog.json' })).join()).not.toContain('samples');
});
