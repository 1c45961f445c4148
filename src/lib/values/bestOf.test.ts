/*
 * Compares `bestOf` with a full stable sort, on ranks that repeat and for counts from none to more
 * than all 15.
 */
import { expect, test } from 'vitest';
import { bestOf } from './bestOf';

test.each([0, 1, 3, 7, 20])('the best %i are the first of a stable sort', (count) => {
  const items = Array.from({ length: 15 }, (_, index) => ({ index, rank: (index * 7) % 4 }));
  const byRank = (a: { rank: number }, b: { rank: number }) => a.rank - b.rank;
  expect(bestOf(items, count, byRank)).toEqual([...items].sort(byRank).slice(0, count));
});
