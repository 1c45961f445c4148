/*
 * Prices a family's needs against one small shelf, from the fit of a single row up to the ranking
 * and the breakdown of a chain. Most tests share `NEEDS` and `AISLES`: the family uses 6 l of milk
 * and 12 eggs, and the expected costs are unit prices times these amounts. No row offers honey, so
 * it stays unfilled, and b sells no eggs, so it is the chain with a gap.
 */
import { expect, test } from 'vitest';
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { FAMILY_OF_FOUR, type Household } from '@/state/stored/household';
import { breakdownOf, costSign } from './breakdown';
import { fitsNeed, needChoicesAt } from './candidates';
import { householdNeeds } from './needs';
import { type SimulatedChain, simulateBasket } from './simulateBasket';

function needOf(id: string, changes: Partial<Household> = {}) {
  const need = householdNeeds({ ...FAMILY_OF_FOUR, ...changes }).find((each) => each.id === id);
  if (!need) throw new Error(`No need ${id}`);
  return need;
}

/**
 * A usual price also sets the fourth slot to 1, so `at('a', 2.8, 3.2)` is an offer and `at('a',
 * 1.5)` is not.
 */
const at = (chain: string, price: number, usual?: number): ShelfOffer => [chain, price, 0, usual ? 1 : 0, usual];
const milk = (q: number, ...p: ShelfOffer[]): ShelfRow => ({ id: `milk-${q}`, n: 'Γάλα', t: [], u: 'l', q, p });
const estimates = (chains: SimulatedChain[]) => chains.map(({ retailer, estimated }) => [retailer, estimated]);

const NEEDS = [needOf('milk'), needOf('eggs'), needOf('honey')];
/**
 * The second key differs from the first by a trailing space, yet its 2 l pack must count as milk
 * too: chain a picks it.
 */
const AISLES = new Map([
  ['Φρέσκο Γάλα', [milk(1, at('a', 1.5), at('b', 1.6), at('c', 1.55))]],
  ['Φρέσκο Γάλα ', [milk(2, at('a', 2.8, 3.2), at('b', 3.1))]],
  ['Αυγά', [{ id: 'eggs', n: 'Αυγά', t: [], u: 'PCS', q: 6, p: [at('a', 2.4), at('c', 2.2)] }]],
]);

test('each chain takes its cheapest per unit, and a gap counts at the median of the others', () => {
  const { ranked, partial, unfilled } = simulateBasket(NEEDS, AISLES);
  // For a: 2.8 / 2 × 6 = 8.4 for milk, plus 2.4 / 6 × 12 = 4.8 for eggs.
  expect(estimates(ranked)).toEqual([
    ['a', 13.2],
    ['c', 13.7],
  ]);
  expect(ranked[0]?.picks[0]).toMatchObject({ row: { q: 2 }, perUnit: 1.4, cost: 8.4, offer: true });
  // The missing eggs count at the median of 0.4 and 0.3667, times 12, which is 4.6. Coverage is 1
  // of 2, because a need that no chain carries is not counted.
  expect(partial).toMatchObject([{ retailer: 'b', missing: ['eggs'], total: 9.3, estimated: 13.9, coverage: 0.5 }]);
  expect(unfilled).toEqual(['honey']);
});

test('a cost stands as the product of amount and unit price only where the figures on screen make it', () => {
  const atC = simulateBasket(NEEDS, AISLES).ranked.find(({ retailer }) => retailer === 'c');
  const sums = atC?.picks.map((pick) => [pick.perUnit, costSign(needOf(pick.needId), pick), pick.cost]);
  // 1.55 × 6 is exactly 9.3, but 0.37 × 12 is 4.44: the cost comes from the unrounded 2.2 / 6.
  expect(sums).toEqual([
    [1.55, '=', 9.3],
    [0.37, '≈', 4.4],
  ]);
});

test('usual prices leave the offers out, and only the chosen chains take part', () => {
  const { ranked, partial } = simulateBasket(NEEDS, AISLES, { prices: 'usual', only: new Set(['a', 'c']) });
  // At its usual 3.2 the 2 l pack costs 1.6 per litre, so a takes the 1 l pack at 1.5 and falls
  // behind c.
  expect(estimates(ranked)).toEqual([
    ['c', 13.7],
    ['a', 13.8],
  ]);
  expect(partial).toEqual([]);
});

test('of two packs at one unit price the cheaper is taken, and equal chains rank by id', () => {
  // Every offer comes to 1.5 per litre and both chains to 9 euros, so only the tie rules decide.
  const aisles = new Map([['Φρέσκο Γάλα', [milk(2, at('b', 3), at('a', 3)), milk(1, at('a', 1.5))]]]);
  expect(simulateBasket(NEEDS, aisles).ranked.map(({ retailer, picks }) => [retailer, picks[0]?.price])).toEqual([
    ['a', 1.5],
    ['b', 3],
  ]);
});

test.each([
  [at('c', 0.5), 0],
  [at('c', 0.9), 1],
  [at('c', 0.5, 2), 1],
])('a price far below the others counts only as an offer: %j', (offer, choices) => {
  const aisles = new Map([['Φρέσκο Γάλα', [milk(1, at('a', 2), at('b', 2.1), offer)]]]);
  expect(needChoicesAt(needOf('milk'), aisles, 'c', { only: new Set(['c']) })).toHaveLength(choices);
});

// Each case alters a plain 1 l milk or the family. "Symbio" must fit although it contains "bio",
// and the lactose-free choice excludes in both directions.
test.each<[Partial<ShelfRow>, Partial<Household>, boolean]>([
  [{ q: 2 }, {}, true],
  [{ q: 2.05 }, {}, false],
  [{ u: 'kg' }, {}, false],
  [{ n: 'Γάλα Κακάο' }, {}, false],
  [{ n: 'Γάλα Symbio' }, {}, true],
  [{ n: 'Γάλα Χωρίς Λακτόζη' }, {}, false],
  [{ n: 'Γάλα Χωρίς Λακτόζη' }, { lactoseFree: true }, true],
  [{}, { lactoseFree: true }, false],
  [{ pl: 1 }, { brands: true }, false],
])('whether milk with %o fits a family with %o: %s', (row, changes, fits) => {
  expect(fitsNeed(needOf('milk', changes), { ...milk(1), ...row })).toBe(fits);
});

// With a coverage of 0.5, b is ranked at the first limit and partial at the second, where its eggs
// have no cost.
test.each([
  [0.5, [9.3, 4.6], 13.9],
  [0.7, [9.3, null], 9.3],
])("a chain's breakdown counts its gaps only while it is ranked: at a limit of %d", (minCoverage, costs, subtotal) => {
  const sim = simulateBasket(NEEDS, AISLES, { minCoverage });
  const withGap = [...sim.ranked, ...sim.partial].filter(({ retailer }) => retailer === 'b');
  expect(withGap.flatMap((chain) => breakdownOf(chain, NEEDS, sim))).toMatchObject([
    { section: 'dairy', lines: costs.map((cost) => ({ cost })), subtotal },
  ]);
});
