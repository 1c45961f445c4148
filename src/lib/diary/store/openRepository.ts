/*
 * Opens the diary, in SQLite if that works and otherwise in a JSON store, and holds the one
 * repository that the app shares. On opening, the sync state is aligned first, then a JSON
 * document is taken over into SQLite, and only then is the repository held. Until that has
 * happened getRepository throws, with the last opening error if there was one.
 */
import { openDatabase } from '@/platform/database/database';
import { JsonMealRepository } from './json/jsonRepository';
import { takeOverDocument } from './json/takeOver';
import type { DbBackend, MealRepository } from './repository';
import { SqliteMealRepository } from './sqlite/sqliteRepository';
import { alignSyncState } from './syncedStore';

const DATABASE_FILE = 'velmaris.db';

let repository: MealRepository | null = null;
let openError: Error | null = null;

async function openRepository(onOpenElsewhere: () => void): Promise<MealRepository> {
  try {
    // The inner and outer `await` both matter: returning the bare promise would let a failed
    // SQLite open slip past this catch.
    return await SqliteMealRepository.open(await openDatabase(DATABASE_FILE, onOpenElsewhere));
  } catch (error) {
    console.warn('SQLite unavailable, falling back to local JSON store', error);
    return JsonMealRepository.open();
  }
}

/** Makes this the diary that the whole app reads and writes. */
export function holdRepository(opened: MealRepository): MealRepository {
  repository = opened;
  return opened;
}

/** `onOpenElsewhere` is called when another browser tab has the diary open. This one then waits for it to close. */
export async function initDatabase(onOpenElsewhere: () => void = () => {}): Promise<MealRepository> {
  if (repository) return repository;
  try {
    const opened = await openRepository(onOpenElsewhere);
    await alignSyncState(opened).catch((error) => console.warn('sync state not checked against the diary', error));
    if (opened.backend === 'sqlite') {
      // A failure here doesn't stop the diary from opening. The takeover removes the document as
      // its last step, so the next launch can try again.
      await takeOverDocument(opened).catch((error) => console.warn('JSON diary left for the next launch', error));
    }
    return holdRepository(opened);
  } catch (error) {
    // Kept for getRepository. A later success needn't clear it, because getRepository looks at
    // `repository` first.
    openError = error instanceof Error ? error : new Error('Could not open the diary');
    throw openError;
  }
}

export function getRepository(): MealRepository {
  if (!repository) throw openError ?? new Error('Database is not ready yet');
  return repository;
}

/**
 * Also answers 'json' while no diary is open.
 */
export function getDbBackend(): DbBackend {
  return repository?.backend ?? 'json';
}
