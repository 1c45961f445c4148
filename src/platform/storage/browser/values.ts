import { createIdbStore } from './idbStore';

/** IndexedDB, because a cached catalog alone overflows local storage. */
export const values = createIdbStore('velmaris', 'values');
