/*
 * Reads the browser's online flag and reports its two connection events.
 */
import type { Network } from './network.port';

export const network: Network = {
  isOnline: () => navigator.onLine,
  watch(listener) {
    // Aborting this one signal removes the listeners of both events.
    const watching = new AbortController();
    for (const change of ['online', 'offline']) window.addEventListener(change, listener, { signal: watching.signal });
    return () => watching.abort();
  },
};
