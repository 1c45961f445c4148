/*
 * Checks a basket's past totals, the card made from them and the requests that fetch the prices.
 * The first two work on points given by hand; the last replaces fetch with a stub that records
 * each query, which afterEach removes again.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { basketHistory } from './basketHistory';
import type { ChainBasket } from './chainBaskets';
import { fetchBasketHistory } from './fetchBasketHistory';
import { historyCard } from './historyCard';

function basketAt(retailer: string, ids: string[]): ChainBasket {
  return { retailer, total: 11, similar: 0, parts: ids.map((id) => ({ id, qty: 2, price: 1 })) };
}

const point = (id: string, observed: string, price: number) => ({ id, retailer: 'a', observed, price });

afterEach(() => vi.unstubAllGlobals());

test('totals begin when every part has a price, and follow the listing that is on the shelf', () => {
  const points = [
    point('milk', '2025-01-01', 9),
    point('old', '2025-01-02', 2),
    point('old', '2025-01-09', 1),
    point('rice', '2025-01-07', 3),
    point('rice', '2025-01-05', 3),
  ];
  const baskets = [{ ...basketAt('a', ['milk', 'rice']), extra: 0.5 }, basketAt('b', ['milk'])];
  // The listing under old ends at today's price of 1, so the 9 under milk is ignored. Rice starts
  // on the 5th: 2 × 2 + 2 × 3 + 0.5 = 10.5. The 7th changes nothing, and b has no points at all.
  expect(basketHistory(baskets, points, { old: 'milk' })).toEqual([
    { retailer: 'a', observed: '2025-01-05', price: 10.5 },
    { retailer: 'a', observed: '2025-01-09', price: 8.5 },
  ]);
});

test.each([
  ['2025-05-22', null],
  ['2025-04-01', { days: 90, switchable: false, change: { day: '2025-04-01', share: 0.1 } }],
  ['2024-01-01', { days: 365, switchable: true, change: { day: '2024-06-02' } }],
])('a year of a history that begins on %s', (first, card) => {
  const shown = historyCard([basketAt('a', [])], [point('', first, 10)], '2025-06-01', 'year');
  // The wrapper gives toMatchObject an object to compare even when the card is null.
  expect({ shown }).toMatchObject({ shown: card });
});

test('shared products are asked for once and in batches, different ones chain by chain', async () => {
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    const query = new URLSearchParams(url.split('?')[1]);
    asked.push(`${query.get('retailer')} ${query.get('ids')?.split(',').length}`);
    return Response.json({}, { status: query.get('ids') === 'bad' ? 503 : 200 });
  });
  const many = Array.from({ length: 70 }, (_, index) => `p${index}`);
  await fetchBasketHistory([basketAt('a', many), basketAt('b', many)]);
  await fetchBasketHistory([basketAt('a', ['milk']), basketAt('b', ['rice'])], { old: 'milk' });
  // Equal id lists need no retailer and split 70 into 60 and 10. Later, a asks for milk under both
  // its ids.
  expect(asked).toEqual(['null 60', 'null 10', 'a 2', 'b 1']);
  await expect(fetchBasketHistory([basketAt('a', ['bad'])])).rejects.toThrow('refused');
});
