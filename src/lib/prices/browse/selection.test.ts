/*
 * Reads parameters and writes them back: unknown filters and empty shelves vanish, and filters get
 * a fixed order.
 */
import { expect, test } from 'vitest';
import { NO_FILTERS } from './filters';
import { paramsOf, selectionOf } from './selection';

test('an address is read without what makes no sense, and written back tidy', () => {
  const selection = selectionOf({ c: 'dairy', s: 'milk,,cheese', f: 'offers,cheap,organic', q: 'rice ' });
  expect(paramsOf(selection)).toEqual({ c: 'dairy', s: 'milk,cheese', f: 'organic,offers', q: 'rice' });
});

// Shelves count only within a known aisle, so both cases lose theirs.
test.each([{ s: 'milk' }, { c: 'cellar', s: 'milk' }])('%o opens the home', (params) => {
  expect(selectionOf(params)).toEqual({ aisle: null, shelves: [], typed: '', filters: NO_FILTERS });
});
