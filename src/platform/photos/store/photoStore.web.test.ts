/*
 * Checks how long a photo's blob address can be read, with maps in place of IndexedDB. Two copies
 * to one uri must leave two live addresses, and clearing must revoke both, including the one that
 * was already replaced.
 */
import { resolveObjectURL } from 'node:buffer';
import { expect, test, vi } from 'vitest';
import { photoStore } from './photoStore.web';

type Store = Map<string, unknown>;

// Each call gives a new map, so the photos and the notes on cache use stay apart.
vi.mock('../../storage/browser/idbStore', () => ({ createIdbStore: (): Store => new Map() }));
vi.mock('idb-keyval', () => ({
  get: async (key: string, store: Store) => store.get(key),
  set: async (key: string, value: unknown, store: Store) => void store.set(key, value),
  del: async (key: string, store: Store) => void store.delete(key),
  entries: async (store: Store) => [...store],
  clear: async (store: Store) => store.clear(),
}));

/**
 * Undefined at once when the address is revoked, which is why the last check awaits nothing.
 */
const shownAt = (address: string) => resolveObjectURL(address)?.text();

test('an address that a screen was given outlives a second download of its photo, but not an erasure', async () => {
  const uri = photoStore.uriOf('cached', 'lunch.jpg');
  await photoStore.copy('data:image/jpeg,first', uri);
  const first = await photoStore.address(uri);
  await photoStore.copy('data:image/jpeg,second', uri);
  const second = await photoStore.address(uri);
  expect([await shownAt(first), await shownAt(second)]).toEqual(['first', 'second']);

  await photoStore.clear();
  expect([shownAt(first), shownAt(second)]).toEqual([undefined, undefined]);
});
