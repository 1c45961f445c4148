/*
 * Fills the same port in a browser, where over-the-air updates are off and nothing is found.
 */
import type { NativeUpdates } from './nativeUpdates.port';

export const nativeUpdates: NativeUpdates = {
  enabled: false,
  useState: () => ({ checking: false, downloading: false, pending: false, failed: false }),
  check: async () => false,
  async fetch() {},
  async reload() {},
};
