import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { cloudFetch } from '@/lib/cloud/client';
import { useAccount } from '@/state/account';
import type { PeriodRange } from '../periods';
import { adminRead, readReport } from '../request';
import type { ServiceSummary } from './wire';

function fetchHome(period: PeriodRange) {
  return adminRead<ServiceSummary>('/api/admin/home', period);
}

/** The same summary, asked for with the user's own session. */
async function fetchStats({ from, to }: PeriodRange) {
  return readReport<ServiceSummary>(await cloudFetch(`/api/stats?${new URLSearchParams({ from, to })}`));
}

export function useHome(period: PeriodRange) {
  return useQuery({
    queryKey: ['admin', 'home', period.from, period.to],
    queryFn: () => fetchHome(period),
    placeholderData: keepPreviousData,
  });
}

/** The key names the user, so that whoever signs in next on this device finds nothing in the cache. */
export function useStats(period: PeriodRange) {
  const userId = useAccount(({ user }) => user?.id);
  return useQuery({
    queryKey: ['stats', userId, period.from, period.to],
    queryFn: () => fetchStats(period),
    placeholderData: (previous, previousQuery) => (previousQuery?.queryKey[1] === userId ? previous : undefined),
  });
}
