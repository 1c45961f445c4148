// Runs as the web app's service worker. The web build bundles it into `sw.js`.
import { addPlugins, createHandlerBoundToURL, type PrecacheEntry, precacheAndRoute } from 'workbox-precaching';
import { NavigationRoute, registerRoute } from 'workbox-routing';
import { PRECACHE_PROGRESS, SKIP_WAITING } from './messages';

/** Filled in by the build. */
declare const APP_FILES: PrecacheEntry[];

/** The compiler's own types for a worker can't be loaded beside those for a page. */
declare const self: {
  clients: {
    claim(): Promise<void>;
    matchAll(options: { includeUncontrolled: boolean }): Promise<{ postMessage(message: unknown): void }[]>;
  };
  skipWaiting(): Promise<void>;
  addEventListener(type: 'activate' | 'message', listener: (event: MessageEvent) => void): void;
};

let done = 0;

async function reportProgress({ event }: { event: Event }): Promise<void> {
  if (event.type !== 'install') return;
  const progress = { type: PRECACHE_PROGRESS, done: ++done, total: APP_FILES.length };
  for (const page of await self.clients.matchAll({ includeUncontrolled: true })) page.postMessage(progress);
}

addPlugins([{ handlerDidComplete: reportProgress }]);
precacheAndRoute(APP_FILES);
registerRoute(new NavigationRoute(createHandlerBoundToURL('/index.html'), { denylist: [/^\/api\//] }));

// A new version waits until the page asks: the one that is running still needs its own files.
self.addEventListener('message', ({ data }) => data?.type === SKIP_WAITING && void self.skipWaiting());

// So that the very first visit can already go on offline.
self.addEventListener('activate', () => void self.clients.claim());
