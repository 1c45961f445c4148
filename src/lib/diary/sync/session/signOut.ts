/*
 * Takes a person off the device in two steps: a last attempt to send what is unsent, with a count
 * for the caller of what remains, and then the wipe. The first step changes nothing about the
 * session, so the caller can still turn back after seeing the count.
 */
import type { QueryClient } from '@tanstack/react-query';
import { signOutRemote } from '@/lib/cloud/account/auth';
import { useAccount } from '@/state/account';
import { betweenGenerations } from '../generation';
import { unsentMeals } from '../push';
import { cancelPushes, pushCloudNow, pushSettled } from '../scheduler';
import { emptyDiary, forgetPerson, forgetQueries } from './wipe';

/** Gives the number of meals that signing out would still lose something of. */
export async function pushBeforeSignOut(): Promise<number> {
  try {
    await pushInTurn();
    if ((await unsentMeals()) > 0) await pushInTurn();
  } catch (failure) {
    // A failure doesn't block signing out; the count tells what it left behind.
    console.warn('last push before sign-out failed', failure);
  }
  return unsentMeals();
}

export function afterSignOut(queryClient?: QueryClient): Promise<void> {
  return betweenGenerations(async () => {
    // A push that ends may set the timer for another, so the timer is cleared only after it has
    // settled.
    await pushSettled();
    cancelPushes();
    await signOutRemote();
    await emptyDiary();
    await forgetPerson();
    useAccount.getState().clearAccount();
    forgetQueries(queryClient);
  });
}

/**
 * While a push runs, pushCloudNow returns without waiting for it, so the caller would count too
 * early.
 */
async function pushInTurn(): Promise<void> {
  await pushSettled();
  await pushCloudNow();
}
