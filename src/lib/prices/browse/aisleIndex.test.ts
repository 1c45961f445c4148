import { expect, test, vi } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { renderHook } from '@/lib/diary/testing/renderHook';
import { keyValue } from '@/platform/storage/keyValue';
import { aShelf } from '../testing/shelves';
import { choiceKey, useAisleIndex } from './aisleIndex';
import { type Filters, filtersNamed, NO_FILTERS } from './filters';

test('the next visit starts with the aisles that were shown last, even when they were built before others', async () => {
  const shelf = aShelf([aShelfRow()]);
  const { rerender } = await renderHook((filters: Filters) => useAisleIndex(shelf, null, filters), NO_FILTERS);

  for (const filters of [filtersNamed(['offers']), NO_FILTERS]) {
    await rerender(filters);
    const choice = JSON.stringify(choiceKey(null, filters));
    await vi.waitFor(async () => expect(await keyValue.get('velmaris.shop.aisles')).toContain(choice));
  }
});
