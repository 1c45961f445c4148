/*
 * Checks the plain functions behind the product screen: the nutrition table, the place of the
 * basket, the offers shown and the note on a price. They are called directly, without rendering.
 * Fixtures go through the same steps as on the screen, so a mode is worked out before a basket
 * place, and a price list is built before its offers are picked.
 */
import { expect, test } from 'vitest';
import { emptyMicros } from '@/lib/catalog/micros';
import { priceList } from '@/lib/catalog/shelf/prices';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { aFood, aShelfRow } from '@/lib/catalog/testing/foods';
import { historyNote } from './historyNote';
import { basketPlace, productMode } from './modes';
import { nutritionRows } from './nutritionRows';
import { isSamePackEverywhere, shownOffers } from './shownOffers';

test('the nutrition table rounds as a label does, and leaves out what is unknown', () => {
  // Sugars of 0.04 g round to "0 g" but keep their row, since only a missing value drops one. The
  // 400 mg of sodium come out as 1 g of salt.
  const micros = { ...emptyMicros(), sugarsG: 0.04, sodiumMg: 400 };
  const rows = nutritionRows(aFood({ kcal100g: 61.6, fat100g: 0, carb100g: 10.4, protein100g: 3.46, micros }));

  expect(rows.map(({ label, value }) => `${label} ${value}`)).toEqual([
    'nutrientEnergy 62 kcal',
    'nutrientFat 0 g',
    'nutrientCarbs 10 g',
    'nutrientSugars 0 g',
    'nutrientProtein 3.5 g',
    'nutrientSalt 1 g',
  ]);
  expect(nutritionRows(aFood()).at(-1)?.label).toBe('nutrientProtein');
});

// In the first case the shop overrides "pick" and gives "view", hence the bar on a narrow screen.
// An empty or unknown parameter falls back to "log".
test.each([
  { param: 'pick', shop: true, shelf: true, wide: false, place: 'bar' },
  { param: '', shop: false, shelf: true, wide: true, place: 'head' },
  { param: 'nonsense', shop: false, shelf: true, wide: false, place: 'card' },
  { param: 'view', shop: false, shelf: false, wide: true, place: 'card' },
  { param: 'pick', shop: false, shelf: true, wide: true, place: null },
])('the basket is offered once at most: %o', ({ param, shop, shelf, wide, place }) => {
  expect(basketPlace(productMode(param, shop), shelf, wide)).toBe(place);
});

test('one unit price speaks for the chosen chains when they sell the same pack', () => {
  // Unit price over price gives 2 for masoutis and about 1.99 for bazaar, within 1% of each other.
  // The smaller pack gives 2.5, and the unweighed one gives 0, which can't speak for anything.
  const offers: ShelfOffer[] = [
    ['masoutis', 1.2, 2.4, 0],
    ['bazaar', 1.21, 2.41, 0],
    ['smaller', 1.3, 3.25, 0],
    ['unweighed', 1.4, 0, 0],
  ];
  const prices = priceList(aShelfRow({ p: offers }), { retailers: { masoutis: 'Μασούτης' } });
  // The order in which chains are chosen doesn't matter: the offers keep the order of the price
  // list.
  const at = (...chains: string[]) => shownOffers(prices, new Set(chains), 'en');

  expect(at('bazaar', 'masoutis').map(({ name }) => name)).toEqual(['Masoutis', 'bazaar']);
  expect(isSamePackEverywhere(at('masoutis', 'bazaar'))).toBe(true);
  expect(isSamePackEverywhere(at('masoutis', 'smaller'))).toBe(false);
  expect(isSamePackEverywhere(at('unweighed'))).toBe(false);
});

test('a price gets one note at most, and the verdict on an offer comes first', () => {
  const low30 = { price: 1.5, day: '2025-03-03' };
  const noteOf = (price: number, offer: { real: true } | null) => historyNote({ low30, offer }, price, 'en')?.text;

  expect(noteOf(1.5, { real: true })).toBe('A real offer: below its prices of the month before');
  expect(noteOf(1.5, null)).toBe('Lowest price in 30 days');
  expect(noteOf(1.6, null)).toBe('Lowest in 30 days: €1.50 (3 Mar)');
  expect(historyNote({ low30: null, offer: null }, 1.6, 'en')).toBeNull();
  // An offer that isn't real is answered with the earlier price and its day, which the spread
  // takes from the same record as the 30-day low.
  expect(historyNote({ low30, offer: { real: false, ...low30 } }, 1.6, 'el')).toEqual({
    tone: 'warning',
    text: 'Δεν είναι πραγματική μείωση: κόστιζε 1,50\u00a0€ στις 3 Μαρ',
  });
});
