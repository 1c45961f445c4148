import { set } from 'idb-keyval';
import { expect, test, vi } from 'vitest';
import { createIdbStore } from './idbStore';

/** As in WebKit: a transaction ends only when it is committed, and then completes even if its write has failed. */
const transaction = Object.assign(new EventTarget(), {
  error: null as Error | null,
  oncomplete() {},
  commit() {
    if (this.error) transaction.dispatchEvent(new Event('error'));
    this.oncomplete();
  },
});

vi.mock('idb-keyval', async (original) => ({
  ...(await original()),
  createStore: () => (_mode: string, request: (store: object) => unknown) => request({ transaction, put() {} }),
}));

test('a write is committed at once, and its failure after that is reported', async () => {
  const store = createIdbStore('database', 'values');
  await set('key', 'value', store);

  transaction.error = new Error('Full');
  await expect(set('key', 'value', store)).rejects.toThrow('Full');
});
