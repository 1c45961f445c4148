/*
 * Loads the activity report of a period, cached by both of its ends; the last report stays up
 * while that of another period loads.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { PeriodRange } from '../periods';
import { adminRead } from '../request';
import type { ActivityReport } from './wire';

function fetchActivity(period: PeriodRange) {
  return adminRead<ActivityReport>('/api/admin/activity', period);
}

export function useActivity(period: PeriodRange) {
  return useQuery({
    queryKey: ['admin', 'activity', period.from, period.to],
    queryFn: () => fetchActivity(period),
    placeholderData: keepPreviousData,
  });
}
