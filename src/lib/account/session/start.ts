import type { QueryClient } from '@tanstack/react-query';
import { fetchAuthStatus } from '@/lib/cloud/account/auth';
import { retryAdminSignOut } from '@/lib/cloud/admin';
import type { User } from '@/lib/cloud/user';
import { FEATURES } from '@/lib/config/features';
import { invalidateEverything } from '@/lib/diary/queries/cache';
import { getRepository } from '@/lib/diary/store/openRepository';
import { betweenGenerations, currentGeneration } from '@/lib/diary/sync/generation';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { cancelPushes, pushCloudNow, retryPullAndPush, scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { doubtToken, trustToken } from '@/lib/diary/sync/tokenOwner';
import { allWork, type UnsentWork, unsentWork } from '@/lib/diary/sync/unsent';
import { useAccount } from '@/state/account';
import { emptyDiary, forgetPerson, forgetQueries, personalStoresLoaded } from './wipe';

/** Asks the cloud who is signed in, and syncs. Never rejects. The cache is also refreshed by a pull that is retried. */
export async function bootCloudSession(queryClient?: QueryClient): Promise<{ required: boolean }> {
  try {
    if (FEATURES.cloudSync) await resumeSession(queryClient);
  } catch (failure) {
    console.warn('cloud session', failure);
    retrySync(queryClient);
  }
  return { required: useAccount.getState().signInRequired };
}

/** Call it as soon as a sign-in has stored its token. Gives what `afterSignIn` would wipe, and the cloud lacks. */
export async function lostBySignIn(user: User): Promise<UnsentWork | null> {
  doubtToken();
  if (!(await isNewHere(user))) return null;
  // Whoever was signed in has lost their token to this one.
  await betweenGenerations(async () => useAccount.getState().endSession());
  return lostByHandOver(user);
}

/** The last person's address under another id: their account was deleted, or lost in a restore, and made again. */
export function isMadeAnew(user: User): boolean {
  const { lastUserId, lastEmail } = useAccount.getState();
  return user.email === lastEmail && user.id !== lastUserId;
}

/** Gives the diary to an account that was made anew, so that `afterSignIn` sends it instead of wiping it. */
export async function adoptDiary(user: User): Promise<void> {
  const { resetSyncState, setAccount } = useAccount.getState();
  resetSyncState();
  const { meals, items } = await getRepository().exportDiary();
  const adopted = meals.map((meal) => ({ ...meal, userId: user.id }));
  await getRepository().replaceDiary(adopted, items);
  setAccount({ lastUserId: user.id });
}

/** It doesn't reject for a failed sync. */
export async function afterSignIn(user: User, queryClient?: QueryClient): Promise<void> {
  await betweenGenerations(async () => {
    if (await isNewHere(user)) await handOverDevice(queryClient);
    useAccount.getState().setAccount({ user, lastSyncAt: null });
    useAccount.discardUnread();
    trustToken();
  });
  retryAdminSignOut();

  try {
    await pullAndMergeCloud(queryClient);
    scheduleCloudPush(0);
  } catch (failure) {
    console.warn('first sync after sign-in failed; it will be tried again', failure);
    retrySync(queryClient);
  }
  if (queryClient) await invalidateEverything(queryClient);
}

async function resumeSession(queryClient?: QueryClient): Promise<void> {
  doubtToken();
  const generation = currentGeneration();
  const [{ user }] = await Promise.all([fetchAuthStatus(), personalStoresLoaded()]);
  const foreign = user !== null && (await holdsAnotherDiary(user));
  const wouldLose = foreign && (await lostByHandOver(user));
  // Somebody has signed in or out meanwhile, so the answer is about a token that is gone.
  if (generation.hasEnded()) return;

  const { setAccount, endSession } = useAccount.getState();
  // What the cloud lacks is wiped only by a sign-in, which asks first.
  if (!user || wouldLose) return endSession();
  if (foreign) await betweenGenerations(() => handOverDevice(queryClient));
  setAccount({ user });
  useAccount.discardUnread();
  trustToken();

  await pullAndMergeCloud(queryClient);
  await pushCloudNow();
}

async function isNewHere(user: User): Promise<boolean> {
  await personalStoresLoaded();
  return useAccount.isUnread() ? holdsAnotherDiary(user) : previousUserId() !== user.id;
}

function previousUserId(): string | null {
  const { user, lastUserId } = useAccount.getState();
  return user?.id ?? lastUserId;
}

async function holdsAnotherDiary(user: User): Promise<boolean> {
  const previous = previousUserId();
  if (previous) return previous !== user.id;
  // The token has outlived the stored account. Wiping on that alone could cost its owner meals that were never sent.
  const { meals } = await getRepository().exportDiary();
  return meals.some(({ userId }) => userId !== user.id);
}

function lostByHandOver(user: User): Promise<UnsentWork | null> {
  return isMadeAnew(user) ? allWork() : unsentWork();
}

/** Whose device it was is forgotten last, so that a wipe that is cut short is done again. */
async function handOverDevice(queryClient?: QueryClient): Promise<void> {
  const { endSession, clearAccount } = useAccount.getState();
  cancelPushes();
  endSession();
  await emptyDiary();
  // What a visitor set before the first sign-in is theirs to keep.
  if (previousUserId() || useAccount.isUnread()) await forgetPerson();
  clearAccount();
  forgetQueries(queryClient);
}

function retrySync(queryClient?: QueryClient): void {
  const { user, firstPull, setAccount } = useAccount.getState();
  if (user && firstPull === 'due') setAccount({ firstPull: 'failed' });
  retryPullAndPush(() => pullAndMergeCloud(queryClient));
}
