import { fetchMonths, fetchSyncIndex } from '@/lib/cloud/sync';
import { chunk } from '@/lib/values/lists';
import { useAccount } from '@/state/account';
import type { MonthKey } from '../monthKeys';
import type { MealFields } from '../records';
import { staleMonths } from './dirty';
import { type Generation, runSync } from './generation';
import { mergeMonthLocally } from './months/mergeMonth';
import { hydratePhotos } from './photos/download';
import { applyCloudSettings, joinCloudSettings } from './settings';
import { MONTHS_PER_GET } from './wire';

/** Pulls may overlap each other and a push: merging a month twice, or an older copy late, changes nothing. */
export function pullAndMergeCloud(): Promise<void> {
  return runSync(pullMonths);
}

async function pullMonths(generation: Generation): Promise<void> {
  const index = await fetchSyncIndex();
  const merged: MealFields[] = [];
  for (const keys of chunk(staleMonths(index.months, useAccount.getState().monthVersions), MONTHS_PER_GET)) {
    merged.push(...(await pullBatch(keys, generation)));
  }

  generation.throwIfEnded();
  const { hasPulled, setAccount } = useAccount.getState();
  applyCloudSettings(index);
  if (!hasPulled) {
    joinCloudSettings(index);
    setAccount({ hasPulled: true });
  }
  hydratePhotos(merged, generation).catch((failure) => console.warn('photo prefetch stopped', failure));
}

/** A month that the reply lacks keeps its old version, and is asked for again by the next pull. */
async function pullBatch(keys: MonthKey[], generation: Generation): Promise<MealFields[]> {
  generation.throwIfEnded();
  const snapshots = await fetchMonths(keys);

  const merged: MealFields[] = [];
  const versions: Record<MonthKey, string> = {};
  for (const key of keys) {
    const snapshot = snapshots[key];
    if (!snapshot) continue;
    generation.throwIfEnded();
    merged.push(...(await mergeMonthLocally(key, snapshot)));
    versions[key] = snapshot.updatedAt ?? '';
  }

  generation.throwIfEnded();
  const { monthVersions, setAccount } = useAccount.getState();
  setAccount({ monthVersions: { ...monthVersions, ...versions } });
  return merged;
}
