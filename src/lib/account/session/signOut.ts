/*
 * Syncs before a sign-out and reports what is still unsent, then, as a separate step, ends the
 * session and wipes the device. The wipe doesn't look at that report, so a caller who wants to ask
 * first must do so in between.
 */
import type { QueryClient } from '@tanstack/react-query';
import { signOutRemote } from '@/lib/cloud/account/auth';
import { betweenGenerations } from '@/lib/diary/sync/generation';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { cancelPushes, pushCloudNow, pushSettled } from '@/lib/diary/sync/scheduler';
import { type UnsentWork, unsentWork } from '@/lib/diary/sync/unsent';
import { useAccount } from '@/state/account';
import { emptyDiary, forgetPerson, forgetQueries } from './wipe';

/** Before a sign-out or an export. Gives what the cloud still lacks. */
export async function pushEverything(): Promise<UnsentWork | null> {
  // Only a pull shows what the cloud has lost.
  const pull = pullAndMergeCloud().catch((failure) => console.warn('last pull failed', failure));
  try {
    await Promise.all([pull, pushInTurn()]);
    // The first push may have run before the pull was done, so what the pull showed to be missing
    // gets a second one.
    if (await unsentWork()) await pushInTurn();
  } catch (failure) {
    console.warn('last push failed', failure);
  }
  return unsentWork();
}

export function afterSignOut(queryClient?: QueryClient): Promise<void> {
  return betweenGenerations(async () => {
    // Pushes are settled and cancelled while the session and the diary still exist.
    await pushSettled();
    cancelPushes();
    await signOutRemote();
    await emptyDiary();
    await forgetPerson();
    useAccount.getState().clearAccount();
    forgetQueries(queryClient);
  });
}

async function pushInTurn(): Promise<void> {
  await pushSettled();
  await pushCloudNow();
}
