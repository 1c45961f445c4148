/*
 * Explains an empty result and offers ways out of it. It counts what the same request would find
 * more widely, then builds the reason and the buttons for NoHits from those two counts and the
 * request.
 */
import { useMemo } from 'react';
import { useT } from '@/i18n/useT';
import { aisleIcon } from '@/lib/prices/aisles/aisleIcon';
import { anyFilter, NO_FILTERS } from '@/lib/prices/browse/filters';
import { widerSearches } from '@/lib/prices/browse/results';
import { Button } from '@/ui/controls/Button';
import type { ShopSelection } from '../state/useSelection';
import { NoHits } from './NoHits';
import type { ProductList } from './ProductGrid';

interface NothingFoundProps {
  selection: ShopSelection;
  list: ProductList;
}

export function NothingFound({ selection, list: { shelf, found } }: NothingFoundProps) {
  const t = useT();
  const { request, results } = found;
  const { aisle, filters } = request;
  const query = request.query.trim();
  // Memoised on the identity of shelf and request, so typing that hasn't yet led to a new request
  // doesn't repeat the count.
  const { everywhere, unfiltered } = useMemo(() => widerSearches(shelf, request), [shelf, request]);

  // What other chains sell is answer enough.
  if (results.hidden > 0 && everywhere + unfiltered === 0) return null;

  // The first fitting reason wins. With an aisle, active filters and 12 hits elsewhere, the text
  // speaks of the 12 and not of the filters.
  function reason(): string | undefined {
    if (aisle && everywhere > 0) return t.shopNoHitsElsewhere(t.sectionLabel[aisle], everywhere);
    if (anyFilter(filters)) return t.shopNoHitsFiltered;
    return query ? t.shopNoHits : undefined;
  }

  // When both buttons show, searching everywhere is the primary one and dropping the filters steps
  // back to secondary.
  return (
    <NoHits icon={aisleIcon(aisle)} title={query ? t.shopNoHitsFor(query) : t.shopNoHitsHere} body={reason()}>
      {everywhere > 0 ? <Button label={t.shopSearchEverywhere} icon="search" onPress={selection.closeAisle} /> : null}
      {unfiltered > 0 ? (
        <Button
          label={t.shopWithoutFilters(unfiltered)}
          icon="options-outline"
          variant={everywhere > 0 ? 'secondary' : 'primary'}
          onPress={() => selection.setFilters(NO_FILTERS)}
        />
      ) : null}
    </NoHits>
  );
}
