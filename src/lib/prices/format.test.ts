/*
 * Checks how prices, days and pack sizes read, with English and Greek side by side.
 */
import { expect, test } from 'vitest';
import { euros, packLabel, priceDay } from './format';

test('money and days are written as each language writes them', () => {
  expect([euros('en').format(1234.5), euros('el').format(1234.5)]).toEqual(['€1,234.50', '1.234,50\u00a0€']);
  expect([priceDay('2026-12-05', 'en'), priceDay('2026-12-05', 'el')]).toEqual(['5 Dec 2026', '5 Δεκ 2026']);
});

// Kilos and litres below 1 turn into thousandths; pieces have no smaller unit, so half stays 0.5.
test.each([
  [0.5, 'KG', '500 g'],
  [1, 'kg', '1 kg'],
  [1.456, 'l', '1.46 l'],
  [0.33, 'l', '330 ml'],
  [0.5, 'PCS', '0.5 pieces'],
  [2, 'box', null],
  [0, 'kg', null],
  [undefined, 'kg', null],
])('a pack of %s %s reads %s', (quantity, unit, label) => {
  expect(packLabel(quantity, unit, 'pieces')).toBe(label);
});
