import type { QueryClient } from '@tanstack/react-query';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { forgetProposals } from '@/lib/barcode/proposals/forgetProposals';
import { useProposals } from '@/lib/barcode/proposals/useProposals';
import { useHealth } from '@/lib/body/health/useHealth';
import { endAdminSession } from '@/lib/cloud/admin';
import { getRepository } from '@/lib/diary/store/openRepository';
import { forgetAisles } from '@/lib/prices/aisles/lastAisles';
import { NO_BASKET, useBasket } from '@/lib/prices/basket/useBasket';
import { dropEvents } from '@/lib/usage/track';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';
import { useSettings } from '@/state/settings';
import { useUndo } from '@/state/undo';

const PERSONAL_STORES = [useSettings, useBasket, useHealth, useProposals];

/** A store that is cleared before it has loaded gets its contents back. */
export async function personalStoresLoaded(): Promise<void> {
  await Promise.all([useAccount, ...PERSONAL_STORES].map((store) => store.loaded));
}

export async function emptyDiary(): Promise<void> {
  // The sync state goes first. Month versions that outlived their meals would keep those from being pulled again.
  useAccount.getState().resetSyncState();
  // An offer waits until a screen shows it, and its step would then be taken in the next diary.
  useUndo.getState().clear();
  await getRepository().replaceDiary([], []);
}

export async function forgetPerson(): Promise<void> {
  dropEvents();
  void endAdminSession();
  await personalStoresLoaded();
  await forgetProposals();
  useSettings.getState().forgetPerson();
  useBasket.setState(NO_BASKET);
  await forgetAisles();
  useCapture.getState().turnToday();
  useHealth.getState().clear();
  useReadings.setState(useReadings.getInitialState());
  for (const store of PERSONAL_STORES) store.discardUnread();
}

/** Unlike clearing the cache, this also empties the screens that are mounted. They read again in their own time. */
export function forgetQueries(queryClient: QueryClient | undefined): void {
  void queryClient?.resetQueries();
}
