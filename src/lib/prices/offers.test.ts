/*
 * Checks how shelf rows are priced, ordered and searched for savings at the chosen chains. Null
 * stands for all chains, and a set such as new Set('ab') for the chains 'a' and 'b'.
 */
import { expect, test } from 'vitest';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { bestOffer, savingLabel } from './saving';
import { idsOf, soldAt } from './testing/shelves';
import { byUnitPrice, unitPriceAt, unitsByCount } from './unitPrice';

test('the unit price is the lowest known one at the chosen chains', () => {
  const row = aShelfRow({ p: [...soldAt('a', 0), ...soldAt('b', 5), ...soldAt('c', 4)] });
  // The 0 at 'a' means an unknown price, so it doesn't win as the lowest, and 'a' alone gives
  // null.
  expect([null, new Set('ab'), new Set('a')].map((chains) => unitPriceAt(row, chains))).toEqual([4, 5, null]);
});

test('rows go unit by unit, then those of another unit, then those without a price', () => {
  const rows = [
    aShelfRow({ id: 'elsewhere', u: 'l', p: soldAt('b', 1) }),
    aShelfRow({ id: 'box', u: 'box', p: soldAt('a', 1) }),
    aShelfRow({ id: 'kilo', u: 'kg', p: soldAt('a', 2) }),
    aShelfRow({ id: 'dear litre', u: 'L', p: soldAt('a', 9) }),
    aShelfRow({ id: 'cheap litre', u: 'l', p: soldAt('a', 3) }),
  ];
  expect(unitsByCount(rows)).toEqual(['l', 'box', 'kg']);
  // Prices are compared only within a unit, so the litre at 9 still precedes the kilo at 2. 'L'
  // and 'l' are one unit. 'elsewhere' is cheapest at 1 but not sold at 'a', so it goes last.
  expect(idsOf(rows.sort(byUnitPrice(new Set('a'), ['l', 'kg'])))).toEqual([
    'cheap litre',
    'dear litre',
    'kilo',
    'box',
    'elsewhere',
  ]);
});

test('the best offer is the first that saves most, and a price that is not lower saves nothing', () => {
  const p: ShelfOffer[] = [
    ['a', 1, 1, 1, 1],
    ['b', 1.8, 1, 1, 2],
    ['c', 1.5, 1, 1, 2],
    ['d', 3, 1, 1, 4],
  ];
  const best = [null, new Set('ab'), new Set('a')].map((chains) => bestOffer(aShelfRow({ p }), chains));
  // 1.5 instead of 2 and 3 instead of 4 both save 25 %, and the earlier one wins. At 'a' nothing
  // is saved, so there is no best offer.
  expect(best).toEqual([p[2], p[1], null]);
  expect(p.map(savingLabel)).toEqual(['−0%', '−10%', '−25%', '−25%']);
});
