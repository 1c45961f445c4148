/*
 * Runs requests through the same steps that a listing needs: a shelf, an aisle index for its
 * chains and filters, the aisle's foods, then the products. Most cases compare only ids, in order,
 * because the order is what the lists promise. The last two tests look at a search that finds
 * little: where the matches of other chains go, and what a wider search would count.
 */
import { expect, test } from 'vitest';
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { aShelf, idsOf, soldAt } from '../testing/shelves';
import { buildAisleIndex } from './aisleIndex';
import { filtersNamed, NO_FILTERS } from './filters';
import { aisleFoodsOf, findProducts, rowsInOrder, type ShopRequest, widerSearches } from './results';

const HOME: ShopRequest = {
  aisle: null,
  shelves: [],
  query: '',
  chains: null,
  filters: NO_FILTERS,
  aisleSort: 'score',
  searchSort: 'relevance',
};

/**
 * Only the difference matters: the tests expect LIGHT to score above RICH.
 */
const LIGHT = [40, 4, 5, 0.2, 0, 4, 0.1, 40];
const RICH = [400, 2, 50, 25, 0, 48, 16, 600];

/**
 * `more` is spread last, so that it can replace any default, as feta does with its kind and unit.
 */
function row(id: string, n: string, p: ShelfOffer[], more: Partial<ShelfRow> = {}): ShelfRow {
  return aShelfRow({ id, n, e: undefined, b: id, k: 'milk', u: 'l', q: 1, t: LIGHT, p, ...more });
}

/**
 * The price is 1 throughout, so `usual` alone sets the saving: 2 saves half, 1.2 a sixth.
 */
function reduced(chain: string, usual: number): ShelfOffer {
  return [chain, 1, 1, 1, usual];
}

async function find(rows: ShelfRow[], asked: Partial<ShopRequest>) {
  const shelf = aShelf(rows);
  const request = { ...HOME, ...asked };
  const index = await buildAisleIndex(shelf, request.chains, request.filters);
  // Without an aisle this stays null, which makes `findProducts` search or filter the whole shelf.
  const foods = request.aisle && aisleFoodsOf(index, request.aisle, request.shelves, request.aisleSort);
  return findProducts(shelf, foods, request)(40);
}

const DAIRY = [
  row('rich', 'Γάλα ζαχαρούχο', soldAt('a', 1), { t: RICH }),
  row('light', 'Γάλα ελαφρύ', soldAt('b', 3)),
  row('feta', 'Φέτα', soldAt('a', 0.5), { k: 'feta', u: 'kg', t: RICH }),
];

// By price, feta comes last at 0.5 because two rows are in litres and one is in kilos. In the last
// case chain b has no feta, so that shelf counts as not chosen and the whole aisle is listed.
test.each<[string, Partial<ShopRequest>, string[]]>([
  ['a shelf, best first', { shelves: ['milk'] }, ['light', 'rich']],
  ['by unit price, the commonest unit first', { aisleSort: 'price' }, ['rich', 'light', 'feta']],
  ['at one chain', { chains: new Set('a'), aisleSort: 'name' }, ['rich', 'feta']],
  ['without a shelf that the chain has emptied', { chains: new Set('b'), shelves: ['feta'] }, ['light']],
])('an aisle is listed: %s', async (_, asked, ids) => {
  expect(idsOf((await find(DAIRY, { aisle: 'dairy', ...asked })).rows)).toEqual(ids);
});

test('the offers are those of a fifth or more at the chosen chains, the biggest saving first', async () => {
  // At chain a, "small" saves 0.3 of 1.3, about 23%, while "slight" saves about 17% and falls out.
  // The larger reductions at chain b must not count: they would let "other" in and put "small"
  // first.
  const rows = [
    row('small', 'Γάλα ένα', [reduced('a', 1.3), reduced('b', 9)]),
    row('big', 'Γάλα δύο', [reduced('a', 2)]),
    row('other', 'Γάλα τρία', [reduced('b', 3), ...soldAt('a')]),
    row('slight', 'Γάλα τέσσερα', [reduced('a', 1.2)]),
  ];
  const found = await find(rows, { filters: filtersNamed(['offers']), chains: new Set('a') });
  expect(idsOf(found.rows)).toEqual(['big', 'small']);
});

test('organic products go by how widely they are sold, then by score', async () => {
  // Seven sellers make the top tier, and three, four and six share the next. There "six" comes
  // last for its score although it sells the widest, and four sellers beat three at equal scores.
  // "plain" isn't organic.
  const rows = [
    row('six', 'Γάλα βιολογικό ζαχαρούχο', soldAt('abcdef'), { t: RICH }),
    row('three', 'Γάλα βιολογικό ελαφρύ', soldAt('abc')),
    row('four', 'Γάλα βιολογικό άπαχο', soldAt('abcd')),
    row('seven', 'Γάλα βιολογικό γλυκό', soldAt('abcdefg'), { t: RICH }),
    row('plain', 'Γάλα απλό', soldAt('abcdefg')),
  ];
  expect(idsOf((await find(rows, { filters: filtersNamed(['organic']) })).rows)).toEqual([
    'seven',
    'four',
    'three',
    'six',
  ]);
});

test('what only other chains sell leads when the chosen ones have nothing, and otherwise follows on request', async () => {
  const milk = await find(DAIRY, { query: 'γάλα', chains: new Set('b') });
  expect(idsOf(rowsInOrder(milk, false))).toEqual(['light']);
  expect(idsOf(rowsInOrder(milk, true))).toEqual(['light', 'rich']);
  // Chain b sells no feta, so the match from elsewhere shows even though nobody opened that part.
  expect(idsOf(rowsInOrder(await find(DAIRY, { query: 'φέτα', chains: new Set('b') }), false))).toEqual(['feta']);
});

test('a search without hits counts what leaving the aisle, or dropping the filters, would find', () => {
  const shelf = aShelf([...DAIRY, row('bar', 'Σοκολάτα με γάλα', [reduced('a', 2)], { k: 'chocolate' })]);
  const request: ShopRequest = { ...HOME, aisle: 'dairy', query: 'γάλα', filters: filtersNamed(['offers']) };
  // Outside the aisle the offers filter still holds, which leaves only "bar". Without the filter
  // the aisle still holds, which leaves the two milks.
  expect(widerSearches(shelf, request)).toEqual({ everywhere: 1, unfiltered: 2 });
});
