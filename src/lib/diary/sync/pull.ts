import { fetchMonths, fetchSyncIndex } from '@/lib/cloud/sync';
import { chunk } from '@/lib/values/lists';
import { useAccount } from '@/state/account';
import type { MonthKey } from '../monthKeys';
import type { MealFields } from '../records';
import { staleMonths } from './dirty';
import { type Generation, runSync } from './generation';
import { mergeMonthLocally } from './months/mergeMonth';
import { hydratePhotos } from './photos/download';
import { mergeCloudSettings } from './settings';
import { MONTHS_PER_GET } from './wire';

/** Pulls may overlap each other and a push: an older copy that is merged late costs a resend at most. */
export function pullAndMergeCloud(): Promise<void> {
  return runSync(pullChanges);
}

async function pullChanges(generation: Generation): Promise<void> {
  const index = await fetchSyncIndex();
  generation.throwIfEnded();
  mergeCloudSettings(index);
  const merged = await pullMonths(staleMonths(index.months, useAccount.getState().monthVersions), generation);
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
  }
  return merged;
}
