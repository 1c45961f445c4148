/*
 * Drives the update logic with a fake that is both container and registration, so one object sends
 * the events of both. Tests change its fields, move a version from state to state and compare what
 * was reported. Timers are fake, because an offer is put off by a timeout and a takeover has a
 * time limit.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FakeVersion } from '../testing/versions';
import { applyUpdate, checkForUpdate, type UpdateCheck, watchForUpdate } from './versions';

/** Both the container and its one registration. */
class FakeWorkers extends EventTarget {
  /**
   * An active version by default, so that a find counts as an update. Null makes it a first
   * install.
   */
  active: FakeVersion | null = new FakeVersion('activated');
  installing: FakeVersion | null = null;
  waiting: FakeVersion | null = null;
  update = async () => {};
  /**
   * A field and not a method, so that `Object.assign` can replace it with a failing one as in the
   * first table.
   */
  getRegistration = async () => this;

  findVersion(): FakeVersion {
    const version = new FakeVersion('installing');
    // Set before the event goes out, because the listener reads `installing` from the registration
    // at once.
    this.installing = version;
    this.dispatchEvent(new Event('updatefound'));
    return version;
  }
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test.each([
  ['no registration', { getRegistration: () => Promise.reject() }, ['unavailable']],
  ['a waiting version', { waiting: new FakeVersion() }, ['ready']],
  ['nothing new', {}, ['checking', 'current']],
  ['no connection', { update: () => Promise.reject() }, ['checking', 'failed']],
])('a check that finds %s', async (_, state, phases) => {
  // The `phases` of the table are the whole list in order: a version that already waits gives
  // 'ready' with no 'checking' before it.
  const reported: string[] = [];
  await checkForUpdate(Object.assign(new FakeWorkers(), state), ({ phase }) => reported.push(phase));
  expect(reported).toEqual(phases);
});

test.each([
  ['an update', {}, 'installed', 'ready'],
  ['a broken update', {}, 'redundant', 'failed'],
  ['the first install', { active: null }, 'installed', 'current'],
] as const)('a check follows the download of %s', async (_, state, end, phase) => {
  const workers = Object.assign(new FakeWorkers(), state);
  const version = workers.findVersion();
  const reported: UpdateCheck[] = [];
  const progress = (total: unknown) =>
    workers.dispatchEvent(new MessageEvent('message', { data: { type: 'PRECACHE_PROGRESS', done: 3, total } }));

  const check = checkForUpdate(workers, (step) => reported.push(step));
  // Lets the check get past its awaited lookup, so that it listens for messages before any are
  // sent.
  await vi.runAllTimersAsync();
  // A total that is no finite number is dropped, so this adds no report.
  progress('many');
  progress(12);
  version.become(end);
  await check;
  // By now the listener is gone, so this adds nothing either.
  progress(12);

  // The lengths must match too. Four messages and events lead to three reports: the start with
  // total 0, the one valid count of 3 of 12, and the result.
  expect(reported).toMatchObject([{ total: 0 }, { done: 3, total: 12 }, { phase }]);
});

test.each([
  ['during the watch', true, false, 1],
  ['just before the watch', true, true, 1],
  ['by a page that no worker controls', false, false, 0],
])('a version found %s', async (_, controlled, early, offers) => {
  const workers = new FakeWorkers();
  const onWaiting = vi.fn();
  // Here 'updatefound' has gone by before anyone listens, so the watch has to pick the version up
  // from `installing`.
  const found = early ? workers.findVersion() : null;
  watchForUpdate(workers, () => controlled, onWaiting);
  const version = found ?? workers.findVersion();

  version.become('installed');
  // Set only after the change of state, in the order a browser follows. The offer comes from a
  // timeout and so still sees it.
  workers.waiting = version;
  await vi.runAllTimersAsync();
  expect(onWaiting).toHaveBeenCalledTimes(offers);
});

// The limit is 3000 ms. At 2999 the change of controller comes first and reloads; at 3000 the
// fallback has already run, and the change is ignored.
test.each([
  [2999, 'reload'],
  [3000, 'fallback'],
])('a version that takes over after %i ms leads to the %s alone', (delay, restart) => {
  const container = new EventTarget();
  const version = new FakeVersion();
  const restarts: string[] = [];
  applyUpdate(version, { container, reload: () => restarts.push('reload'), fallback: () => restarts.push('fallback') });
  expect(version.messages).toEqual([{ type: 'SKIP_WAITING' }]);

  vi.advanceTimersByTime(delay);
  container.dispatchEvent(new Event('controllerchange'));
  // In the first case the timeout of the fallback is still due. It must not restart a second time.
  vi.runAllTimers();
  expect(restarts).toEqual([restart]);
});
