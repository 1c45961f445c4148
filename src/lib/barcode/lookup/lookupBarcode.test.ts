/*
 * Runs barcode look-ups against a diary repository and a stubbed `fetch`, to pin which source
 * answers when several know the code and what a miss is called. `setUp` puts foods on the device
 * and scripts the service by path, so leaving a path out cuts that source off. `lookupBarcode`
 * tries its sources in turn: a failed one lets the next be asked, but turns a final "unknown" into
 * "unreachable". Refreshing, asking afresh and scanning after a sent label use the same set-up.
 */
import { expect, test, vi } from 'vitest';
import type { Food } from '@/lib/catalog/food';
import * as catalog from '@/lib/catalog/load/catalog';
import { openDiary } from '@/lib/diary/actions/testing/diary';
import { useProposals } from '../proposals/useProposals';
import { aPack, CODE } from '../testing/packs';
import { lookupBarcodeAgain, refreshBarcode } from './fetchPack';
import { lookUpScan } from './lookUpScan';
import { lookupBarcode, staleable } from './lookupBarcode';
import { foodFromOffPack } from './packFood';

const STORED = foodFromOffPack(aPack({ nameEn: 'Stored' }));
/**
 * Stale by its name alone: kind and size are those of `STORED`, but `readableName` turns down the
 * Cyrillic.
 */
const STALE = { ...STORED, nameEn: 'Йогурт' };
const OWN: Food = { ...STORED, source: 'user', nameEn: 'Own', kind: undefined };
/**
 * Without a barcode its id comes from its name, so searching the device for `CODE` does not hit it
 * and a link has to lead here.
 */
const TARGET = foodFromOffPack(aPack({ nameEn: 'Target', barcode: null }));

const KNOWN = { '/api/off-search': { reachable: true, product: aPack({ nameEn: 'Fetched' }) } };
/**
 * Each source answers and has nothing, which is the one way for a look-up to end as `unknown`.
 */
const UNKNOWN = {
  '/api/barcodes': { link: null },
  '/api/off-search': { reachable: true, product: null },
  '/api/prices/match': { match: null },
};
const CUT_OFF = { '/api/off-search': { reachable: false, product: null } };

const SHELVED: Food = { ...TARGET, id: 'shelved', source: 'greek_catalog', externalId: 'pk:Ab1', nameEn: 'Shelved' };
const ON_SHELF = { '/api/prices/match': { match: { id: 'Ab1', n: 'Γιαούρτι ραφιού', t: [95, 5, 4, 6], p: [] } } };

function linkedTo(target: string) {
  return { '/api/barcodes': { link: { code: CODE, target, name: 'Linked' } } };
}

/** A device with these foods, and a service with these replies, by path or by whole address. Any other request finds no connection. */
async function setUp(foods: Food[], replies: Record<string, object | undefined>) {
  const { repository } = await openDiary();
  for (const food of [TARGET, ...foods]) await repository.upsertFood(food);
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    const { pathname, search } = new URL(address);
    asked.push(pathname + search);
    // A whole address goes before its path. `in` also counts a key whose value is undefined, so a
    // test can cut off one request while others on that path still get their reply.
    const reply = replies[pathname + search in replies ? pathname + search : pathname];
    if (!reply) throw new TypeError('Failed to fetch');
    return Response.json(reply);
  });
  return { repository, asked };
}

// Each row also has a pending link to `TARGET`, so a row that ends elsewhere shows a source that
// goes before it.
test.each([
  ['a sound pack on the device', [STORED], { ...linkedTo(TARGET.externalId), ...KNOWN }, 'Stored', undefined],
  ['a food that the user saved', [OWN], KNOWN, 'Own', undefined],
  ['a confirmed link', [STALE], { ...linkedTo(TARGET.externalId), ...KNOWN }, 'Target', 'confirmed'],
  ['the database, past a link to nothing', [STALE], { ...linkedTo('pk:gone'), ...KNOWN }, 'Fetched', undefined],
  ['the database, for a pack without a kind', [{ ...STORED, kind: undefined }], KNOWN, 'Fetched', undefined],
  [
    'the database, for a link to one of its packs',
    [],
    { ...linkedTo('off:96385074'), ...KNOWN },
    'Fetched',
    'confirmed',
  ],
  ['the database, for a pack without a size', [{ ...STORED, typicalPlatedGrams: null }], KNOWN, 'Fetched', undefined],
  ['a stale pack, without a connection', [STALE], {}, 'Йогурт', undefined],
  ['a pending link, when the database is cut off', [], CUT_OFF, 'Target', 'pending'],
  ['a pending link, when nobody knows the code', [], UNKNOWN, 'Target', 'pending'],
])('the answer comes from %s', async (_source, foods, replies, name, link) => {
  const { repository } = await setUp(foods, replies);
  const found = await lookupBarcode(CODE, repository, { localLink: () => TARGET.externalId });
  if (found.status !== 'found') expect.unreachable(found.status);
  expect(found.food.nameEn).toBe(name);
  expect(found.link && (found.link.pending ? 'pending' : 'confirmed')).toBe(link);
  // `Own` is no pack from the database, `Target` came by a link, and `Fetched` is either fresh or
  // linked, which leaves these two names as worth a refresh.
  expect(staleable(found)).toBe(['Stored', 'Йогурт'].includes(name));
});

// A product without usable values counts as `unreachable`, not `unknown`, because the database
// does have the code.
test.each([
  ['unknown', UNKNOWN],
  ['unreachable', CUT_OFF],
  ['unreachable', {}],
  ['unreachable', { '/api/off-search': { reachable: true, product: { nameEn: 'No values' } } }],
])('a miss is %s, and a refresh leaves the stored food alone', async (status, replies) => {
  const { repository } = await setUp([STORED], replies);
  // The 12 digits gain a leading zero to become the canonical 13. This code is not on the device,
  // so the look-up runs through its sources to the end.
  expect(await lookupBarcode('036000291452', repository)).toEqual({ status, code: '0036000291452' });
  expect(await refreshBarcode(CODE, repository)).toBe(status);
  expect(await lookupBarcodeAgain(CODE, repository)).toBe(status);
  expect(await repository.listFoods()).toContainEqual(STORED);
});

test.each([
  ['/api/barcodes', {}],
  ['/api/off-search', {}],
  ['/api/off-search?barcode=96385074', linkedTo('off:96385074')],
  ['/api/prices/match', {}],
])('a code is not called unknown when %s could not be asked', async (request, replies) => {
  const { repository } = await setUp([], { ...UNKNOWN, ...replies, [request]: undefined });
  expect(await lookupBarcode(CODE, repository)).toEqual({ status: 'unreachable', code: CODE });
});

test.each([UNKNOWN, CUT_OFF])('the shelf answers for a code that only it knows', async (replies) => {
  const { repository } = await setUp([SHELVED], { ...replies, ...ON_SHELF });
  expect(await lookupBarcode(CODE, repository)).toMatchObject({ status: 'found', food: { nameEn: 'Shelved' } });
});

test.each([
  ['the shelf', { ...UNKNOWN, ...ON_SHELF }, {}],
  ['a confirmed link', { ...UNKNOWN, ...linkedTo(SHELVED.externalId) }, {}],
  ['a pending link', UNKNOWN, { localLink: () => SHELVED.externalId }],
])('a product that %s names is found once a new device has the shelf', async (_source, replies, options) => {
  const { repository } = await setUp([], replies);
  // Each service has answered here. What fails is loading the shelf's food, and that alone must
  // keep the code from being called `unknown`.
  const late = vi.spyOn(catalog, 'findShelfFood').mockRejectedValue(new Error('offline'));
  expect(await lookupBarcode(CODE, repository, options)).toEqual({ status: 'unreachable', code: CODE });

  late.mockResolvedValue(SHELVED);
  expect(await lookupBarcode(CODE, repository, options)).toMatchObject({ status: 'found', food: SHELVED });
  expect(await repository.listFoods()).toContainEqual(SHELVED);
});

test('the first scan after the user’s correction was approved has its values', async () => {
  await setUp([STORED], KNOWN);
  // `STORED` is sound and would answer at once. The sent label makes `lookUpScan` refresh it
  // first, and the new values go in under the same id.
  useProposals
    .getState()
    .remember({ id: 'p', kind: 'label', code: CODE, externalId: STORED.externalId, name: '', at: 0 });
  expect(await lookUpScan(CODE, null)).toMatchObject({ food: { nameEn: 'Fetched' } });
});

test('a fetched pack takes the shelf’s name, and answers the next scan without a request', async () => {
  const { match } = ON_SHELF['/api/prices/match'];
  const { repository, asked } = await setUp([], { ...KNOWN, ...ON_SHELF });
  expect(await lookupBarcode(CODE, repository)).toMatchObject({ cached: false, food: { nameEl: match.n } });

  asked.length = 0;
  expect(await lookupBarcode(CODE, repository)).toMatchObject({ cached: true, food: { nameEl: match.n } });
  // The check digit would have to be 4: 25 + 3 × 27 = 106, and 4 more make 110. An unreadable code
  // ends before any request.
  expect(await lookupBarcode('5201234567890', repository)).toEqual({ status: 'unreadable' });
  expect(asked).toEqual([]);
});

test('reading again asks afresh, and a refresh that cannot be stored is no success', async () => {
  const { repository, asked } = await setUp([STORED], KNOWN);
  expect(await lookupBarcodeAgain(CODE, repository)).toMatchObject({ nameEn: 'Fetched' });
  expect(asked).toContain(`/api/off-search?barcode=${CODE}&retry=1`);
  expect(await refreshBarcode(CODE, repository)).toBe('updated');

  // The pack arrives but storing it rejects. `fetchAgain` turns that into a miss, so the caller is
  // not told of values that the device lacks.
  vi.spyOn(repository, 'upsertFood').mockRejectedValue(new Error('Disk full'));
  expect(await refreshBarcode(CODE, repository)).toBe('unreachable');
});
