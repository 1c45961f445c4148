/*
 * Opens a new tab whose page gets no `window.opener` to reach the app through.
 */
import type { OpenOutside } from './openOutside.port';

export const openOutside: OpenOutside = (address) => {
  window.open(address, '_blank', 'noopener');
};
