import { del, get, set } from 'idb-keyval';
import { createIdbStore } from './browser/idbStore';
import type { KeyValueStore } from './keyValue.port';

// IndexedDB, because a cached catalog alone overflows local storage.
const store = createIdbStore('velmaris', 'values');

export const keyValue: KeyValueStore = {
  get: async (key) => (await get<string>(key, store)) ?? null,
  set: (key, value) => set(key, value, store),
  remove: (key) => del(key, store),
};
