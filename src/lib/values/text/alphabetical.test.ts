/*
 * Sorts the same Greek and Latin names once by their keys and once by the collator, and expects
 * one order.
 */
import { expect, test } from 'vitest';
import { compareText } from '../lists';
import { sortKey } from './alphabetical';
import { collate } from './collate';

test('keys put names in the order of the collator', () => {
  // The two omega names differ in case and number: padded to 00000009 and 00000010, 9 sorts before
  // 10.
  const names = [
    'Ψωμί',
    'ψάρι',
    'Ωμέγα 10',
    'ωμέγα 9',
    'Άλφα',
    'αλφάδι',
    'Μέλι (θυμάρι)',
    'Μέλι 450g',
    'Μέλι & καρύδια',
  ];
  const latin = ['Zea', 'apple', 'Éclair', 'eclair 2%', 'Coca-Cola', 'Coca Cola Zero', 'coca'];
  const all = [...latin, ...names];
  const byKey = [...all].sort((a, b) => compareText(sortKey(a), sortKey(b)));
  expect(byKey).toEqual([...all].sort(collate));
});
