/*
 * Keeps values in memory for tests, in a separate map for each of the two storages.
 */
import type { PageStorage } from './pageStorage.port';

function inMemory(): PageStorage {
  const values = new Map<string, string>();
  // A map's set returns the map itself, so this is true for every write.
  return { get: (key) => values.get(key) ?? null, set: (key, value) => Boolean(values.set(key, value)) };
}

export const browserStorage = inMemory();
export const tabStorage = inMemory();
