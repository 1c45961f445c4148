import type { QueryClient } from '@tanstack/react-query';
import { useHealth } from '@/lib/body/health/useHealth';
import { deleteAccountRemote, resetAccountRemote } from '@/lib/cloud/account/account';
import { dropAll, dropEveryPhoto } from '@/lib/diary/photos/files';
import { getRepository } from '@/lib/diary/store/openRepository';
import { eraseUnopenedFile } from '@/lib/diary/store/syncedStore';
import { betweenGenerations } from '@/lib/diary/sync/generation';
import { cancelPushes, pushSettled, scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { dropEvents } from '@/lib/usage/track';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';
import { useSettings } from '@/state/settings';
import { emptyDiary, forgetPerson, forgetQueries } from './wipe';

/** Erases the person's data and leaves them signed in. If the cloud refuses, nothing on the device changes. */
export function resetEverything(queryClient?: QueryClient): Promise<void> {
  return erasing(async () => {
    // A request that is on its way could reach the cloud after the reset, and leave its meals there.
    await pushSettled();
    if (useAccount.getState().user) await resetAccountRemote();
    dropEvents();
    await emptyDiaryAndPhotos();
    useSettings.getState().resetToDefaults();
    useHealth.getState().clear();
    for (const store of [useSettings, useHealth]) store.discardUnread();
    useCapture.getState().turnToday();
    forgetQueries(queryClient);
  });
}

/** Deletes the account. If the cloud refuses, nothing on the device changes. */
export function afterDeleteAccount(queryClient?: QueryClient): Promise<void> {
  return erasing(async () => {
    await deleteAccountRemote();
    cancelPushes();
    await emptyDiaryAndPhotos();
    await forgetPerson();
    useAccount.getState().clearAccount();
    forgetQueries(queryClient);
  });
}

/** Whoever is still signed in afterwards may have changes whose push the flow cut short. */
function erasing(flow: () => Promise<void>): Promise<void> {
  return betweenGenerations(flow).finally(scheduleCloudPush);
}

async function emptyDiaryAndPhotos(): Promise<void> {
  const rows = await getRepository().listPhotoRows();
  await emptyDiary();
  await eraseUnopenedFile(getRepository());
  for (const { id, photoLocalUri } of rows) await dropAll(id, photoLocalUri);
  await dropEveryPhoto();
}
