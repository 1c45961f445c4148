import { startAfresh } from '../page/startAfresh';
import { keyValue } from '../storage/keyValue';

/** After a reload, the page that is going away may hold on to the lock and the file for a moment. */
export const HANDOVER_MS = 1000;

interface Lock {
  /** Resolves once this page holds the lock, which it then keeps for as long as it lives. */
  request(name: string): Promise<void>;
  /** Whether a request that has had no answer yet is waiting for another page. */
  isQueued(name: string): Promise<boolean>;
}

const webLock: Lock = {
  request: (name) =>
    new Promise((resolve, reject) => {
      navigator.locks.request(name, () => new Promise(() => resolve())).catch(reject);
    }),
  isQueued: async (name) => ((await navigator.locks.query()).pending ?? []).some((lock) => lock.name === name),
};

/** For an insecure origin, which has no Web Locks. A database can't be deleted while the page that made it has it open. */
const databaseLock: Lock = {
  request: (name) =>
    new Promise((resolve, reject) => {
      indexedDB.deleteDatabase(name);
      const opening = indexedDB.open(name);
      opening.onerror = () => reject(opening.error);
      opening.onupgradeneeded = () => {
        opening.onsuccess = null;
        addEventListener('pagehide', () => opening.result.close());
        resolve();
      };
      // Another page made it between the two requests.
      opening.onsuccess = () => {
        opening.result.close();
        resolve(databaseLock.request(name));
      };
    }),
  // Storage that answers a later request is not just slow.
  isQueued: (name) => keyValue.get(name).then(() => true),
};

let holdsLock = false;

/**
 * Resolves once this page alone has the diary. A page that had to wait, or that Back has restored, starts afresh:
 * another one has gone on changing the diary, the settings and the account that it loaded.
 */
export async function takeTabLock(name: string, onOpenElsewhere: () => void): Promise<void> {
  if (holdsLock) return;
  addEventListener('pageshow', ({ persisted }) => persisted && startAfresh());

  const lock = navigator.locks ? webLock : databaseLock;
  let hasWaited = false;
  const handover = setTimeout(async () => {
    // A page that is busy starting can be late for a lock that nobody else wants.
    hasWaited = (await lock.isQueued(name).catch(() => false)) && !holdsLock;
    if (hasWaited) onOpenElsewhere();
  }, HANDOVER_MS);

  await lock.request(name).finally(() => clearTimeout(handover));
  if (hasWaited) return startAfresh();
  holdsLock = true;
}
