/*
 * Checks the account store through its stored text: what a load accepts, repairs or drops, and how
 * long a start waits for it. Each test has launch build a new store over a chosen read, since the
 * store begins loading as soon as its module is imported.
 */
import { afterEach, expect, test, vi } from 'vitest';

const ELENI = { id: 'u1', name: 'Eleni' };

/** A fresh store whose read of its key answers with the given promise. */
async function launch(text: Promise<string | null>) {
  // Without the reset, the import below would return the store of an earlier test, already loaded.
  vi.resetModules();
  const { keyValue } = await import('@/platform/storage/keyValue');
  // Has to precede the import of the account, which reads its key at once.
  vi.spyOn(keyValue, 'get').mockReturnValue(text);
  return import('./account');
}

afterEach(() => void vi.useRealTimers());

test('a stored account gets its last user from its user, and loses what is damaged', async () => {
  // 5 is no string, so the default null stays; 'none' is no record and falls back to {};
  // signInRequired is not among the parsed fields, so it stays true.
  const state = { user: ELENI, lastSyncAt: 5, monthVersions: 'none', signInRequired: false };
  const { useAccount } = await launch(Promise.resolve(JSON.stringify({ state })));
  await useAccount.loaded;
  const account = useAccount.getState();
  expect(account).toMatchObject({ user: ELENI, lastUserId: 'u1', lastSyncAt: null, signInRequired: true });
  expect(account.monthVersions).toEqual({});
});

test('an account that was stored with a cursor pulls every month again', async () => {
  // The version is valid, yet the mere presence of syncCursor lays the never-synced state over it.
  const state = { user: ELENI, syncCursor: 'then', monthVersions: { '2025-03': '7' } };
  const { useAccount } = await launch(Promise.resolve(JSON.stringify({ state })));
  await useAccount.loaded;
  expect(useAccount.getState().monthVersions).toEqual({});
});

test('the last user outlives the session and the sync state, but not the account', async () => {
  const { useAccount } = await launch(Promise.resolve(null));
  const { setAccount, endSession, resetSyncState, clearAccount } = useAccount.getState();
  setAccount({ user: ELENI, lastSyncAt: 'then' });
  endSession();
  expect(useAccount.getState()).toMatchObject({ user: null, lastUserId: 'u1', lastSyncAt: 'then' });
  resetSyncState();
  expect(useAccount.getState()).toMatchObject({ lastUserId: 'u1', lastSyncAt: null });
  clearAccount();
  expect(useAccount.getState().lastUserId).toBeNull();
});

test('the wait for the account ends with its load and leaves no timer', async () => {
  const { waitForAccountHydration } = await launch(Promise.resolve(null));
  // Faked before the call, so that the timer of the limit is one that can be counted.
  vi.useFakeTimers();
  await waitForAccountHydration();
  expect(vi.getTimerCount()).toBe(0);
});

test('the wait gives up on storage that does not answer', async () => {
  const { waitForAccountHydration } = await launch(new Promise(() => {}));
  vi.useFakeTimers();
  const done = vi.fn();
  void waitForAccountHydration().then(done);
  // The limit is 1500 ms: nothing at 1499, done one later.
  await vi.advanceTimersByTimeAsync(1499);
  expect(done).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalled();
});
