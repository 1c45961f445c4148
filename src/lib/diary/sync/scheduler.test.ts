/*
 * Drives the scheduler on a fake clock with the push itself replaced, so that only the timing is
 * under test. Each test launches its own scheduler, moves the clock and compares the seconds at
 * which pushes started. Together they cover the joining of bursts, the follow-up to a running
 * push, the back-off, the notice to the screens and the end of a session.
 */
import { afterEach, expect, test, vi } from 'vitest';

/**
 * The mock's factory runs before ordinary constants are set, so the function it hands out has to
 * be hoisted too.
 */
const { sendChanges } = vi.hoisted(() => ({ sendChanges: vi.fn<() => Promise<void>>() }));
vi.mock('./push', () => ({ sendChanges }));

/** A fresh scheduler with somebody signed in. Each push is noted by the second in which it starts. */
async function launch(push: () => Promise<void> = async () => {}) {
  // The timer, the running push and the back-off live in module variables and would leak from one
  // test into the next. The account is imported after the reset as well, so that it is the same
  // store that the scheduler reads.
  vi.resetModules();
  const scheduler = await import('./scheduler');
  const { useAccount } = await import('@/state/account');
  useAccount.getState().setAccount({ user: { id: 'u1', name: 'Eleni' } });
  vi.useFakeTimers({ now: 0 });
  const starts: number[] = [];
  sendChanges.mockImplementation(() => {
    starts.push(Date.now() / 1000);
    return push();
  });
  return { ...scheduler, useAccount, starts };
}

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const offline = () => Promise.reject(new Error('offline'));

afterEach(() => void vi.useRealTimers());

test('a burst of changes makes one push, and none once it is cancelled or nobody is signed in', async () => {
  const { syncMealToCloud, cancelPushes, pushCloudNow, useAccount, starts } = await launch();
  syncMealToCloud('lunch');
  await pass(1);
  syncMealToCloud('dinner');
  await pass(10);

  syncMealToCloud('lunch');
  cancelPushes();
  await pass(10);
  useAccount.getState().endSession();
  syncMealToCloud('lunch');
  await Promise.all([pushCloudNow(), pass(10)]);
  // The timer set at 0 would have fired at 1.4; the second change at 1 replaces it, and 1 + 1.4 =
  // 2.4.
  expect(starts).toEqual([2.4]);
});

test('pushes asked for while one runs make one more, right after it', async () => {
  const { pushCloudNow, pushSettled, starts } = await launch(() => new Promise((done) => setTimeout(done, 5000)));
  void pushCloudNow();
  // Both calls find a push running, so they return at once and together ask for a single further
  // one.
  await Promise.all([pushCloudNow(), pushCloudNow()]);
  const settledAt = pushSettled().then(Date.now);
  await pass(60);
  expect(await settledAt).toBe(5000);
  expect(starts).toEqual([0, expect.closeTo(5, 1)]);
});

test('a failing push waits twice as long each time, up to five minutes, and afresh after a success', async () => {
  const { scheduleCloudPush, starts } = await launch(offline);
  scheduleCloudPush(0);
  await pass(1100);
  // The gaps are 15, 30, 60, 120 and 240 seconds; the next doubling, 480, is cut to 300 and stays
  // there.
  expect(starts).toEqual([0, 15, 45, 105, 225, 465, 765, 1065]);

  // This success takes the retry due at 1365. It bypasses the implementation that notes starts, so
  // the list goes on at index 8 with the push at 2000, and the wait after that is 15 again.
  sendChanges.mockResolvedValueOnce();
  await pass(900);
  scheduleCloudPush(0);
  await pass(20);
  expect(starts.slice(8)).toEqual([2000, 2015]);
});

test('the screens hear of a push whose replies have brought a month, even if it fails after that', async () => {
  const { pushCloudNow, whenPushed, useAccount } = await launch();
  const show = vi.fn();
  whenPushed(show);
  await pushCloudNow();
  expect(show).not.toHaveBeenCalled();

  sendChanges.mockImplementation(() => {
    // A new monthVersions object is the sign that a month came in, and it is compared even when
    // the push fails.
    useAccount.getState().setAccount({ monthVersions: { '2025-03': 'v2' } });
    return offline();
  });
  await pushCloudNow().catch(() => {});
  expect(show).toHaveBeenCalledOnce();
});

test('a push that was started directly fails to its caller, and is not tried again', async () => {
  const { pushCloudNow } = await launch(offline);
  await expect(pushCloudNow()).rejects.toThrow('offline');
  expect(vi.getTimerCount()).toBe(0);
});

test('the end of the session stops the retries', async () => {
  const { scheduleCloudPush, useAccount } = await launch();
  const { SessionEndedError } = await import('@/lib/cloud/failure');
  sendChanges.mockRejectedValue(new SessionEndedError());
  scheduleCloudPush(0);
  await pass(1);
  expect(useAccount.getState().user).toBeNull();
  // A back-off would have left a timer behind.
  expect(vi.getTimerCount()).toBe(0);
});
