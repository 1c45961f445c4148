import { HOUR_MS, instantOf } from '@/lib/time/instant';
import { foreground } from '@/platform/app/foreground';
import { useSettings } from '@/state/settings';
import { HealthGateway } from './gateway';
import { historyDue } from './history';
import { syncHealth } from './syncHealth';
import { useHealth } from './useHealth';

function syncIfDue(): void {
  const { connected, syncedAt } = useHealth.getState();
  if (!connected || !HealthGateway.isAvailable()) return;
  if (historyDue() || Date.now() - instantOf(syncedAt) >= HOUR_MS) void syncHealth();
}

/** Syncs when that is due, now and at each return to the app. Returns a function that stops it. */
export function watchHealth(): () => void {
  let watching = true;

  async function check(): Promise<void> {
    // Asked each time: the user may be back from installing the health store.
    await Promise.all([HealthGateway.checkAvailability(), useHealth.loaded, useSettings.loaded]);
    if (watching) syncIfDue();
  }

  const stopListening = foreground.watch((active) => {
    if (active) void check();
  });
  void check();

  return () => {
    watching = false;
    stopListening();
  };
}
