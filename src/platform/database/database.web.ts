import { startAfresh } from '../page/startAfresh';
import { browserStorage } from '../storage/browser/pageStorage';
import type { OpenDatabase } from './database.port';
import { openExpoSqlite } from './expoSqlite';
import { HANDOVER_MS, takeTabLock } from './tabLock';

const FILE_TAKEN = 'NoModificationAllowedError';
/** Safari's name for a taken file, and that of other WebKit browsers for one that they will never open. */
const FILE_PERHAPS_TAKEN = 'InvalidStateError';

const RETRIES_KEY = 'velmaris.diary.retries';
const MAX_RETRIES = 3;

/** Counts across reloads and launches, until the file opens. */
function takeRetry(): boolean {
  const retries = Number(browserStorage.get(RETRIES_KEY));
  return retries < MAX_RETRIES && browserStorage.set(RETRIES_KEY, String(retries + 1));
}

export const openDatabase: OpenDatabase = async (fileName, onOpenElsewhere) => {
  await takeTabLock(fileName, onOpenElsewhere);
  if (!isSecureContext) throw new Error('An insecure origin has no file system');
  try {
    const database = await openExpoSqlite(fileName);
    browserStorage.set(RETRIES_KEY, '0');
    return database;
  } catch (error) {
    // The worker's errors arrive as text.
    const failure = String(error);
    if (failure.includes(FILE_TAKEN)) onOpenElsewhere();
    else if (!failure.includes(FILE_PERHAPS_TAKEN) || !takeRetry()) throw error;
    // A closing tab gives up its lock before its worker gives up the file, and SQLite never recovers from finding it taken.
    await new Promise((resolve) => setTimeout(resolve, HANDOVER_MS));
    return startAfresh();
  }
};
