/*
 * Asks the service whether the signed-in user may see the statistics, and keeps the answer for an
 * hour under that user's id.
 */
import { useQuery } from '@tanstack/react-query';
import { cloudFetch } from '@/lib/cloud/client';
import { HOUR_MS } from '@/lib/time/instant';
import { isRecord } from '@/lib/values/json';
import { useAccount } from '@/state/account';

/** Never fails: whoever can't be asked about is not offered the statistics. */
async function fetchStatsAccess(): Promise<boolean> {
  try {
    const reply = await cloudFetch('/api/stats/access');
    // A refused reply leaves `false` here, which is no record and so means no.
    const answer: unknown = reply.ok && (await reply.json());
    return isRecord(answer) && Boolean(answer.allowed);
  } catch {
    return false;
  }
}

export function useStatsAccess(): boolean {
  const userId = useAccount(({ user }) => user?.id);
  const { data } = useQuery({
    queryKey: ['stats-access', userId],
    queryFn: fetchStatsAccess,
    enabled: userId !== undefined,
    staleTime: HOUR_MS,
  });
  // Until an answer arrives `data` is undefined, which counts as no.
  return data === true;
}
