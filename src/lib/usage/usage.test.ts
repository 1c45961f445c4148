/*
 * Runs event tracking and app-open reports against a scripted service on fake timers. Each test
 * launches its own copy of the modules, scripts the replies in the order they will be used, then
 * moves the clock and looks at the requests sent. Batches, retries and visits are thus checked by
 * what reaches the service and when.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { MINUTE_MS } from '@/lib/time/instant';
import type { UsageEvent } from './events';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * One response for each request, since a body can be read only once.
 */
const accepted = (count: number) => Array.from({ length: count }, () => Response.json({ ok: true }));

/**
 * The queue, its timer, the time of the last report and the device id live in module variables, so
 * a test needs fresh modules. The fakes are imported after the reset too, to be the same instances
 * that the tracked code uses.
 */
async function launch() {
  vi.resetModules();
  return {
    ...(await import('./track')),
    ...(await import('./appOpens')),
    ...(await import('@/lib/cloud/session')),
    ...(await import('@/platform/app/build.fake')),
    ...(await import('@/platform/app/foreground.fake')),
    ...(await import('@/platform/storage/keyValue.fake')),
    ...(await import('@/platform/storage/secrets.fake')),
  };
}

/** The `n` of each event, batch by batch. */
async function numbersIn(sent: Request[]) {
  const bodies: { events: UsageEvent[] }[] = await Promise.all(sent.map((request) => request.json()));
  return bodies.map(({ events }) => events.map(({ props }) => props.n));
}

test('events go out 15 s after the first of them, cleaned, under the stored device id', async () => {
  const { track, storedValues } = await launch();
  storedValues.set('velmaris.device', 'device-1');
  const sent = scriptService(...accepted(1));
  const at = new Date().toISOString();

  track('search', { query: 'x'.repeat(250), results: 0, ok: false, food: '', foodId: null });
  await vi.advanceTimersByTimeAsync(14_999);
  // One millisecond before the flush: a later event joins the waiting batch and does not restart
  // its 15 s.
  track('app_open');
  expect(sent).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);

  expect(await sent[0]?.json()).toEqual({
    device: 'device-1',
    platform: 'android',
    appVersion: '1.0.0',
    events: [
      { name: 'search', at, props: { query: 'x'.repeat(200), results: 0, ok: false } },
      { name: 'app_open', at: expect.any(String), props: {} },
    ],
  });
});

// The 50th event takes 1 to 50 out of the queue before the loop goes on. The 550 that follow find
// a flush under way and wait; the limit of 500 drops 51 to 100, which leaves 101 to 600.
test('the 50th event sends at once, and of those that wait behind it the newest 500 are kept', async () => {
  const { track } = await launch();
  const sent = scriptService(...accepted(2));

  for (let n = 1; n <= 600; n++) track('screen', { n });
  await vi.advanceTimersByTimeAsync(0);
  expect(sent).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(15_000);

  const spans = (await numbersIn(sent)).map((numbers) => [numbers[0], numbers.at(-1)]);
  expect(spans).toEqual([
    [1, 50],
    [101, 600],
  ]);
});

// Event 1 fails offline and returns to the queue ahead of 2. When both are refused, 1 has had its
// second try and is dropped, while 2 has had only its first and goes out alone.
test('a failed batch is sent once more, ahead of later events, and then given up', async () => {
  const { track, flushEvents } = await launch();
  const sent = scriptService(new Error('offline'), refusal(500), ...accepted(1));

  track('screen', { n: 1 });
  const flushed = flushEvents();
  track('screen', { n: 2 });
  await flushed;
  // Long enough for both later attempts, which follow 15 s after each failure.
  await vi.advanceTimersByTimeAsync(MINUTE_MS);

  expect(await numbersIn(sent)).toEqual([[1], [1, 2], [2]]);
});

test('a page that is closing sends its events as its user, without waiting for storage', async () => {
  const { track, watchEventFlush, writeSessionToken, build, setForeground, keyValue, secrets } = await launch();
  Object.assign(build, { platform: 'web', apiUrl: 'http://localhost' });
  const sent = scriptService(...accepted(1));
  await writeSessionToken('token');
  watchEventFlush();
  // Lets the device id that `watchEventFlush` asks for arrive from storage.
  await vi.advanceTimersByTimeAsync(0);

  // From here a read from either store never settles, so the request can go out only with an id
  // and a token already in memory.
  for (const store of [keyValue, secrets]) vi.spyOn(store, 'get').mockReturnValue(new Promise(() => {}));
  track('screen');
  setForeground(false);
  await vi.advanceTimersByTimeAsync(0);

  expect(sent[0]?.keepalive).toBe(true);
  expect(sent[0]?.headers.get('Authorization')).toBe('Bearer token');
  expect(await sent[0]?.json()).toMatchObject({ platform: 'web' });
});

// The first report fails offline but still starts the half hour, so the return after 29 minutes
// sends nothing. One minute later exactly 30 have passed, which is enough.
test('an app open is reported 3 s after the start, and again only on a return after half an hour', async () => {
  const { watchAppOpens, setForeground } = await launch();
  const sent = scriptService(new Error('offline'), ...accepted(3));
  const stop = watchAppOpens();
  const reportsAfter = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    // Tracked events go to the same service, so reports are told apart by their address.
    return sent.filter(({ url }) => url.endsWith('/api/activity')).length;
  };
  const reportsOnReturnAfter = async (minutes: number) => {
    await vi.advanceTimersByTimeAsync(minutes * MINUTE_MS);
    setForeground(true);
    return reportsAfter(0);
  };

  expect([await reportsAfter(2999), await reportsAfter(1)]).toEqual([0, 1]);
  expect([await reportsOnReturnAfter(29), await reportsOnReturnAfter(1)]).toEqual([1, 2]);
  stop();
  expect(await reportsOnReturnAfter(60)).toBe(2);
  expect(await sent[1]?.json()).toMatchObject({ events: [{ name: 'app_open' }] });
});
