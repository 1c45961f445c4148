import { SECOND_MS } from '@/lib/time/instant';
import { foreground } from '@/platform/app/foreground';
import { webUpdates } from '@/platform/updates/webUpdates';
import { useAppUpdate } from './useAppUpdate';

/** So soon after arriving, nobody has begun anything that a restart would lose. */
const QUIET_MS = 5 * SECOND_MS;
/** Whoever comes back after this long is arriving anew, unless they left something unfinished. */
const AWAY_MS = 30 * SECOND_MS;

interface AutoUpdate {
  apply(): void;
  isReady(): boolean;
  isAtRest(): boolean;
}

/** Restarts into a new version only as the user arrives. Call `onReady` when one has been found. */
export function startAutoUpdate({ apply, isReady, isAtRest }: AutoUpdate): { onReady(): void } {
  let arrivedAt = Date.now();
  let leftAt: number | null = null;

  foreground.watch((active) => {
    const now = Date.now();
    const away = now - (leftAt ?? now);
    leftAt = active ? null : (leftAt ?? now);
    if (!active || away < AWAY_MS || !isAtRest()) return;
    arrivedAt = now;
    if (isReady()) apply();
  });

  return {
    onReady() {
      if (Date.now() - arrivedAt < QUIET_MS) apply();
    },
  };
}

/** Makes the web app work offline, and keeps it up to date. */
export function startWebUpdates(isAtRest: () => boolean): void {
  if (!webUpdates.shouldRegisterServiceWorker()) return;
  const { applyQuietly, markReady } = useAppUpdate.getState();
  const { onReady } = startAutoUpdate({ apply: applyQuietly, isAtRest, isReady: () => useAppUpdate.getState().ready });
  void webUpdates.registerServiceWorker((version) => {
    markReady(version);
    onReady();
  });
}
