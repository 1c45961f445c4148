/*
 * Pins known slugs, one of them Greek, to fixed ids, so that a change to the hash fails here.
 */
import { expect, test } from 'vitest';
import { idFromSlug } from './idFromSlug';

test.each([
  ['feta', '5df50000567f'],
  ['ciqual-tomato-raw', '28cc00001781'],
  ['φέτα', '63f9000044a4'],
  ['', '811c0000811c'],
])('the id of "%s" is the one that stored diaries hold', (slug, ending) => {
  expect(idFromSlug(slug)).toBe(`a0000000-0000-4000-8000-${ending}`);
});
