/*
 * Runs whole searches over a small shelf and checks the order, the counts and the split between
 * chosen chains and others. The shelf is built once and shared, and its products are chosen so
 * that price, unit, aisle and chains pull in different directions.
 */
import { expect, test } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { aShelf, idsOf, soldAt } from '../testing/shelves';
import { type ShelfSearchOptions, searchShelf } from './searchShelf';

/**
 * The chains are single letters, so a string stands for a set of them. The salt matches no query
 * here, which leaves chain "e" without any match.
 */
const shelf = aShelf([
  aShelfRow({ id: 'chocolate', n: 'Σοκολάτα με γάλα', c: 'Σοκολάτες', u: 'kg', p: soldAt('abc', 0.5) }),
  aShelfRow({ id: 'pie', n: 'Γαλακτομπούρεκο', c: 'Γλυκά', u: 'l', p: soldAt('d', 0.7) }),
  aShelfRow({ id: 'tin', n: 'Γάλα εβαπορέ', c: 'Γάλα', u: 'kg', p: soldAt('a', 1) }),
  aShelfRow({ id: 'whole', n: 'Γάλα πλήρες', c: 'Γάλα', u: 'l', p: soldAt('abc', 3) }),
  aShelfRow({ id: 'light', n: 'Γάλα ελαφρύ', c: 'Γάλα', u: 'l', p: soldAt('ab', 2) }),
  aShelfRow({ id: 'salt', n: 'Αλάτι', p: soldAt('e') }),
]);

function search(query: string, options?: ShelfSearchOptions) {
  const result = searchShelf(shelf, query, options);
  return { ...result, rows: idsOf(result.rows), elsewhere: idsOf(result.elsewhere) };
}

test('the aisle that the query names comes before products that only mention it', () => {
  const rows = ['whole', 'light', 'tin', 'chocolate', 'pie'];
  expect(search('γάλα')).toEqual({ rows, total: 5, first: 5, hidden: 0, elsewhere: [], near: false });
  expect(search('γάλα', { limit: 2 })).toMatchObject({ rows: ['whole', 'light'], total: 5 });
  expect(search('  ')).toMatchObject({ rows: [], total: 0 });
});

test('a search keeps to the given foods and to the filter', () => {
  // The first three foods are the chocolate, the pie and the tin, so the milks sold by the litre
  // are out of reach.
  const options = { foods: shelf.foods.slice(0, 3), filter: ({ id }: { id: string }) => id !== 'pie' };
  expect(search('γάλα', options).rows).toEqual(['tin', 'chocolate']);
  expect(search('σοκολάτα', options).rows).toEqual(['chocolate']);
});

test('by price, the named aisle leads, in its most common unit', () => {
  // Two of the three in the aisle are sold by the litre, so the tin comes after them though its
  // unit price is lower. The pie and the chocolate are cheaper still but don't lead.
  expect(search('γάλα', { order: 'price' })).toMatchObject({
    rows: ['light', 'whole', 'tin', 'pie', 'chocolate'],
    first: 3,
  });
  expect(search('γάλα', { order: 'price', chains: new Set('c') })).toMatchObject({ total: 2, first: 1 });
});

test('by price, nothing leads when the query is mistyped', () => {
  // A mistyped word gives no exact match, and no product is called by it, so the leading set is
  // empty.
  expect(search('γάλυα', { order: 'price' })).toMatchObject({ total: 4, first: 0 });
});

// A limit of 0 empties the lists but not the counts. Chain "e" has no match at all, which isn't
// the same as near misses, so only chain "d" with its pie is marked as near.
test.each([
  ['c', 40, { rows: ['whole', 'chocolate'], total: 2, hidden: 3, near: false }],
  ['c', 0, { rows: [], total: 2, hidden: 3, elsewhere: [] }],
  ['e', 1, { rows: [], total: 0, hidden: 5, elsewhere: [expect.any(String)], near: false }],
  ['d', 40, { rows: ['pie'], hidden: 4, near: true }],
])('at chain %s with a limit of %i, the matches split into %j', (chain, limit, result) => {
  expect(search('γάλα', { chains: new Set(chain), limit })).toMatchObject(result);
});

test('beside near misses, only what the query names well is shown from elsewhere', () => {
  // Each product is sold at a chain of its own name, so choosing one chain hides the other two.
  // Both count as hidden, but only the exact name is shown.
  const misses = ['Γαλακτομπούρεκο', 'Γαλατόπιτα', 'Γάλα'].map((n) => aShelfRow({ id: n, n, p: soldAt([n]) }));
  const { elsewhere, hidden } = searchShelf(aShelf(misses), 'γάλα', { chains: new Set(['Γαλατόπιτα']) });
  expect([idsOf(elsewhere), hidden]).toEqual([['Γάλα'], 2]);
});
