/*
 * Takes the visibility of the page for the foreground state.
 */
import type { Foreground } from './foreground.port';

const isActive = () => document.visibilityState === 'visible';

export const foreground: Foreground = {
  isActive,
  watch(listener) {
    // One signal removes both listeners. A page that closes can report `false` twice, once through
    // each event.
    const watching = new AbortController();
    document.addEventListener('visibilitychange', () => listener(isActive()), { signal: watching.signal });
    // Safari closes a page without ever calling it hidden.
    window.addEventListener('pagehide', () => listener(false), { signal: watching.signal });
    return () => watching.abort();
  },
};
