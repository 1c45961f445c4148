/*
 * Reads the cost overview and caches it by the two ends of its period, showing the previous
 * figures while those of a new period load.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { PeriodRange } from '../periods';
import { adminRead } from '../request';
import type { CostOverview } from './wire';

function fetchOverview(period: PeriodRange) {
  return adminRead<CostOverview>('/api/admin/overview', period);
}

export function useCostOverview(period: PeriodRange) {
  return useQuery({
    queryKey: ['admin', 'overview', period.from, period.to],
    queryFn: () => fetchOverview(period),
    placeholderData: keepPreviousData,
  });
}
