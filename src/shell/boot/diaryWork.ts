import { watchHealth } from '@/lib/body/health/watchHealth';
import { preloadCatalogFoods } from '@/lib/catalog/load/catalog';
import { watchAnalysisQueue } from '@/lib/diary/actions/analysisQueue';
import { invalidateSynced } from '@/lib/diary/queries/cache';
import { whenPushed } from '@/lib/diary/sync/scheduler';
import { adoptOlderHousehold } from '@/lib/household/olderHousehold';
import { deviceTimeZone } from '@/lib/time/instant';
import { network } from '@/platform/app/network';
import { afterIdle } from '../afterIdle';
import { queryClient } from '../queryClient';

const PRELOAD_DELAY_MS = 1500;

function prepareLogging(): void {
  // The first call loads the system's time zone data, which would otherwise hold up the press that logs a meal.
  deviceTimeZone();
  preloadCatalogFoods();
}

/** What runs for as long as somebody is signed in. Returns a function that stops it. */
export function startDiaryWork(): () => void {
  adoptOlderHousehold().catch((failure) => console.warn('older household not adopted', failure));
  whenPushed(() => void invalidateSynced(queryClient));
  const stops = [
    watchAnalysisQueue(queryClient),
    watchHealth(),
    afterIdle(PRELOAD_DELAY_MS, prepareLogging),
    // A first launch that loses its connection has yet to get its foods.
    network.watch(preloadCatalogFoods),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
