/*
 * Tests when a found version may restart the web app: only around an arrival, not again soon after
 * a restart, and once for an unknown path. Fake timers move the clock that these rules compare, so
 * each limit is tried right at its edge.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setForeground } from '@/platform/app/foreground.fake';
import { FakeVersion } from '@/platform/testing/versions';
import { webUpdates } from '@/platform/updates/webUpdates';
import { startAutoUpdate } from './autoUpdate';
import { retryUnknownAddress } from './retryUnknownAddress';
import { useAppUpdate } from './useAppUpdate';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/**
 * A number lets that many milliseconds pass.
 */
type Step = number | 'leave' | 'return' | 'found' | 'draft';

// Both limits are exact: 4999 ms after arriving still restarts and 5000 does not, while an absence
// of 30,000 ms counts as long and 29,000 does not. A short absence or an open draft leaves the old
// arrival time in place, so a version found right after the return comes too late.
test.each<[string, Step[], number]>([
  ['at the start', [4999, 'found'], 1],
  ['while the app is in use', [5000, 'found', 60_000], 0],
  ['before a short absence', [5000, 'found', 'leave', 29_000, 'return'], 0],
  ['before a long absence', [5000, 'found', 'leave', 30_000, 'return'], 1],
  ['just after a long absence', ['leave', 30_000, 'return', 4999, 'found'], 1],
  ['just after a short absence', ['leave', 29_000, 'return', 'found'], 0],
  ['while a draft is open', [5000, 'draft', 'found', 'leave', 30_000, 'return'], 0],
  ['just after a return to a draft', ['draft', 'leave', 30_000, 'return', 'found'], 0],
])('a version found %s', (_, steps, restarts) => {
  const apply = vi.fn();
  let ready = false;
  let atRest = true;
  // The first arrival is the moment of this call, so it has to come before the steps. The getters
  // read the variables afresh, so later steps can change them.
  const { onReady } = startAutoUpdate({ apply, isReady: () => ready, isAtRest: () => atRest });
  for (const step of steps) {
    if (typeof step === 'number') vi.advanceTimersByTime(step);
    else if (step === 'draft') atRest = false;
    else if (step !== 'found') setForeground(step === 'return');
    else {
      // Staying ready lets a later return apply a version that was found too late for its own
      // arrival.
      ready = true;
      onReady();
    }
  }
  expect(apply).toHaveBeenCalledTimes(restarts);
});

test('within two minutes of a restart there is no quiet one, and a tapped one goes past every cache', async () => {
  const apply = vi.spyOn(webUpdates, 'apply');
  const reloadLatestApp = vi.spyOn(webUpdates, 'reloadLatestApp');
  // Imitates a reloaded page: the store starts anew, while the restart time in the tab's storage
  // stays. Without the reset, applying would still be true and the next call would do nothing.
  const afterRestart = () => {
    useAppUpdate.setState(useAppUpdate.getInitialState());
    useAppUpdate.getState().markReady(new FakeVersion());
    return useAppUpdate.getState();
  };

  await afterRestart().applyQuietly();
  vi.advanceTimersByTime(119_999);
  // One millisecond short of two minutes, so the count of applied versions stays at 1.
  await afterRestart().applyQuietly();
  expect(apply).toHaveBeenCalledTimes(1);
  expect(reloadLatestApp).not.toHaveBeenCalled();

  // A tapped restart skips the quiet guard, but inside the two minutes it reloads instead of
  // applying the version. It also records a new restart time.
  await afterRestart().apply();
  expect(reloadLatestApp).toHaveBeenCalledTimes(1);

  // Exactly two minutes after the tapped restart the guard has ended, so a quiet one applies
  // again.
  vi.advanceTimersByTime(120_000);
  await afterRestart().applyQuietly();
  expect(apply).toHaveBeenCalledTimes(2);
});

test('an unknown path restarts into a waiting version, but only once', async () => {
  vi.spyOn(webUpdates, 'isServedFromCache').mockReturnValue(true);
  vi.spyOn(webUpdates, 'check').mockResolvedValue({ phase: 'ready', waiting: new FakeVersion() });
  const apply = vi.spyOn(webUpdates, 'apply');

  // The first call stores the path before it checks, so the second finds it there and returns
  // false.
  expect([await retryUnknownAddress('/new'), await retryUnknownAddress('/new')]).toEqual([true, false]);
  expect(apply).toHaveBeenCalledTimes(1);
});
