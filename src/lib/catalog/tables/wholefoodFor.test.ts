/*
 * Checks which names lead to a whole food, and that each name leads to one alone.
 */
import { expect, test } from 'vitest';
import { wholefoodFor } from './wholefoodFor';
import { WHOLEFOODS } from './wholefoods';

test.each([
  [['φακες'], 'lentils-cooked'],
  [['γκρεϊπφρουτ'], 'grapefruit-raw'],
  [['  Apple!'], 'apple-raw'],
  [['Pomegranate  -  seeds'], 'pomegranate-raw'],
  [['Pear', 'Apple'], 'pear-raw'],
  [[null, 'Moussaka', 'Μήλο'], 'apple-raw'],
])('%j names %s', (names, slug) => {
  expect(wholefoodFor(...names)?.slug).toBe(slug);
});

// The first ends in a plain sigma, which the folding keeps apart from a final one.
test.each([[['φακεσ']], [['Juice']], [['Apple pie']], [['', undefined]], [[]]])('%j names no whole food', (names) => {
  expect(wholefoodFor(...names)).toBeNull();
});

test('no whole food takes a name from another', () => {
  for (const row of WHOLEFOODS) {
    // For a shared name the map keeps the later row, so the earlier one would fail here.
    for (const name of [row.nameEn, row.nameEl, ...(row.aliases ?? [])]) expect(wholefoodFor(name), name).toBe(row);
  }
});
