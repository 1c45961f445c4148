/*
 * Fills the web update port where no service worker exists: nothing is registered, and a check
 * answers 'unavailable' without reporting a step.
 */
import type { WebUpdates } from './webUpdates.port';

export const webUpdates: WebUpdates = {
  shouldRegisterServiceWorker: () => false,
  async registerServiceWorker() {},
  isServedFromCache: () => false,
  check: async () => ({ phase: 'unavailable' }),
  async lookForUpdate() {},
  waitingVersion: async () => null,
  apply() {},
  async reloadLatestApp() {},
};
