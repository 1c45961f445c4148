/*
 * Offers no switching: the system's scheme reads as unknown, and forcing one does nothing.
 */
import type { ColorScheme } from './colorScheme.port';

export const colorScheme: ColorScheme = {
  switchable: false,
  systemScheme: () => null,
  watchSystemScheme: () => () => {},
  force() {},
};
