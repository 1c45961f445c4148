/*
 * Checks which foods hold every word, when the remote look-up is due and how its foods are merged
 * with local ones. All three rest on exact hits, so a typo match never counts as full.
 */
import { expect, test } from 'vitest';
import { aFood } from '../testing/foods';
import { shouldLookupOff, withEveryWord, withOffHits } from './offHits';

const potatoes = aFood({ externalId: 'potatoes', nameEn: 'Lemon potatoes', nameEl: 'Πατάτες λεμονάτες' });
const lemonade = aFood({ externalId: 'lemonade', nameEn: 'Lemonade' });

test.each([
  ['λεμον πατάτα', true],
  ['lemonpotatoes', true],
  ['potatoes with lemon', true],
  ['lemon chicken', false],
  ['?', false],
])('whether lemon potatoes hold every word of "%s": %s', (query, holds) => {
  expect(withEveryWord([potatoes], query).has(potatoes)).toBe(holds);
});

// Spaces don't count: `a b` leaves two letters, below the minimum of three. `potatos` matches no
// word exactly, so it asks.
test.each([
  ['a b', false],
  ['potatoes lemon', false],
  ['potatos', true],
  ['lemon pie', true],
])('whether the open food database is asked for "%s": %s', (query, asked) => {
  expect(shouldLookupOff(query, [lemonade, potatoes])).toBe(asked);
});

test('remote foods stand between the full and the loose local hits, and none shows twice', () => {
  const remote = aFood({ externalId: 'off:1', nameEn: 'Lemon potato wedges' });
  // The second remote food carries the id of `potatoes`, so it is dropped.
  const merged = withOffHits([lemonade, potatoes], [remote, { ...potatoes, source: 'off' }], 'lemon potatoes');
  expect(merged).toEqual([potatoes, remote, lemonade]);
});

test('a made-up product neither spares the look-up nor stands before what it finds', () => {
  // Samples are left out before the word check, so even a full match doesn't count.
  const sample = { ...potatoes, sample: true };
  expect(shouldLookupOff('lemon potatoes', [sample])).toBe(true);
  expect(withOffHits([sample], [lemonade], 'lemon potatoes')).toEqual([lemonade, sample]);
});
