/*
 * Checks the rounding and the nulls: halves go up, so 37.5 gives 38 but -37.5 gives -37.
 */
import { expect, test } from 'vitest';
import { change } from './change';

test.each([
  [110, 100, 10],
  [0, 10, -100],
  [11, 8, 38],
  [5, 8, -37],
  [5, 0, null],
  [5, undefined, null],
])('%d after %s is a change of %s percent', (now, before, percent) => {
  expect(change(now, before)).toBe(percent);
});
