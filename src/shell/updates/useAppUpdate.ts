import { create } from 'zustand';
import { MINUTE_MS } from '@/lib/time/instant';
import { tabStorage } from '@/platform/storage/browser/pageStorage';
import type { UpdateCheck, Version } from '@/platform/updates/versions';
import { webUpdates } from '@/platform/updates/webUpdates';

const RESTART_KEY = 'velmaris.updateRestart';
/** An update that is still waiting this soon after a restart did not take. Trying the same again would loop. */
const RESTART_GUARD_MS = 2 * MINUTE_MS;

interface AppUpdate {
  ready: boolean;
  waiting: Version | null;
  check: UpdateCheck | null;
  applying: boolean;
  markReady(waiting: Version): void;
  checkNow(): Promise<UpdateCheck>;
  applyQuietly(): Promise<void>;
  apply(): Promise<void>;
}

function hasJustRestarted(): boolean {
  return Date.now() - Number(tabStorage.get(RESTART_KEY)) < RESTART_GUARD_MS;
}

/** The web app's next version. */
export const useAppUpdate = create<AppUpdate>((set, get) => ({
  ready: false,
  waiting: null,
  check: null,
  applying: false,

  // Also as the last check, so that a row that found nothing earlier now offers it.
  markReady: (waiting) => set({ ready: true, waiting, check: { phase: 'ready', waiting } }),

  checkNow: () =>
    webUpdates.check((check) => {
      if (check.phase === 'ready') get().markReady(check.waiting);
      else set(check.phase === 'current' ? { check, ready: false, waiting: null } : { check });
    }),

  async applyQuietly() {
    if (!hasJustRestarted()) await get().apply();
  },

  async apply() {
    if (get().applying) return;
    set({ applying: true });
    const isStuck = hasJustRestarted();
    tabStorage.set(RESTART_KEY, String(Date.now()));

    const version = isStuck ? null : ((await webUpdates.waitingVersion()) ?? get().waiting);
    if (version) webUpdates.apply(version, webUpdates.reloadLatestApp);
    else await webUpdates.reloadLatestApp();
  },
}));
