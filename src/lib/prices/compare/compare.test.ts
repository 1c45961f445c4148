/*
 * Checks the comparison from the offers on a shelf to the answers drawn from them. Small baskets
 * go through basketChains and are held against sums worked out by hand, while the thresholds and
 * the choice of a similar product are tested directly. The last test sets the answers against an
 * exhaustive search over generated baskets. SHELF, RICE and WANTED serve several tests, so a new
 * price there moves more than one expectation.
 */
import { expect, test } from 'vitest';
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { sumBy } from '@/lib/values/lists';
import type { BasketLine } from '@/state/stored/savedBasket';
import type { ChainSet } from '../basket/chains';
import { basketHistory } from '../history/basketHistory';
import { chainBaskets } from '../history/chainBaskets';
import { aShelf } from '../testing/shelves';
import { alternativeDiff } from './alternativeDiff';
import { worthIt, worthTheTrip } from './basketAnswers';
import { basketChains } from './basketChains';
import { otherChains } from './otherChains';
import { closenessBand, similarAt } from './similarAt';

/**
 * The first word of n becomes c, by which fillGaps finds the aisle, so only products whose names
 * start alike can stand in for each other.
 */
function product(id: string, n: string, prices: Record<string, number>, more: Partial<ShelfRow> = {}): ShelfRow {
  const p = Object.entries(prices).map(([chain, price]): ShelfOffer => [chain, price, price, 0]);
  return aShelfRow({ id, n, b: id, c: n.split(' ')[0], u: 'l', q: 1, p: p.sort((a, b) => a[1] - b[1]), ...more });
}

const SHELF = aShelf(
  [
    product('milk', 'Γάλα φρέσκο', { a: 1.99, d: 2.5 }),
    product('big', 'Γάλα φρέσκο αγελάδος', { b: 2.1 }, { q: 1.5 }),
    product('rice', 'Ρύζι', { a: 2.35, b: 0.35, c: 0.3, d: 2.35 }),
  ],
  { old: 'milk' },
);
const RICE = { id: 'rice', qty: 2 };

test('a basket gets its three answers, also for a line under a merged id', () => {
  const lines = [{ id: 'old', qty: 3 }, RICE, { id: 'gone', qty: 1 }];
  const basket = basketChains(lines, SHELF, null);
  expect(basket.comparison).toMatchObject({ priced: 2, unlisted: ['gone'], split: { total: 6.57 } });
  // At a, 3 × 1.99 + 2 × 2.35 = 10.67. At b, 2.10 for 1.5 litres makes 1.40 a litre, so 3 × 1.40 +
  // 2 × 0.35 = 4.90. Milk from a with rice from c is 5.97 + 0.60 = 6.57.
  expect(basket.answers).toMatchObject({
    same: { retailer: 'a', total: 10.67 },
    similar: { retailer: 'b', total: 4.9, substitutes: 1 },
    twoShops: { retailers: ['a', 'c'], total: 6.57, saving: 4.1 },
  });
  expect(basket.ranked.map(({ retailer }) => retailer)).toEqual(['a', 'd', 'b', 'c']);
  expect(otherChains(basket).map(({ dearerBy }) => dearerBy)).toEqual([7.3, null]);

  const diffs = basket.ranked.map((chain) => alternativeDiff(lines, SHELF.rows, null, 'a', chain));
  expect(diffs[2]).toMatchObject({ swaps: -1.77, same: -4, lines: [{ id: 'old', after: 1.4 }, { id: 'rice' }] });
  const parts = chainBaskets(basket.ranked, lines, SHELF.rows).map((chain) => chain.parts[0]);
  expect(parts).toMatchObject([{ id: 'milk' }, { id: 'milk' }, { id: 'big', qty: 2, price: 2.1 }]);
});

test('a basket whose prices never changed has always cost its total, also with a part of a pack in it', () => {
  const bottle = product('bottle', 'Γάλα φρέσκο', { b: 1.1 }, { q: 1.3 });
  const shelf = aShelf([product('milk', 'Γάλα φρέσκο', { a: 1.5 }), bottle, product('rice', 'Ρύζι', { a: 1, b: 1 })]);
  const lines = [{ id: 'milk', qty: 3 }, RICE];
  const baskets = chainBaskets(basketChains(lines, shelf, null).ranked, lines, shelf.rows);
  const points = baskets.flatMap(({ retailer, parts }) =>
    parts.map(({ id, price }) => ({ id, retailer, observed: '2025-01-01', price })),
  );
  // A litre from the bottle is 1.10 / 1.3 = 0.846, counted as 0.85, so b costs 3 × 0.85 + 2 =
  // 4.55. Unrounded packs would give 4.54, a change that never happened.
  expect(basketHistory(baskets, points).map(({ price }) => price)).toEqual([6.5, 4.55]);
  expect(baskets.map(({ total }) => total)).toEqual([6.5, 4.55]);
});

// The milk could be filled by big at b, but exact bars every substitute and refused bars that one.
test.each([{ exact: true as const }, { refused: ['big'] }])('a line with %o leaves a gap', (rule) => {
  const { ranked, answers } = basketChains([{ id: 'milk', qty: 1, ...rule }, RICE], SHELF, new Set(['b', 'c']));
  expect(ranked.map(({ gaps }) => gaps)).toEqual([['milk'], ['milk']]);
  expect(answers).toEqual({ same: null, similar: null, twoShops: null });
});

test('a saving counts from its threshold exactly, whatever the floating point says', () => {
  // 5.1 - 4.9 comes out just below 0.2 and must still count. 0.7 is 2% of 35, but 0.3 is only 1.5%
  // of 20.
  expect([worthIt(0.19, 5), worthIt(5.1 - 4.9, 5.1), worthIt(0.3, 20), worthIt(0.7, 35)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
  expect([worthTheTrip(0.99, 10), worthTheTrip(1, 60), worthTheTrip(1.2, 60)]).toEqual([false, false, true]);
});

const WANTED = product('wanted', 'Γάλα φρέσκο 3,5%', { a: 2 });

// Sharing two of three words at equal size gives (1.33 + 1) / 3 = 0.78. A size ratio of 1.5 lowers
// that to 0.52, and the clash of light with 3,5% caps it at 0.49. A ratio of 2 or another unit
// rules the product out.
test.each<[string, Partial<ShelfRow>, string | null]>([
  ['Γάλα κατσικίσιο 3,5%', { u: 'L' }, 'veryClose'],
  ['Γάλα φρέσκο πλήρες', { q: 1.5 }, 'close'],
  ['Γάλα φρέσκο light', {}, 'loose'],
  ['Γάλα φρέσκο 3,5%', { q: 2 }, null],
  ['Γάλα φρέσκο 3,5%', { u: 'kg' }, null],
])('%s with %o stands in as %s', (name, more, band) => {
  const similar = similarAt(WANTED, 'b', [WANTED, product('other', name, { b: 1 }, more)]);
  expect(similar && closenessBand(similar.closeness)).toBe(band);
});

test('the same fat level wins over a closer name, and of equals the cheaper', () => {
  // The fat clash costs lean 3 points of rank, more than its extra shared word earns. The other
  // two tie, and dear comes first so that order alone can't pick the right one.
  const aisle = [
    product('lean', 'Γάλα φρέσκο 1,5%', { b: 1 }),
    product('dear', 'Γάλα εβαπορέ πλήρες', { b: 3 }),
    product('cheap', 'Γάλα εβαπορέ πλήρες', { b: 2 }),
  ];
  expect(similarAt(WANTED, 'b', aisle)?.row.id).toBe('cheap');
});

const CHAINS = ['a', 'b', 'c', 'd'];

/** The least cents over every way to give each line to a chain, with no more than `shops` chains in all. */
function bruteForce(lines: BasketLine[], rows: ShelfRow[], chosen: ChainSet, shops: number): number {
  let ways: ShelfOffer[][] = [[]];
  for (const { p } of rows) {
    ways = ways.flatMap((way) => p.filter(([chain]) => chosen?.has(chain) ?? true).map((offer) => [...way, offer]));
  }
  const cost = (way: ShelfOffer[]) =>
    sumBy(way.entries(), ([at, offer]) => Math.round(offer[1] * 100) * (lines[at]?.qty ?? 0));
  // Without any way left, Math.min gets no arguments and returns Infinity, which stands for a
  // basket that can't be bought.
  return Math.min(...ways.filter((way) => new Set(way.map(([chain]) => chain)).size <= shops).map(cost));
}

test('the one-shop and two-shop answers equal a brute-force search', () => {
  let seed = 1;
  function below(limit: number): number {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % limit;
  }

  const outcomes = new Set<string>();
  for (let round = 0; round < 400; round++) {
    const rows = Array.from({ length: 1 + below(5) }, (_, at) => {
      // The first condition gives every product at least one seller.
      const sellers = CHAINS.filter((_chain, index) => index === at % CHAINS.length || below(2) === 0);
      return product(
        `p${at}`,
        `Είδος${at}`,
        Object.fromEntries(sellers.map((chain) => [chain, (30 + below(300)) / 100])),
      );
    });
    const lines = rows.map(({ id }) => ({ id, qty: 1 + below(3) }));
    const chosen = below(3) === 0 ? new Set(CHAINS.slice(1)) : null;
    const { same, twoShops } = basketChains(lines, aShelf(rows), chosen).answers;

    const one = bruteForce(lines, rows, chosen, 1);
    const two = bruteForce(lines, rows, chosen, 2);
    expect(same?.total ?? Infinity).toBe(one / 100);
    // When only two shops can fill the basket, one is Infinity and the test still holds, as
    // Infinity >= Infinity. When neither search succeeds, the difference is NaN and no answer is
    // expected.
    expect(twoShops?.total).toBe(one - two >= Math.max(100, one / 50) ? two / 100 : undefined);
    outcomes.add(`${!same} ${!twoShops}`);
  }
  expect(outcomes.size).toBe(4);
});
