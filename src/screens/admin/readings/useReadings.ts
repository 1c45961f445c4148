/*
 * Holds the filters of the readings list and reads the page and the summary for the period. A
 * change is merged into the filters, which are the input of the page query, and the last reply
 * stays in place until another has data.
 */
import { useState } from 'react';
import type { PeriodRange } from '@/lib/admin/periods';
import { useReadingsPage, useReadingsSummary } from '@/lib/admin/readings/api';
import { ALL_KINDS, type ReadingFilters } from '@/lib/admin/readings/filters';
import type { ReadingOutcome } from '@/lib/admin/readings/wire';
import { available } from '@/lib/admin/unavailable';
import { useLastWhile } from '@/lib/values/useLastWhile';

export function useReadings(period: PeriodRange, startWith: ReadingOutcome) {
  const [filters, setFilters] = useState<ReadingFilters>({
    kind: ALL_KINDS,
    outcome: startWith,
    person: null,
    page: 1,
  });
  const { data, error } = useReadingsPage(period, filters);
  // A read that fails has no data, not even the previous page's.
  const reply = useLastWhile(data, data !== undefined);
  const summary = available(useReadingsSummary(period).data);

  function change(changed: Partial<ReadingFilters>) {
    setFilters((current) => ({ ...current, ...changed }));
  }

  return {
    filters,
    reply,
    error,
    summary,
    // The old page may lie beyond the end of the newly filtered list. `page` follows the spread,
    // so it wins over one in `chosen`.
    filterBy: (chosen: Partial<ReadingFilters>) => change({ ...chosen, page: 1 }),
    // Dropping the person can only widen the list, so the current page still exists.
    showEveryone: () => change({ person: null }),
    turnTo: (page: number) => change({ page }),
  };
}
