/*
 * Offers no switching: the system's scheme is null, and a watcher is never called.
 */
import type { ColorScheme } from './colorScheme.port';

export const colorScheme: ColorScheme = {
  switchable: false,
  system: () => null,
  watchSystem: () => () => {},
  force() {},
};
