/*
 * Runs the diary and photo requests against scripted replies, to pin down which failure each
 * caller gets to see. The first tests cover refusals, the form of the month query and the decoding
 * of photos. The last group puts the clock under the test's control and lets a connection hang,
 * before the reply or in the middle of its body, to show that every such wait ends.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { fetchAuthStatus } from '@/lib/cloud/account/auth';
import { SessionEndedError } from '@/lib/cloud/failure';
import { fetchPhotoDataUrl, putPhoto } from '@/lib/cloud/photos';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { fetchMonths, fetchSyncIndex, PushTimedOutError, putMonths } from './requests';

test.each([
  ['Could not load cloud diary', () => fetchSyncIndex()],
  ['Could not load cloud diary', () => fetchMonths(['2025-03'])],
  ['Could not save cloud diary', () => putMonths({ months: {} })],
  ['Could not upload photo', () => putPhoto('meal-1', 'data:')],
])('a 401 ends the session, and another refusal says "%s"', async (message, request) => {
  // The replies are used up in order: the first request meets the 401 and the second the 500.
  scriptService(refusal(401), refusal(500));

  await expect(request()).rejects.toBeInstanceOf(SessionEndedError);
  await expect(request()).rejects.toThrow(message);
});

test('months are asked for in one query value, and none without a request', async () => {
  const sent = scriptService(Response.json({}));

  // The one scripted reply must still be there for the next call, so an empty list may not use it.
  expect(await fetchMonths([])).toEqual({});
  expect(await fetchMonths(['2025-02', '2025-03'])).toEqual({});
  expect(sent.map(({ url }) => new URL(url).search)).toEqual(['?months=2025-02%2C2025-03']);
});

test('a photo arrives whole as a data URL, and a missing one as null', async () => {
  // The length is one more than a multiple of three, so the base64 text ends in padding. Values
  // above 255 wrap round in the array, which gives varied bytes.
  const bytes = Uint8Array.from({ length: 300_001 }, (_, index) => index * 7);
  scriptService(new Response(bytes, { headers: { 'Content-Type': 'image/png' } }), refusal(404));

  expect(await fetchPhotoDataUrl('meal-1')).toBe(`data:image/png;base64,${Buffer.from(bytes).toString('base64')}`);
  expect(await fetchPhotoDataUrl('meal-2')).toBeNull();
});

test('a photo that was cut off is a failure', async () => {
  // The header promises 1000 bytes and 900 arrive, which must not pass for a whole photo.
  scriptService(new Response(new Uint8Array(900), { headers: { 'Content-Length': '1000' } }));
  await expect(fetchPhotoDataUrl('meal-1')).rejects.toThrow('cut off');
});

describe('on a connection that has died', () => {
  afterEach(() => {
    vi.useRealTimers();
  });

  async function expectInTime(request: () => Promise<unknown>, failure: string | typeof PushTimedOutError) {
    vi.useFakeTimers();
    // The expectation has to be attached before the clock moves, or the rejection would come with
    // nobody listening. Two minutes are well beyond the 30 seconds that a push may take.
    await Promise.all([expect(request()).rejects.toThrow(failure), vi.advanceTimersByTimeAsync(120_000)]);
  }

  test("a push counts as timed out, though the phone's failure doesn't say so", async () => {
    // This fetch never answers. It fails only on the abort, and with a plain error, so the signal
    // is the only evidence of a timeout.
    vi.stubGlobal(
      'fetch',
      (_url: string, { signal }: RequestInit) =>
        new Promise((_, fail) => signal?.addEventListener('abort', () => fail(new Error('fetch failed')))),
    );
    await expectInTime(() => putMonths({ months: {} }), PushTimedOutError);
  });

  test.each([
    ['the session', 200, 'stalled', () => fetchAuthStatus()],
    ['a pull', 200, 'stalled', () => fetchSyncIndex()],
    ['a push', 200, 'stalled', () => putMonths({ months: {} })],
    ['a photo', 200, 'stalled', () => fetchPhotoDataUrl('meal-1')],
    ['a refusal', 500, 'Could not upload photo', () => putPhoto('meal-1', 'data:')],
  ])('the body of %s is not waited for without end', async (_, status, message, request) => {
    // A stream without a source neither yields a chunk nor closes: the status arrives at once, but
    // reading the body would hang.
    scriptService(new Response(new ReadableStream(), { status }));
    await expectInTime(request, message);
  });
});
