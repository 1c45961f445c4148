import type { PageStorage } from './pageStorage.port';

/** Where storage is switched off, even naming it throws. */
function guarded(storage: () => Storage): PageStorage {
  return {
    get(key) {
      try {
        return storage().getItem(key);
      } catch {
        return null;
      }
    },
    set(key, value) {
      try {
        storage().setItem(key, value);
        return true;
      } catch {
        return false;
      }
    },
  };
}

export const browserStorage = guarded(() => localStorage);

/** Outlives a reload, but not the tab. */
export const tabStorage = guarded(() => sessionStorage);
