/*
 * Checks the chain picker's toggle, with each letter standing for one chain id and an empty result
 * for no choice.
 */
import { expect, test } from 'vitest';
import { toggleChain } from './chains';

test.each([
  ['', 'b', 'abc', 'b'],
  ['', 'a', 'a', ''],
  ['c', 'a', 'abc', 'ca'],
  ['ca', 'c', 'abc', 'a'],
  ['a', 'a', 'abc', ''],
  ['ca', 'b', 'abc', ''],
])('with "%s" chosen, a tap on %s of "%s" leaves "%s"', (chosen, tapped, all, next) => {
  expect(toggleChain([...chosen], tapped, [...all])).toEqual([...next]);
});
