/*
 * Keeps the filters of the people list, and the search text as typed beside them, so the field
 * follows each key while the filters wait for a pause.
 */
import { useEffect, useRef, useState } from 'react';
import type { PeopleFilters } from '@/lib/admin/people/wire';

const TYPING_PAUSE_MS = 250;
const FIRST_FILTERS: PeopleFilters = { q: '', status: 'all', sort: 'lastSeen', dir: 'desc', page: 1 };

export function usePeopleFilters() {
  const [typed, setTyped] = useState('');
  const [filters, setFilters] = useState(FIRST_FILTERS);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  /** Any change but that of the page leads back to the first page. */
  function change(changes: Partial<PeopleFilters>): void {
    // The order of the spreads matters: a page in the changes overrides the 1.
    setFilters((current) => ({ ...current, page: 1, ...changes }));
  }

  function search(text: string): void {
    setTyped(text);
    clearTimeout(pause.current);
    // Typing "an" and then "anna" within the pause cancels the first timer, so just "anna" is
    // applied.
    pause.current = setTimeout(() => change({ q: text.trim() }), TYPING_PAUSE_MS);
  }

  return { typed, filters, search, change };
}
