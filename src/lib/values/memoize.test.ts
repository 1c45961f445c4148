/*
 * Checks a memo of capacity 2 by its answers and by the calls that get through to the computing
 * function.
 */
import { expect, test, vi } from 'vitest';
import { memoize } from './memoize';

test('a result is computed once, even an empty one, until the full memo starts afresh', () => {
  const trim = vi.fn((text: string) => text.trim());
  const trimmed = memoize(trim, 2);

  expect([' ', 'a ', ' ', 'a ', 'b ', 'a '].map(trimmed)).toEqual(['', 'a', '', 'a', 'b', 'a']);
  // The second " " is answered from the memo although its result is empty. "b " finds two results
  // stored and clears them, so the last "a " is computed again.
  expect(trim.mock.calls.flat()).toEqual([' ', 'a ', 'b ', 'a ']);
});
