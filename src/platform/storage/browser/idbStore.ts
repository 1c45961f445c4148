import { createStore, type UseStore } from 'idb-keyval';
import { isPageOutdated } from '../../page/startAfresh';

/**
 * A store for idb-keyval whose transactions are committed at once. Left to end by itself, a transaction needs its
 * page once more, and one that WebKit has frozen for Back would hold up every later page.
 */
export function createIdbStore(database: string, name: string): UseStore {
  const inTransaction = createStore(database, name);
  return (mode, request) =>
    inTransaction(mode, (store) => {
      if (isPageOutdated()) return new Promise<never>(() => {});
      return new Promise((resolve, reject) => {
        // Once committed, WebKit completes a transaction whose write has failed. Only the request tells.
        store.transaction.addEventListener('error', ({ target }) => reject((target as IDBRequest).error));
        Promise.resolve(request(store)).then(resolve, reject);
        // Safari has it from version 15.
        store.transaction.commit?.();
      });
    });
}
