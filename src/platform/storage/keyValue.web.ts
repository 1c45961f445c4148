import { del, get, set } from 'idb-keyval';
import { createIdbStore } from './browser/idbStore';
import type { KeyValueStore } from './keyValue.port';

// IndexedDB, because a cached catalog alone overflows local storage.
const store = createIdbStore('velmaris', 'values');

/** A longer text would be read on the script thread, and freeze the page. A blob is read beside it. */
const MAX_INLINE_LENGTH = 200_000;

export const keyValue: KeyValueStore = {
  async get(key) {
    const value = await get<string | Blob>(key, store);
    return value instanceof Blob ? value.text() : (value ?? null);
  },
  async set(key, value) {
    if (value.length <= MAX_INLINE_LENGTH) return set(key, value, store);
    // Some private windows store no blobs.
    await set(key, new Blob([value]), store).catch(() => set(key, value, store));
  },
  remove: (key) => del(key, store),
};
