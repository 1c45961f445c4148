/*
 * Reads the list of people, one person's report and that person's photos through React Query. Each
 * hook puts all that its request depends on into the query key, so a changed filter, period or
 * page has its own cache entry. The fetchers pass on what `adminRead` gives, which may be an
 * "unavailable" reply instead of data.
 */
import { keepPreviousData, type QueryClient, useQuery } from '@tanstack/react-query';
import type { PeriodRange } from '../periods';
import { adminRead } from '../request';
import { available } from '../unavailable';
import type { PeopleFilters, PeoplePage, PersonPhotosPage, PersonReport } from './wire';

function fetchPeople(filters: PeriodRange & PeopleFilters) {
  return adminRead<PeoplePage>('/api/admin/people', filters);
}

function fetchPerson(id: string, { from, to }: PeriodRange) {
  return adminRead<PersonReport>('/api/admin/person', { id, from, to });
}

function fetchPersonPhotos(id: string, page: number) {
  return adminRead<PersonPhotosPage>('/api/admin/person-photos', { id, page });
}

export function usePeople({ from, to }: PeriodRange, { q, status, sort, dir, page }: PeopleFilters) {
  return useQuery({
    queryKey: ['admin', 'people', from, to, q, status, sort, dir, page],
    // A filter added to the request must join the key as well, or two different lists would share
    // one cache entry.
    queryFn: () => fetchPeople({ from, to, q, status, sort, dir, page }),
    placeholderData: keepPreviousData,
  });
}

export function usePerson(id: string, period: PeriodRange) {
  return useQuery({
    queryKey: ['admin', 'person', id, period.from, period.to],
    queryFn: () => fetchPerson(id, period),
    // Another period of the same person may stand in while this one loads. Another person may not.
    placeholderData: (previous) => (available(previous)?.person.id === id ? previous : undefined),
  });
}

export function usePersonPhotos(id: string, page: number) {
  return useQuery({
    queryKey: ['admin', 'person-photos', id, page],
    queryFn: () => fetchPersonPhotos(id, page),
    placeholderData: keepPreviousData,
  });
}

/** For somebody who is deleted, so that they are not asked for again. */
export function forgetPerson(queryClient: QueryClient, id: string): void {
  // Keys match by their leading parts, so this removes the person's reports for every period and
  // their photos on every page. `person` does not cover `person-photos`, because parts are
  // compared whole.
  for (const name of ['person', 'person-photos']) queryClient.removeQueries({ queryKey: ['admin', name, id] });
}
