/*
 * Checks that useResults, with an aisle open, doesn't pair the rows of one filter with the request
 * of another. Each render that has rows is noted as the filter of its returned request plus its
 * row ids, so a mixed render would add a third entry.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { type Filters, filtersNamed, NO_FILTERS } from '@/lib/prices/browse/filters';
import { selectionOf } from '@/lib/prices/browse/selection';
import { aShelf } from '@/lib/prices/testing/shelves';
import { useResults } from './useResults';
import type { ShopSelection } from './useSelection';

jest.mock('@/lib/prices/basket/useChosenChains', () => ({ useChosenChains: () => null }));

const shelf = aShelf([
  aShelfRow({ id: 'milk', n: 'Φρέσκο γάλα', e: 'Fresh milk', k: 'milk' }),
  aShelfRow({ id: 'organic', n: 'Βιολογικό γάλα', e: 'Organic milk', k: 'milk' }),
]);

test('an aisle keeps its products until those of another filter are known', async () => {
  const aisle = { ...selectionOf({ c: 'dairy' }), aisleSort: 'name', searchSort: 'relevance' } as ShopSelection;
  // A set, because repeated renders of the same state must count once.
  const seen = new Set<string>();
  const see = (filters: Filters) => {
    const { request, results } = useResults(shelf, { ...aisle, filters });
    const filter = request.filters.organic ? 'organic' : 'all';
    if (results.rows.length > 0) seen.add(`${filter}: ${results.rows.map(({ id }) => id)}`);
  };

  const { rerender } = renderHook(see, { initialProps: filtersNamed(['organic']) });
  await waitFor(() => expect(seen.size).toBe(1));
  rerender(NO_FILTERS);
  await waitFor(() => expect(seen.size).toBe(2));
  // The set keeps the order of arrival. Sorted by Greek name, Βιολογικό comes before Φρέσκο, hence
  // organic before milk. A stray 'all: organic' in between would fail here.
  expect([...seen]).toEqual(['organic: organic', 'all: organic,milk']);
});
