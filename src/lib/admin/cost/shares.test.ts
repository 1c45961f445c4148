/*
 * Checks that cost decides whenever there is any: 2 and 0.5 give 1 and 0.25, although the second
 * entry has more calls.
 */
import { expect, test } from 'vitest';
import { spendingShare } from './shares';

test.each([
  ['the cost', { calls: 1, cost: 2 }, { calls: 4, cost: 0.5 }, [1, 0.25]],
  ['the calls when nothing has a cost', { calls: 1, cost: 0 }, { calls: 4, cost: 0 }, [0.25, 1]],
  ['nothing when there is neither', { calls: 0, cost: 0 }, { calls: 0, cost: 0 }, [0, 0]],
])('the bars follow %s', (_, first, second, shares) => {
  expect([first, second].map((entry, _index, all) => spendingShare(entry, all))).toEqual(shares);
});
