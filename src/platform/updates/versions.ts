import { PRECACHE_PROGRESS, SKIP_WAITING } from './messages';

const TAKE_OVER_LIMIT_MS = 3000;

// These three hold only what is used of the browser's own types, so that a test can stand in for them.

/** One build's service worker. */
export interface Version extends EventTarget {
  readonly state: ServiceWorkerState;
  postMessage(message: unknown): void;
}

interface Registration extends EventTarget {
  readonly installing: Version | null;
  readonly waiting: Version | null;
  readonly active: Version | null;
  update(): Promise<unknown>;
}

interface Container extends EventTarget {
  getRegistration(): Promise<Registration | undefined>;
}

export type UpdateCheck =
  | { phase: 'unavailable' | 'checking' | 'current' | 'failed' }
  /** Counts of files. `total` is 0 until the worker has told it. */
  | { phase: 'downloading'; done: number; total: number }
  | { phase: 'ready'; waiting: Version };

type Report = (check: UpdateCheck) => void;

/** Reports every step, the last one included. Never rejects. */
export async function checkForUpdate(container: Container | undefined, report: Report): Promise<UpdateCheck> {
  const result = await findUpdate(container, report);
  report(result);
  return result;
}

async function findUpdate(container: Container | undefined, report: Report): Promise<UpdateCheck> {
  const registration = await container?.getRegistration().catch(() => undefined);
  if (!container || !registration) return { phase: 'unavailable' };

  if (!registration.waiting && !registration.installing) {
    report({ phase: 'checking' });
    try {
      await registration.update();
    } catch {
      return { phase: 'failed' };
    }
  }

  const { waiting, installing } = registration;
  if (waiting) return { phase: 'ready', waiting };
  if (!installing) return { phase: 'current' };

  const isFirstInstall = !registration.active;
  if (!(await followDownload(container, installing, report))) return { phase: 'failed' };
  // The first install fetches the version that is already running.
  return isFirstInstall ? { phase: 'current' } : { phase: 'ready', waiting: installing };
}

async function followDownload(container: Container, version: Version, report: Report): Promise<boolean> {
  function reportProgress(message: Event): void {
    if (!(message instanceof MessageEvent)) return;
    const { type, done, total } = message.data ?? {};
    if (type !== PRECACHE_PROGRESS || !Number.isFinite(total)) return;
    report({ phase: 'downloading', done: Number.isFinite(done) ? done : 0, total });
  }

  container.addEventListener('message', reportProgress);
  report({ phase: 'downloading', done: 0, total: 0 });
  const succeeded = await installed(version);
  container.removeEventListener('message', reportProgress);
  return succeeded;
}

/** Whether a version that is installing succeeds. Its next change of state tells. */
function installed(version: Version): Promise<boolean> {
  return new Promise((resolve) => {
    version.addEventListener('statechange', () => resolve(version.state !== 'redundant'), { once: true });
  });
}

/** A first install, on a page that no worker controls yet, is no update. */
export function watchForUpdate(
  registration: Registration,
  isControlled: () => boolean,
  onWaiting: (version: Version) => void,
): void {
  function offer(version: Version | null): void {
    if (version && version === registration.waiting && version.state === 'installed' && isControlled()) {
      onWaiting(version);
    }
  }

  async function followInstall(): Promise<void> {
    const version = registration.installing;
    // The registration calls it `waiting` only a moment later.
    if (version && (await installed(version))) setTimeout(() => offer(version));
  }

  offer(registration.waiting);
  // The browser looks for an update as the page loads, so one may have been found already.
  void followInstall();
  registration.addEventListener('updatefound', followInstall);
}

export function askToTakeOver(version: Version): void {
  try {
    version.postMessage({ type: SKIP_WAITING });
  } catch {
    // A newer version has replaced it meanwhile.
  }
}

interface Restart {
  container: EventTarget;
  reload(): void;
  fallback?(): void;
}

/** Of `reload` and `fallback`, only one ever runs. */
export function applyUpdate(version: Version, { container, reload, fallback }: Restart): void {
  const waiting = new AbortController();

  function restartWith(restart: () => void): void {
    if (waiting.signal.aborted) return;
    waiting.abort();
    restart();
  }

  container.addEventListener('controllerchange', () => restartWith(reload), { signal: waiting.signal });
  if (fallback) setTimeout(() => restartWith(fallback), TAKE_OVER_LIMIT_MS);
  askToTakeOver(version);
}
