import type { UpdateCheck, Version } from './versions';

/** New versions of the web app, which arrive through its service worker. */
export interface WebUpdates {
  /** False on the phone, in development, and where a browser offers no service worker. */
  shouldRegisterServiceWorker(): boolean;
  /** Reports each new version once it waits to take over. */
  registerServiceWorker(onWaiting: (version: Version) => void): Promise<void>;
  /** Whether a service worker gave this page its files, which may then be out of date. */
  isServedFromCache(): boolean;
  check(report?: (check: UpdateCheck) => void): Promise<UpdateCheck>;
  /** Only asks the browser to look: a find is reported to `onWaiting`. */
  lookForUpdate(): Promise<void>;
  waitingVersion(): Promise<Version | null>;
  /** Reloads the page once that version has taken over. If it does not, the fallback runs instead. */
  apply(version: Version, fallback?: () => void): void;
  /** Loads the page anew, past the service worker and every cache. */
  reloadLatestApp(): Promise<void>;
}
