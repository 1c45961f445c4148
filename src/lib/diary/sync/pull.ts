import type { QueryClient } from '@tanstack/react-query';
import type { MealFields } from '@/lib/meal/records';
import { chunk } from '@/lib/values/lists';
import { useAccount } from '@/state/account';
import type { MonthKey } from '../monthKeys';
import { invalidateSynced } from '../queries/cache';
import { staleMonths } from './dirty';
import { hydratePhotos } from './downloadPhotos';
import { type Generation, runSync } from './generation';
import { mergeMonthLocally } from './months/mergeMonth';
import { fetchMonths, fetchSyncIndex } from './requests';
import { mergeCloudSettings } from './settings';
import { settleMoves } from './settleMoves';
import { MONTHS_PER_GET } from './wire';

/**
 * Pulls may overlap each other and a push: an older copy that is merged late costs a resend at most.
 * What arrives shows at once in the cache that is given.
 */
export function pullAndMergeCloud(queryClient?: QueryClient): Promise<void> {
  return runSync((generation) => pullChanges(generation, queryClient));
}

async function pullChanges(generation: Generation, queryClient?: QueryClient): Promise<void> {
  const index = await fetchSyncIndex();
  generation.throwIfEnded();
  mergeCloudSettings(index);

  const months = staleMonths(index.months, useAccount.getState().monthVersions);
  const merged: MealFields[] = [];
  // The newest month comes by itself: it is the one that people wait for, and a first pull may bring years.
  for (const some of [months.slice(0, 1), months.slice(1)]) {
    if (some.length === 0) continue;
    merged.push(...(await pullMonths(some, generation)));
    // Waited for, since the next months would hold up the reads.
    if (queryClient) await invalidateSynced(queryClient);
  }
  generation.throwIfEnded();
  useAccount.getState().setAccount({ firstPull: 'done' });
  hydratePhotos(merged, generation).catch((failure) => console.warn('photo prefetch stopped', failure));
}

/** A month that the cloud lacks is merged as an empty one, which makes all its meals unsent. */
export async function pullMonths(months: MonthKey[], generation: Generation): Promise<MealFields[]> {
  const merged: MealFields[] = [];
  for (const keys of chunk(months, MONTHS_PER_GET)) {
    generation.throwIfEnded();
    const snapshots = await fetchMonths(keys);
    for (const key of keys) merged.push(...(await mergeMonthLocally(key, snapshots[key] ?? { meals: [] }, generation)));
    await settleMoves(generation);
  }
  return merged;
}
