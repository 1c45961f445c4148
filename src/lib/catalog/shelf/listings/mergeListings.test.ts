/*
 * Checks which shelf rows count as one product, which name is shown for them and what a merge
 * leaves behind. The rows start from the same feta or yogurt and differ in a few fields, so each
 * expectation hangs on those fields. The last test follows the merged catalog on into the
 * remembered prices.
 */
import { expect, test } from 'vitest';
import { aShelfRow } from '../../testing/foods';
import { pkFood } from '../pkFood';
import { pkBrandOf, rememberPrices, shelfPrices } from '../prices';
import type { ShelfCatalog, ShelfRow } from '../records';
import { listingKey, shownName } from './listingKey';
import { mergeListings, mergeListingsSlices } from './mergeListings';

const feta = (fields: Partial<ShelfRow>) => aShelfRow({ n: 'KALOS Φέτα 400g', b: 'KALOS', u: 'kg', q: 0.4, ...fields });
const catalogOf = (...products: ShelfRow[]): ShelfCatalog => ({ version: '2025-03-14', products });

// The amounts "400γρ", "400 g" and "400gr" all end as "400g" in the key. A note in brackets is
// left out only if it speaks of a price or an offer, so «βαρελίσια» keeps its row apart.
test.each<[Partial<ShelfRow>, boolean]>([
  [{ n: 'KALOS ΦΕΤΑ 400γρ' }, true],
  [{ n: 'KALOS Φέτα 400 g (φθηνότερα 1€)' }, true],
  [{ n: 'KALOC Φέτα λιπαρά 400gr', u: 'KG' }, true],
  [{ b: 'ΚΑLΟS' }, true],
  [{ n: 'KALOS Φέτα 400g (βαρελίσια)' }, false],
  [{ q: 0.8 }, false],
  [{ b: 'OROS' }, false],
])('a listing that differs by %j is the same product: %s', (fields, isSame) => {
  expect(listingKey(feta(fields)) === listingKey(feta({}))).toBe(isSame);
});

// Each row after the first fails one condition of the correction, in this order: a shared script,
// a brand in capitals, equal length, at least four letters, a brand without a space.
test.each([
  ['KALOC  Φέτα', 'KALOS', 'KALOS Φέτα'],
  ['KALOC Φέτα', 'ΚΑΛΟΣ', 'KALOC Φέτα'],
  ['KALOC Φέτα', 'Kalos', 'KALOC Φέτα'],
  ['KALO Φέτα', 'KALOS', 'KALO Φέτα'],
  ['KAC Φέτα', 'KAS', 'KAC Φέτα'],
  ['KALOC Φέτα', 'KA OS', 'KALOC Φέτα'],
])('%s of the brand %s is shown as %s', (n, b, shown) => {
  expect(shownName(aShelfRow({ n, b }))).toBe(shown);
});

test("listings become the most widely offered row, with a label's table and each chain's lowest price", () => {
  const labelled = feta({ id: 'a', e: 'Feta', v: 'label', t: [276], p: [['ab', 2.1, 5.25, 0]] });
  const keeper = feta({ id: 'b', n: 'KALOC Φέτα 400γρ', v: 'typical' });
  keeper.p = [
    ['lidl', 2, 5, 0],
    ['ab', 1.95, 4.88, 0],
  ];

  const { products, merged } = mergeListings(catalogOf(labelled, keeper));

  // The keeper gives its id, as it has two offers against one, while the labelled row gives the
  // other fields. Chain ab had 2.1 and 1.95: the lower price stays, and its last field turns from
  // 0 to 1.
  expect(merged).toEqual({ a: 'b' });
  expect(products).toEqual([
    {
      ...labelled,
      id: 'b',
      p: [
        ['ab', 1.95, 4.88, 1],
        ['lidl', 2, 5, 0],
      ],
    },
  ]);
});

test('of rows with as many offers the first one with a label is kept, and one price twice is no offer', () => {
  const rows = [feta({ id: 'a' }), feta({ id: 'b', v: 'label' }), feta({ id: 'c', v: 'label' })];
  expect(mergeListings(catalogOf(...rows)).products).toEqual([rows[1]]);
});

test('a pack size is corrected before listings are compared', () => {
  const others = [1, 2, 3, 4, 5].map((q) => aShelfRow({ id: `other${q}`, c: 'Γιαούρτια', q }));
  // Four pots of 150 g make 0.6 kg, while row b gives the size of one pot. The size is part of the
  // listing key, so the two meet only once it is corrected.
  const yogurt = aShelfRow({ n: 'Γιαούρτι 4x150g', c: 'Γιαούρτια', u: 'kg' });

  const catalog = catalogOf({ ...yogurt, id: 'a', q: 0.6 }, { ...yogurt, id: 'b', q: 0.15 }, ...others);
  expect(mergeListings(catalog).merged).toEqual({ b: 'a' });
});

test('a clean catalog comes back as it is, and none is merged twice', () => {
  const clean = catalogOf(feta({ id: 'a' }), feta({ id: 'b', q: 0.2 }));
  expect(mergeListings(clean)).toBe(clean);

  const doubled = catalogOf(feta({ id: 'a' }), feta({ id: 'b' }));
  const first = mergeListings(doubled);
  // The generator ends at its first step with the very object made before, so the merge is
  // remembered for this catalog.
  expect(mergeListingsSlices(doubled).next().value).toBe(first);
});

test("every id that was ever merged away answers with its keeper's prices", () => {
  const catalog = catalogOf(feta({ id: 'a', p: [['ab', 2, 5, 1]] }), feta({ id: 'b', p: [] }));
  // An earlier merge led from old to b, and this one leads from b to a, so the lookup has to
  // follow both steps.
  rememberPrices(mergeListings({ ...catalog, merged: { old: 'b' }, retailers: { ab: 'ΑΒ' } }));

  expect(shelfPrices('old')).toEqual({
    id: 'a',
    product: 'KALOS Φέτα 400g',
    date: '2025-03-14',
    unit: 'kg',
    offers: [{ retailer: 'ab', name: 'ΑΒ', price: 2, perUnit: 5, discount: true }],
  });
  expect(pkBrandOf(pkFood(feta({ id: 'b' })))).toBe('KALOS');
  expect(shelfPrices('unknown')).toBeNull();
});
