/*
 * Checks how scale and cap combine into a text's size.
 */
import { expect, test } from 'vitest';
import { scaledSize } from './fontScale';

// A cap of 1.5 holds a scale of 2 to 16 × 1.5 = 24, while 0 and null leave it at 32.
test.each([
  { scale: 1.25, cap: 1.5, fontSize: 20, lineHeight: 30 },
  { scale: 2, cap: 1.5, fontSize: 24, lineHeight: 36 },
  { scale: 2, cap: 0, fontSize: 32, lineHeight: 48 },
  { scale: 2, cap: null, fontSize: 32, lineHeight: 48 },
])('a scale of $scale under a cap of $cap draws 16 points at $fontSize', ({ scale, cap, ...size }) => {
  expect(scaledSize({ fontSize: 16, lineHeight: 24 }, scale, cap)).toEqual(size);
});

test('sets only what the style sets, so that a nested text still inherits the rest', () => {
  // `toStrictEqual` also fails on a key that is present but undefined.
  expect(scaledSize({ fontSize: 16 }, 2, null)).toStrictEqual({ fontSize: 32 });
  expect(scaledSize({ lineHeight: 24 }, 2, null)).toStrictEqual({});
});
