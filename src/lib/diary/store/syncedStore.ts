import { LOCAL_USER_ID } from '@/lib/meal/records';
import { keyValue } from '@/platform/storage/keyValue';
import { useAccount } from '@/state/account';
import type { MealRepository } from './repository';

/** Names the backend that the account's month versions describe. */
const BACKEND_KEY = 'velmaris.diary.backend';

/** Set while the SQLite file holds a diary that was erased during a launch without it. */
const ERASURE_OWED_KEY = 'velmaris.diary.erasureOwed';

export async function eraseUnopenedFile({ backend }: MealRepository): Promise<void> {
  if (backend === 'json') await keyValue.set(ERASURE_OWED_KEY, '1');
}

/** The debt goes first: one that outlived the erasure would take later meals too. */
async function settleErasure(repository: MealRepository): Promise<void> {
  if (!(await keyValue.get(ERASURE_OWED_KEY))) return;
  await keyValue.remove(ERASURE_OWED_KEY);
  await repository.replaceDiary([], []);
}

/** A sign-out empties only the open store, so the other one may still hold an earlier person's diary. */
async function dropDiaryOfOthers(repository: MealRepository, personId: string): Promise<void> {
  const { meals } = await repository.exportDiary();
  if (meals.some(({ userId }) => userId !== personId && userId !== LOCAL_USER_ID))
    await repository.replaceDiary([], []);
}

/**
 * The sync state says which cloud months this device already holds. Of another store, or of one that was lost,
 * that is untrue, and those months would never be fetched again: so it starts afresh.
 */
export async function alignSyncState(repository: MealRepository): Promise<void> {
  if (repository.backend === 'sqlite') await settleErasure(repository);
  const syncedBackend = await keyValue.get(BACKEND_KEY);
  await useAccount.loaded;
  const { lastUserId, monthVersions, resetSyncState } = useAccount.getState();

  if (syncedBackend !== repository.backend) {
    if (lastUserId) await dropDiaryOfOthers(repository, lastUserId);
    resetSyncState();
    await keyValue.set(BACKEND_KEY, repository.backend);
  } else if (Object.keys(monthVersions).length > 0 && (await repository.isEmpty())) {
    resetSyncState();
  }
}

/** For a store that could not save: the next launch will find less than the sync state says. */
export function distrustSyncState(): Promise<void> {
  return keyValue.remove(BACKEND_KEY);
}
