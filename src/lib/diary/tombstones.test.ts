/*
 * Pins the edge of the grace period: 31 + 28 + 31 = 90 days before 1 April is 1 January, not yet
 * expired.
 */
import { expect, test } from 'vitest';
import { isExpiredTombstone } from './tombstones';

test.each([
  ['2025-01-01T00:00:00.000Z', false],
  ['2024-12-31T23:59:59.999Z', true],
  ['once', false],
  [null, false],
])('on 1 April, a deletion at %s has expired: %s', (deletedAt, expired) => {
  expect(isExpiredTombstone({ deletedAt }, Date.parse('2025-04-01T00:00:00.000Z'))).toBe(expired);
});
