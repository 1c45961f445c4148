/*
 * Tests the reading of a catalog file from end to end: the contents are written to a temporary
 * folder and read back through `readCatalogFile`. Most cases start from one valid product and
 * change a single field, so that the outcome can be put down to that field. The guide in
 * `docs/prices.md` is tested too, so a change to its example, chains or categories can fail here.
 */
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { NEED_ROWS } from '@/lib/household/tables/needRows';
import { compareBasket } from '@/lib/prices/compare/compareBasket';
import { shelfOf } from '@/lib/prices/shelf/shelf';
import { CHAIN_NAMES } from '../chains';
import { sampleCatalog } from '../sample/sampleCatalog';
import { coverageNotes } from './coverage';
import { readCatalogFile } from './read';

const GUIDE = await readFile('docs/prices.md', 'utf8');
/**
 * Free of faults and doubts as it stands, which the cases below rely on. It gives a price per unit
 * but no `q`, so the two aren't compared until a case adds a size.
 */
const FETA = { id: 'feta', n: 'Φέτα 400g', t: [276, 16.5, 0.7, 23], p: [['bazaar', 5.2, 13, 0]] };
const DOCUMENT = { version: '2025-03-14', products: [FETA] };

const folder = await mkdtemp(join(tmpdir(), 'velmaris-shelf-'));
afterAll(() => rm(folder, { recursive: true }));

/**
 * Every call overwrites the same file, so calls must be awaited one after another.
 */
async function read(content: string | Buffer) {
  const file = join(folder, 'catalog.json');
  await writeFile(file, content);
  return readCatalogFile(file);
}

/**
 * Fields replace those of the document. One set to undefined vanishes in `JSON.stringify`, which
 * is how a case leaves a field out.
 */
const readWith = (fields: object) => read(JSON.stringify({ ...DOCUMENT, ...fields }));

test("the guide's example loads, also behind a byte-order mark, and gives a right basket", async () => {
  // Takes the first JSON block of the guide.
  const { catalog, doubts } = await read(`\ufeff${/```json\n(.*?)```/s.exec(GUIDE)?.[1]}`);
  expect(doubts).toEqual([]);
  expect(catalog.retailers).toEqual({ sklavenitis: 'Σκλαβενίτης', masoutis: 'Μασούτης', corner: 'Το Μπακάλικο' });
  expect(catalog.products[0]?.p).toEqual([
    ['masoutis', 1.45, 1.45, 0],
    ['sklavenitis', 1.59, 1.59, 0],
    ['corner', 1.8, 1.8, 0],
  ]);

  const lines = catalog.products.map(({ id }) => ({ id, qty: 1 }));
  expect(compareBasket(lines, shelfOf(catalog).rows).chains[0]).toMatchObject({ retailer: 'sklavenitis', total: 9.68 });
  // The guide must quote the coverage notes for its own example word for word, so a change to
  // their wording has to be made there as well.
  expect(GUIDE).toContain(coverageNotes(catalog.products).join());
});

test('the guide names every known chain, and a category of every need', () => {
  // A need may accept several categories; the guide has to name at least the first.
  const names = [...Object.keys(CHAIN_NAMES), ...NEED_ROWS.map(({ aisles }) => aisles[0])];
  expect(names.filter((name) => !GUIDE.includes(`\`${name}\``))).toEqual([]);
});

// In the first case 1.992 is rounded to 1.99, the missing unit price becomes 1.99 / 0.5 = 3.98,
// and the higher usual price stays. In the second the usual price equals the price and is dropped.
// In the third the higher usual price sets the offer mark, although the file says 0.
test.each([
  ['computed from a percentage', [1.992, 0, 1, 2.49], [1.99, 3.98, 1, 2.49]],
  ['with its regular price as the usual one', [1.5, 3, 0, 1.5], [1.5, 3, 0]],
  ['reduced, but not marked as an offer', [1.5, 3, 0, 2], [1.5, 3, 1, 2]],
])('an offer %s is served as the shop shows it', async (_case, listed, served) => {
  const { catalog } = await readWith({ products: [{ ...FETA, q: 0.5, u: 'kg', p: [['bazaar', ...listed]] }] });
  expect(catalog.products[0]?.p).toEqual([['bazaar', ...served]]);
});

test('a catalog that was saved from the service loads again', async () => {
  const sample = sampleCatalog('2025-03-14');
  const { catalog, doubts } = await read(JSON.stringify(sample));
  // Everything survives but the stamp, which is made anew from the content.
  expect(catalog).toEqual({ ...sample, stamp: expect.any(String) });
  expect(doubts).toEqual([]);
});

test('the stamp follows the content, whatever the file says', async () => {
  // The file claims the same stamp each time, so only the price can make a difference.
  const stampAt = async (price: number) =>
    (await readWith({ stamp: 'r1', products: [{ ...FETA, p: [['bazaar', price]] }] })).catalog.stamp;
  expect(await stampAt(5.2)).toBe(await stampAt(5.2));
  expect(await stampAt(5.2)).not.toBe(await stampAt(5.3));
});

test.each([
  [{ p: [['bazaar', '5.20']] }, 'p[0][1] must be a price in euros above 0, as a number. Found: "5.20"'],
  [{ p: [['bazaar', null]] }, 'p[0][1] must be a price'],
  [{ p: [['bazaar', 0]] }, 'p[0][1] must be a price'],
  [{ p: [['bazaar', 5, 20, 1, 6, 0]] }, 'p[0][5] must be a list'],
  [{ p: [['bazaar', 5, 0, 1, 4]] }, 'p[0] must not have a usual price below'],
  [{ p: [...FETA.p, ['bazaar', 4]] }, 'p[1] must not repeat the chain'],
  [{ t: undefined }, 't is missing'],
  [{ t: [276, 165] }, 't[1] must be a number from 0 to 100'],
  [{ n: ' ' }, 'n must be a text'],
  [{ q: 400, u: 'kg' }, 'q must be in kilos'],
])('a product with %j is refused', async (fields, fault) => {
  // The count is part of the expected text, so each case must cause exactly one fault. The message
  // is matched in part, which lets the table give only its beginning.
  await expect(readWith({ products: [{ ...FETA, ...fields }] })).rejects.toThrow(
    `1 fault:\n    product 1 (feta): ${fault}`,
  );
});

// These faults lie outside a row's fields or concern its id. The numeric id shows that a product
// is then named by its position alone.
test.each([
  [{ version: '2025-02-30' }, 'version must be the day'],
  [{ version: '2962-03-14' }, 'version must not lie in the future'],
  [{ products: [] }, 'products must not be empty'],
  [{ products: [{ ...FETA, id: 7 }] }, 'product 1: id must be a text'],
  [{ products: [{ ...FETA, id: 'a,b' }] }, 'product 1 (a,b): id must be a text'],
  [{ products: [FETA, FETA] }, 'product 2 (feta): id is already that of product 1'],
  [{ retailers: { lidl: 'Lidl', corner: 7 } }, 'retailers.corner must be a text'],
  [{ merged: { old: 'fetta' } }, 'merged.old must be the id of a product'],
  [{ barcodes: { feta: 'feta' } }, 'barcodes.feta must be a barcode'],
])('a file with %j is refused', async (fields, fault) => {
  await expect(readWith(fields)).rejects.toThrow(`1 fault:\n    ${fault}`);
});

// Each case must raise one doubt and no other. The one with 400 g leaves out the price per unit,
// which is then derived as 0.01; the exact 0.013 lies within the slack, so only the size is told.
test.each([
  [{ brand: 'ΑΛΦΑ' }, /^Unknown fields.*: brand\.$/],
  [{ p: [['bazar', 5]] }, /^Chains that are neither known.*: "bazar"\.$/],
  [{ p: [] }, /no chain sells: feta\.$/],
  [{ p: [...FETA.p, ['synka', 520]] }, /one price over 5 times another: feta/],
  [{ q: 0.2, u: 'kg' }, /price per unit does not follow/],
  [{ q: 400, u: 'g', p: [['bazaar', 5.2]] }, /size is not/],
  [{ q: 0, u: 'kg' }, /size is not/],
  [{ t: [276] }, /first four figures/],
  [{ nf: 1, t: [], r: 'Καθαριοτητα' }, /known aisle/],
  [{ id: 'φέτα.1' }, /no photo: φέτα\.1/],
])('a product with %j is served, and the start tells of it', async (fields, doubt) => {
  const { doubts } = await readWith({ products: [{ ...FETA, ...fields }] });
  expect(doubts).toEqual([expect.stringMatching(doubt)]);
});

test('all faults are counted, and the first are told', async () => {
  // The numbers in `n` and `t` give two faults a product, 60 in all.
  const products = Array.from({ length: 30 }, (_, index) => ({ ...FETA, id: `p${index}`, n: 1, t: 1 }));
  await expect(readWith({ products })).rejects.toThrow(/60 faults\. The first 20:(\n {4}product .*){20}\n {2}docs/);
});

test.each([
  ['{\n"version": "2025-03-14"\n"products": []}', /is not JSON.* in line 3/],
  ['[]', 'must hold a JSON object'],
  [Buffer.from('{"n": "\xd6\xdd\xf4\xe1"}', 'latin1'), 'UTF-8'],
])('what is no catalog at all is refused: %#', async (content, reason) => {
  await expect(read(content)).rejects.toThrow(reason);
});

test('the start tells of a misspelt category, and of a need that no product fits', () => {
  // 4 kg of feta is in a category that a need asks for, but fits none. The second category lacks
  // its accent, so no need asks for it.
  const inAisle = (c: string, q: number) => ({ id: c, n: 'Φέτα', t: [], p: [], c, q, u: 'kg' });
  expect(coverageNotes([inAisle('Φέτα', 4), inAisle('Βουτυρο', 0.25)])).toEqual([
    expect.stringContaining('cover 1 of'),
    expect.stringMatching(/ask for: Feta\.$/),
    expect.stringMatching(/doesn't use: Βουτυρο\.$/),
  ]);
});
