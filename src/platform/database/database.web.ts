import type { OpenDatabase } from './database.port';
import { openExpoSqlite } from './expoSqlite';

/** After a reload, the page that is going away may hold on to the file for a moment. */
const HANDOVER_MS = 1000;

let holdsLock = false;

function forever(): Promise<never> {
  return new Promise(() => {});
}

/**
 * The other tab has gone on changing the settings and the account that this one loaded at its start,
 * and SQLite's worker never recovers from a file that it found taken. So taking over is starting afresh.
 */
function takeOver(): Promise<never> {
  location.reload();
  return forever();
}

/** Resolves once this page holds the lock, which it then keeps for as long as it lives. */
function takeLock(name: string, onOpenElsewhere: () => void): Promise<void> {
  return new Promise((resolve, reject) => {
    let hasWaited = false;
    const handover = setTimeout(async () => {
      // A page that is busy starting can be late for a lock that nobody else wants.
      const { pending = [] } = await navigator.locks.query();
      hasWaited = !holdsLock && pending.some((lock) => lock.name === name);
      if (hasWaited) onOpenElsewhere();
    }, HANDOVER_MS);

    navigator.locks
      .request(name, () => {
        clearTimeout(handover);
        if (hasWaited) return takeOver();
        holdsLock = true;
        resolve();
        return forever();
      })
      .catch(reject);
  });
}

/** The worker's errors arrive as text. */
function isFileTaken(error: unknown): boolean {
  return String(error).includes('NoModificationAllowedError');
}

export const openDatabase: OpenDatabase = async (fileName, onOpenElsewhere) => {
  // An insecure origin has neither locks nor the file system that SQLite needs.
  if (!navigator.locks) throw new Error('This page cannot lock the diary');
  if (!holdsLock) await takeLock(fileName, onOpenElsewhere);
  try {
    return await openExpoSqlite(fileName);
  } catch (error) {
    if (!isFileTaken(error)) throw error;
    // A closing tab gives up its lock before its worker gives up the file.
    onOpenElsewhere();
    await new Promise((resolve) => setTimeout(resolve, HANDOVER_MS));
    return takeOver();
  }
};
