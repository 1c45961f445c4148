import { SessionEndedError } from '@/lib/cloud/failure';
import { FEATURES } from '@/lib/config/features';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';
import { isTokenInDoubt, requireOwnToken, trustToken } from './tokenOwner';

/**
 * The time between two session flows. A reply can arrive long after its person has left the device, so sync work
 * checks its generation after every wait, in the same step as the request or the write that follows.
 */
export interface Generation {
  hasEnded(): boolean;
  throwIfEnded(): void;
}

let count = 0;
let runningFlows = 0;

export function currentGeneration(): Generation {
  const own = count;
  return {
    hasEnded: () => own !== count,
    throwIfEnded() {
      if (own !== count) throw new Error('The sync generation has ended');
    },
  };
}

/** Ends the generation, and lets no push or pull start until the flow has settled. */
export async function betweenGenerations(flow: () => Promise<void>): Promise<void> {
  count++;
  runningFlows++;
  try {
    await flow();
  } finally {
    runningFlows--;
  }
}

export function isSyncOn(): boolean {
  return FEATURES.cloudSync && useAccount.getState().user !== null;
}

/** Runs a push or a pull, if one may run now. Work that outlives its generation ends quietly, whatever it met. */
export async function runSync(work: (generation: Generation) => Promise<void>): Promise<void> {
  if (!isSyncOn() || runningFlows > 0) return;
  const generation = currentGeneration();
  try {
    // Until then the store holds defaults without a stamp, which would hide a change that is still to be sent.
    await useSettings.loaded;
    generation.throwIfEnded();
    if (isTokenInDoubt()) {
      await requireOwnToken();
      generation.throwIfEnded();
      trustToken();
    }
    await work(generation);
  } catch (failure) {
    if (generation.hasEnded()) return;
    if (failure instanceof SessionEndedError) useAccount.getState().endSession();
    throw failure;
  }
}
