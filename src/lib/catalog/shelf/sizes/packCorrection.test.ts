/*
 * Checks the two steps of pack correction: finding the usual unit price, then using it to decide
 * whether the size in a name should replace the listed quantity.
 */
import { expect, test } from 'vitest';
import { runNow } from '../../slices';
import { aShelfRow } from '../../testing/foods';
import type { ShelfRow } from '../records';
import { usualPricePerUnit, withPackFromName } from './packCorrection';

function pricedAt(prices: number[], fields: Partial<ShelfRow>): ShelfRow[] {
  return prices.map((perUnit) => aShelfRow({ ...fields, p: [['ab', 1, perUnit, 0]] }));
}

// A price of 0 is not counted, so the second shelf has four prices, one short of the minimum. With
// six, the upper of the two middle prices is taken.
test.each([
  [[1, 2, 3, 4], null],
  [[1, 2, 3, 4, 0], null],
  [[10, 2, 3, 4, 1], 3],
  [[1, 2, 3, 4, 5, 6], 4],
])('the usual price on a shelf with %j is %s', (prices, usual) => {
  const usualOf = runNow(usualPricePerUnit(pricedAt(prices, { c: 'Γάλα' })));
  expect(usualOf(aShelfRow({ c: 'Γάλα' }))).toBe(usual);
});

test('on a thin shelf the usual price is that of the same kind and unit', () => {
  const usualOf = runNow(usualPricePerUnit(pricedAt([1, 2, 3, 4, 5], { k: 'milk', u: 'l' })));

  expect(usualOf(aShelfRow({ c: 'Κεφίρ', k: 'milk', u: 'L' }))).toBe(3);
  expect(usualOf(aShelfRow({ c: 'Κεφίρ', k: 'milk', u: 'kg' }))).toBeNull();
});

// The listed 150 g matches one piece, so the pack is 0.6 kg: 3 / 0.6 is 5, much nearer to the
// usual 6 than 20 is.
test('a multipack listed by one piece gets its whole weight, and every offer its unit price', () => {
  const row = aShelfRow({ n: 'Γιαούρτι 4x150g', u: 'kg', q: 0.15 });
  row.p = [
    ['ab', 3, 20, 1, 3.5],
    ['lidl', 3.1, 20.67, 0],
  ];

  expect(withPackFromName(row, 6)).toMatchObject({
    q: 0.6,
    p: [
      ['ab', 3, 5, 1, 3.5],
      ['lidl', 3.1, 5.17, 0],
    ],
  });
});

// At 3 l the price is 2 € a litre, at 1 l it is 6 €, so the usual price decides. The gift mark
// must stand between the two sizes.
test.each([
  ['Απορρυπαντικό 3lt + 1lt δώρο', 'l', 2, 3],
  ['Απορρυπαντικό 3lt + 1lt δώρο', 'l', 6, 1],
  ['Απορρυπαντικό 3lt + 1lt δώρο', 'l', null, 1],
  ['Απορρυπαντικό 3lt + 1lt δώρο', 'kg', 2, 1],
  ['Απορρυπαντικό 3lt 1lt', 'l', 2, 1],
  ['ΔΩΡΟ Απορρυπαντικό 3lt 1lt', 'l', 2, 1],
])('%s, listed as 1 %s for 6 € where %s is usual, is %i', (n, u, usual, q) => {
  expect(withPackFromName(aShelfRow({ n, u, q: 1, p: [['ab', 6, 6, 0]] }), usual).q).toBe(q);
});
