/*
 * Tests the two ways of catching up: the pull on returning to the app, which is limited in time,
 * and the full refresh, which must survive a failing part. The diary's queue, pull and scheduler
 * are mocked, so that their calls can be counted and made to fail. The clock is fake, because the
 * limit compares times from `Date.now()`.
 */
import { QueryClient } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { drainAnalysisQueue } from '@/lib/diary/actions/analysisQueue';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { pushCloudNow, scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { useAccount } from '@/state/account';
import { pullOnReturn } from './pullOnReturn';
import { refreshEverything } from './refreshEverything';

vi.mock('@/lib/diary/actions/analysisQueue');
vi.mock('@/lib/diary/sync/pull');
vi.mock('@/lib/diary/sync/scheduler');

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
});
afterEach(() => vi.useRealTimers());

test('returns pull once a minute, only for a signed-in person, and a failed pull counts too', async () => {
  const queryClient = new QueryClient();
  // With nobody signed in, the function returns before it notes the time. Otherwise the next call,
  // at the same fake moment, would fall inside the gap and not pull.
  await pullOnReturn(queryClient);
  expect(pullAndMergeCloud).not.toHaveBeenCalled();

  useAccount.setState({ user: { id: 'eleni', name: 'Eleni' } });
  vi.mocked(pullAndMergeCloud).mockRejectedValueOnce(new Error('offline'));
  await expect(pullOnReturn(queryClient)).rejects.toThrow('offline');
  // At 59,999 ms the gap is still open by one millisecond, so the count stays at the one failed
  // pull. One more makes 60,000, which is no longer less than the gap.
  vi.advanceTimersByTime(59_999);
  await pullOnReturn(queryClient);
  expect(pullAndMergeCloud).toHaveBeenCalledTimes(1);
  expect(scheduleCloudPush).not.toHaveBeenCalled();

  vi.advanceTimersByTime(1);
  await pullOnReturn(queryClient);
  expect(scheduleCloudPush).toHaveBeenCalledWith(0);
});

test('a refresh whose pull fails pushes nothing, but still reads the queue and renews every query', async () => {
  const queryClient = new QueryClient();
  queryClient.setQueryData(['anything'], 1);
  // The mock has to return a promise, since `refreshEverything` chains the push onto it with
  // `then`. The rejection skips that push, and `allSettled` keeps it from the other work.
  vi.mocked(pullAndMergeCloud).mockRejectedValue(new Error('offline'));

  await refreshEverything(queryClient);
  expect(pushCloudNow).not.toHaveBeenCalled();
  expect(drainAnalysisQueue).toHaveBeenCalled();
  expect(queryClient.getQueryState(['anything'])?.isInvalidated).toBe(true);
});
