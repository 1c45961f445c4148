/*
 * Reads the AI readings of a period, page by page, and their summary, through React Query hooks
 * that keep the previous reply on display while the next one loads. The filters narrow only the
 * page: the summary depends on the period alone.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { PeriodRange } from '../periods';
import { adminMediaUrl, adminRead } from '../request';
import type { ReadingFilters } from './filters';
import type { ReadingsPage, ReadingsSummary } from './wire';

function fetchAnalyses(period: PeriodRange, { kind, outcome, person, page }: ReadingFilters) {
  // Without a person, `user` is undefined, and `adminRead` leaves it out of the address.
  return adminRead<ReadingsPage>('/api/admin/analyses', { ...period, kind, outcome, user: person?.id, page });
}

export function useReadingsPage(period: PeriodRange, filters: ReadingFilters) {
  // Only the person's id goes into the key and the request; the name does not affect the reply.
  const { kind, outcome, person, page } = filters;
  return useQuery({
    queryKey: ['admin', 'analyses', period.from, period.to, kind, outcome, person?.id, page],
    queryFn: () => fetchAnalyses(period, filters),
    placeholderData: keepPreviousData,
  });
}

function fetchAnalysisSummary(period: PeriodRange) {
  return adminRead<ReadingsSummary>('/api/admin/analysis-summary', period);
}

export function useReadingsSummary(period: PeriodRange) {
  return useQuery({
    queryKey: ['admin', 'analysis-summary', period.from, period.to],
    queryFn: () => fetchAnalysisSummary(period),
    placeholderData: keepPreviousData,
  });
}

export function analysisMediaUrl(id: string): string {
  return adminMediaUrl('/api/admin/analysis-media', { id });
}
