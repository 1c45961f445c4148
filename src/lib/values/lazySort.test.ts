/*
 * Checks that `lazySort` keeps items of equal rank in their order and does little work for a first
 * item.
 */
import { expect, test, vi } from 'vitest';
import { lazySort } from './lazySort';

const itemsOf = (length: number) => Array.from({ length }, (_, index) => ({ index, rank: (index * 37) % 11 }));
const byRank = (a: { rank: number }, b: { rank: number }) => a.rank - b.rank;

test.each([0, 1, 2, 3, 100])('%i items come out as a stable sort has them', (length) => {
  expect([...lazySort(itemsOf(length), byRank)]).toEqual(itemsOf(length).sort(byRank));
});

test('reading only the first item does not sort the rest', () => {
  const compare = vi.fn(byRank);
  lazySort(itemsOf(1000), compare).next();
  // The first item needs only the heap to be built, at under two comparisons an item.
  expect(compare.mock.calls.length).toBeLessThan(2000);
});
