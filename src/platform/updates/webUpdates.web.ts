/*
 * Connects the update logic to the browser's service worker. Registering starts a watch for new
 * versions and a fresh look whenever the app comes to the front; checks and restarts go through
 * the same container. Where the browser offers no container, these calls find nothing and do
 * nothing.
 */
import { build } from '../app/build';
import { foreground } from '../app/foreground';
import { applyUpdate, askToTakeOver, checkForUpdate, watchForUpdate } from './versions';
import type { WebUpdates } from './webUpdates.port';

/** Missing on a page that is not served securely. */
const container: ServiceWorkerContainer | undefined = navigator.serviceWorker;

const isServedFromCache = () => Boolean(container?.controller);

async function findRegistration(): Promise<ServiceWorkerRegistration | undefined> {
  // A lookup that fails counts as no registration.
  return container?.getRegistration().catch(() => undefined);
}

async function lookForUpdate(): Promise<void> {
  const registration = await findRegistration();
  // The browser would answer only once the running install has fetched all its files.
  if (!registration?.installing) await registration?.update().catch(() => undefined);
}

async function forgetCachedApp(): Promise<void> {
  for (const registration of (await container?.getRegistrations()) ?? []) {
    // Without a connection this fails, and the registration must still be removed.
    await registration.update().catch(() => undefined);
    if (registration.waiting) askToTakeOver(registration.waiting);
    await registration.unregister();
  }
  // Deletes every cache of this origin, whoever made it.
  for (const name of await caches.keys()) await caches.delete(name);
}

export const webUpdates: WebUpdates = {
  // The pattern lets http and https pass and stops pages opened another way, such as from a file.
  shouldRegisterServiceWorker: () => !build.development && Boolean(container) && /^https?:$/.test(location.protocol),

  async registerServiceWorker(onWaiting) {
    if (!container) return;
    try {
      // Passed as a function, so that control is judged when a version is offered and not at
      // registration.
      watchForUpdate(await container.register('/sw.js'), isServedFromCache, onWaiting);
      foreground.watch((active) => active && void lookForUpdate());
    } catch (failure) {
      console.warn('service worker not registered', failure);
    }
  },

  isServedFromCache,
  check: (report = () => {}) => checkForUpdate(container, report),
  lookForUpdate,
  waitingVersion: async () => (await findRegistration())?.waiting ?? null,

  apply(version, fallback) {
    // Without a container neither the reload nor the fallback runs.
    if (container) applyUpdate(version, { container, reload: () => location.reload(), fallback });
  },

  async reloadLatestApp() {
    // The page is loaded anew even if the clearing fails halfway.
    await forgetCachedApp().catch(() => undefined);
    const address = new URL(location.href);
    // The current time makes an address that no cache has an answer for.
    address.searchParams.set('v', String(Date.now()));
    // Replaces the history entry, so that going back does not lead to the old address.
    location.replace(address);
  },
};
