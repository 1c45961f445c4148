/*
 * Drives the analysis queue against a scripted `fetch`. A typical test opens a diary with queued
 * meals, lists the service's answers in the order of use, drains, and then looks at the statuses
 * or at the requests sent. The queue's memory of held-up meals lives in its module and outlasts a
 * test, so an id that was held up in one test is still known in the next.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import type { Meal } from '@/lib/meal/records';
import { aMeal } from '@/lib/meal/testing/meals';
import { MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import { setForeground } from '@/platform/app/foreground.fake';
import { getRepository } from '../store/openRepository';
import { drainAnalysisQueue, watchAnalysisQueue } from './analysisQueue';
import { retryAnalysis } from './runAnalysis';
import { openDiary, seeing } from './testing/diary';

// Brings real time back even after a test that failed with the clock faked.
afterEach(() => void vi.useRealTimers());

/**
 * The hour needs two digits, as it goes into the ISO time unpadded. The notes give the reading
 * something to work from.
 */
function queued(hour: number, fields: Partial<Meal> = {}): Meal {
  return aMeal({
    id: `at-${hour}`,
    loggedAt: `2025-03-14T${hour}:00:00.000Z`,
    status: 'queued',
    notes: 'a soup',
    ...fields,
  });
}

async function statusesOldestFirst(): Promise<string[]> {
  const meals = await getRepository().listMealsByDate('2025-03-14');
  // The repository lists the newest meal first, hence the reversal.
  return meals.map((meal) => meal.status).reverse();
}

test('the queue is read oldest first, past a failed reading, until the service is unavailable', async () => {
  // Stored newest first, so that the order of reading can't come from the order of insertion.
  const { queryClient } = await openDiary(queued(13), queued(12), queued(11), queued(10));
  const sent = scriptService(seeing(['Soup']), refusal(400), refusal(503));

  // The refused reading counts as well, because it left the queue. The 503 met `at-12` and ended
  // the drain, so `at-13` was never asked about.
  expect(await drainAnalysisQueue(queryClient)).toBe(2);

  expect(await statusesOldestFirst()).toEqual(['logged', 'needs_manual', 'queued', 'queued']);
  expect(sent).toHaveLength(3);
});

test('a retry that finds the service still unavailable leaves the meal as it was, stamp and all', async () => {
  const { repository, queryClient } = await openDiary(queued(10));
  scriptService(refusal(503));

  await drainAnalysisQueue(queryClient);

  // Compares the whole record, so a renewed stamp fails the test even if the status is `queued`
  // again.
  expect(await repository.getMeal('at-10')).toEqual(queued(10));
});

test('meals that always time out hold up no other for good', async () => {
  const { queryClient } = await openDiary(
    queued(16, { notes: 'a stone' }),
    queued(17, { notes: 'a stone' }),
    queued(18),
  );
  const sent = scriptService(refusal(503), refusal(503), seeing(['Soup']), refusal(503));

  // The first drain stops at `at-16` and the second, which puts that one last, at `at-17`. The
  // third reads `at-18` and comes back to `at-16`, the meal held up longest. These quick failures
  // bring no rest, only a later turn.
  for (let drains = 0; drains < 3; drains++) await drainAnalysisQueue(queryClient);

  const asked = await Promise.all(sent.map(async (request) => (await request.json()).mealId));
  expect(asked).toEqual(['at-16', 'at-17', 'at-18', 'at-16']);
  expect(await statusesOldestFirst()).toEqual(['queued', 'queued', 'logged']);
});

// At 50 seconds every failure counts as slow, so the rests grow to 1, 3, 7, 15 and 31 minutes and
// the tries fall in rounds 0, 1, 4, 11, 26 and 57: six in all. At 0 seconds the rest stays zero,
// and each of the 60 rounds tries.
test.each([
  ['times out is tried ever more rarely', 50, 6],
  ['finds no connection is tried every minute', 0, 60],
])('a meal that %s', async (_case, seconds, triesInAnHour) => {
  const { queryClient } = await openDiary(queued(10, { id: `after-${seconds}` }));
  // The queue measures tries and rests with `Date` alone, so timers can stay real.
  vi.useFakeTimers({ toFake: ['Date'] });
  const pass = (ms: number) => vi.setSystemTime(Date.now() + ms);
  const fetched = vi.fn(async () => {
    // The clock moves while the request is out, which is what makes the failure slow.
    pass(seconds * SECOND_MS);
    return refusal(503);
  });
  vi.stubGlobal('fetch', fetched);

  for (let minute = 0; minute < 60; minute++) {
    await drainAnalysisQueue(queryClient);
    pass(MINUTE_MS);
  }

  expect(fetched).toHaveBeenCalledTimes(triesInAnHour);
});

test('a meal with nothing to be read from holds up no other', async () => {
  const lostPhoto = queued(10, { notes: null, photoLocalUri: 'file:///gone.jpg' });
  const { queryClient } = await openDiary(lostPhoto, queued(11, { notes: null }), queued(12));
  scriptService(seeing(['Soup']));

  // The two older meals come first but use up no answer and aren't counted, so the only reply is
  // left for `at-12`.
  expect(await drainAnalysisQueue(queryClient)).toBe(1);

  expect(await statusesOldestFirst()).toEqual(['queued', 'queued', 'logged']);
});

test.each([
  ['its photo in the cloud', new Response(new Uint8Array([1, 2, 3])), { photoDataUrl: 'data:image/jpeg;base64,AQID' }],
  ['its notes when the download fails', new Error('offline'), { description: 'a soup' }],
])('a meal whose photo has left the device is read from %s', async (_case, download, request) => {
  const { queryClient } = await openDiary(queued(10, { photoRemotePath: 'at-10' }));
  const sent = scriptService(download, seeing(['Soup']));

  expect(await drainAnalysisQueue(queryClient)).toBe(1);

  // The first request is the download, the second the reading. Bytes 1, 2, 3 are `AQID` in base64,
  // and the type falls back to JPEG because the reply names none.
  expect(await sent[1]?.json()).toMatchObject(request);
});

test('a meal is read once, however many ask at the same time', async () => {
  const { queryClient } = await openDiary(queued(10));
  const sent = scriptService(seeing(['Soup']));

  // The second drain gives up at once, as the first sets `draining` before it awaits anything. A
  // second reading would show up in `sent`.
  await Promise.all([
    drainAnalysisQueue(queryClient),
    drainAnalysisQueue(queryClient),
    retryAnalysis('at-10', queryClient),
    retryAnalysis('at-10', queryClient),
  ]);

  expect(sent).toHaveLength(1);
  expect(await statusesOldestFirst()).toEqual(['logged']);
});

test('a failing diary pauses the queue only until the next drain', async () => {
  const { repository, queryClient, warned } = await openDiary(queued(10));
  scriptService(seeing(['Soup']));
  vi.spyOn(repository, 'getMeal').mockRejectedValueOnce(new Error('disk full'));

  expect(await drainAnalysisQueue(queryClient)).toBe(0);
  expect(warned).toHaveBeenCalledWith('analysis queue paused', new Error('disk full'));
  // Succeeds only if the failed drain has cleared `draining` on its way out.
  expect(await drainAnalysisQueue(queryClient)).toBe(1);
});

test('the watcher drains at once, every minute in the foreground and on a return to it', async () => {
  const { repository, queryClient } = await openDiary();
  // With an empty queue a drain lists the ids once and stops, so the calls count the drains.
  const listed = vi.spyOn(repository, 'listQueuedMealIds');
  // Must come before the watcher starts, or its interval would run on real time.
  vi.useFakeTimers();
  const drainsAfter = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    return listed.mock.calls.length;
  };

  const stop = watchAnalysisQueue(queryClient);
  expect([await drainsAfter(0), await drainsAfter(MINUTE_MS)]).toEqual([1, 2]);
  setForeground(false);
  expect(await drainsAfter(MINUTE_MS)).toBe(2);
  setForeground(true);
  expect(await drainsAfter(0)).toBe(3);
  stop();
  setForeground(true);
  expect(await drainsAfter(MINUTE_MS)).toBe(3);
});
