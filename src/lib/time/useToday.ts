import { useSyncExternalStore } from 'react';
import { foreground } from '@/platform/app/foreground';
import { MINUTE_MS } from './instant';
import { type LocalDate, localDateOf } from './localDate';

/** On every full minute, not only at midnight: a timer stands still while the device sleeps, and clocks get set. */
function watchClock(onTick: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function tick() {
    timer = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS));
    onTick();
  }
  tick();
  const stopWatching = foreground.watch(onTick);
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

/** Today, for whatever is drawn from it. It moves at midnight and on every return to the app. */
export function useToday(): LocalDate {
  return useSyncExternalStore(watchClock, localDateOf);
}
