/*
 * Keeps texts in IndexedDB, in the same store as the browser's records, so the two must not share
 * a key.
 */
import { del, get, set } from 'idb-keyval';
import { values } from './browser/values';
import type { KeyValueStore } from './keyValue.port';

export const keyValue: KeyValueStore = {
  // For a missing key idb-keyval gives undefined, where the port promises null.
  get: async (key) => (await get<string>(key, values)) ?? null,
  set: (key, value) => set(key, value, values),
  remove: (key) => del(key, values),
};
