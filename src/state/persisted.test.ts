/*
 * Exercises the persisted store against a fake storage: when it loads, when it writes, and what
 * happens if either fails. createStore builds a new store over the same key, which stands for a
 * new launch, while store and stored write and read the saved text directly. Most checks on the
 * text follow a change without waiting, because a save calls the storage within setState.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { keyValue, storedValues } from '@/platform/storage/keyValue.fake';
import { createPersistedStore } from './persisted';

const KEY = 'test.store';

function createStore() {
  return createPersistedStore(
    {
      key: KEY,
      defaults: { count: 0, note: '' },
      // Leaves note out, so a load keeps whatever the state holds for it.
      parse: ({ count }) => (typeof count === 'number' ? { count } : {}),
    },
    () => ({ busy: false }),
  );
}

const store = (state: object) => storedValues.set(KEY, JSON.stringify({ state }));
const stored = () => JSON.parse(storedValues.get(KEY) ?? '{}').state;

beforeEach(() => {
  storedValues.clear();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a change outlives the store, and what lives in memory does not', async () => {
  const first = createStore();
  await first.loaded;
  first.setState({ count: 3, busy: true });
  expect(stored()).toEqual({ count: 3, note: '' });

  const second = createStore();
  // The read answers asynchronously, so a new store shows its defaults first.
  expect([second.hasLoaded(), second.getState().count]).toEqual([false, 0]);
  await second.loaded;
  expect([second.hasLoaded(), second.getState().count]).toEqual([true, 3]);
});

test('neither the load nor a change in memory writes anything', async () => {
  store({ count: 7 });
  const set = vi.spyOn(keyValue, 'set');
  const counter = createStore();
  await counter.loaded;
  counter.setState({ busy: true });
  expect(set).not.toHaveBeenCalled();
});

test('a change before the load waits for it, and loses to the stored fields', async () => {
  store({ count: 7 });
  const counter = createStore();
  counter.setState({ count: 1, note: 'early' });
  // Nothing listens for changes until the load ends, so the early change is not written yet.
  expect(stored()).toEqual({ count: 7 });
  await counter.loaded;
  expect(stored()).toEqual({ count: 7, note: 'early' });
});

test('what a listener changes in answer to a change is saved too', async () => {
  const counter = createStore();
  // Subscribed before the load, so it runs ahead of the saving listener. Its nested change saves
  // both fields, and the outer round then finds nothing new.
  counter.subscribe(({ count, note }) => count > 0 && !note && counter.setState({ note: 'seen' }));
  await counter.loaded;
  counter.setState({ count: 1 });
  expect(stored()).toEqual({ count: 1, note: 'seen' });
});

test.each(['{"state":', 'null', '{"state":[]}'])('loads the defaults from %s', async (text) => {
  storedValues.set(KEY, text);
  const counter = createStore();
  await counter.loaded;
  expect([counter.hasLoaded(), counter.getState().count]).toEqual([true, 0]);
});

test('a read that fails once is tried again', async () => {
  store({ count: 7 });
  // Only the first get rejects; the read's second attempt reaches the stored text.
  vi.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('connection lost'));
  const counter = createStore();
  await counter.loaded;
  expect([counter.isUnread(), counter.getState().count]).toEqual([false, 7]);
});

test('a failed read ends the load, and no change replaces the stored text until it is discarded', async () => {
  store({ count: 7 });
  // Both attempts reject, so the store counts as unread and holds back its writes.
  vi.spyOn(keyValue, 'get').mockRejectedValue(new Error('unavailable'));
  const counter = createStore();
  await counter.loaded;
  counter.setState({ note: 'later' });
  expect([counter.hasLoaded(), stored()]).toEqual([true, { count: 7 }]);

  // Changes were still tracked while unread, so this writes note as well.
  counter.discardUnread();
  expect(stored()).toEqual({ count: 0, note: 'later' });
  counter.setState({ count: 1 });
  expect(stored()).toEqual({ count: 1, note: 'later' });
});

test('the next change makes up for a failed write', async () => {
  const counter = createStore();
  await counter.loaded;
  vi.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('full'));
  counter.setState({ count: 1 });
  // Every write carries all persisted fields, so this one brings the lost count along.
  counter.setState({ note: 'again' });
  expect(stored()).toEqual({ count: 1, note: 'again' });
});
