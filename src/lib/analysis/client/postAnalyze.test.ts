/*
 * Checks how the outcome of a post is sorted into three kinds: service unavailable, readings used
 * up, or a plain error. Replies come from a scripted service, except in the two timeout tests,
 * which pass their own fetcher and a limit of 5 ms. Errors are compared by name and fields, not by
 * class.
 */
import { expect, test } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { isAnalyzeUnavailable, isReadingsUsedUp } from './errors';
import { postAnalyze } from './postAnalyze';

const ADDRESS = 'https://a.test/api/analyze';
const resetsAt = '2025-03-15T00:00:00.000Z';

const unavailable = (message: string) => ({ name: 'AnalyzeUnavailableError', message });
const usedUp = (reason: string, until: string) => ({ name: 'ReadingsUsedUpError', reason, resetsAt: until });

// The refusal code counts only with a 403 or 429, so a 500 that carries it is still an outage. The
// unknown reason "new" falls back to "daily", and a missing reset time to an empty string.
test.each([
  ['no network', new Error('Failed to fetch'), unavailable('Failed to fetch')],
  ['a 408', refusal(408), unavailable('Analyze server 408')],
  ['a 429 from a proxy', new Response('Slow down', { status: 429 }), unavailable('Analyze server 429')],
  ['a 500 with the code of a refusal', refusal(500, { code: 'readings_used_up' }), unavailable('Analyze server 500')],
  ['a refusal', refusal(429, { code: 'readings_used_up', reason: 'busy', resetsAt }), usedUp('busy', resetsAt)],
  ['a bare refusal', refusal(403, { code: 'readings_used_up', reason: 'new' }), usedUp('daily', '')],
  ['another 403', refusal(403, { code: 'blocked' }), { name: 'Error', message: 'Analyze server 403' }],
  ['a 401', refusal(401), { name: 'Error', message: 'Analyze server 401' }],
  ['a page instead of JSON', new Response('<html>'), { name: 'SyntaxError' }],
])('sorts %s', async (_, reply, error) => {
  scriptService(reply);
  await expect(postAnalyze(ADDRESS, {})).rejects.toMatchObject(error);
});

// This fetcher settles only when the signal aborts, so the test would hang if the signal were not
// passed on. The 5 ms round to 0 s in the message.
test('gives up on a service that does not answer', async () => {
  const fetcher: typeof fetch = (_, options) =>
    new Promise((_, reject) => options?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
  await expect(postAnalyze(ADDRESS, {}, { fetcher, timeoutMs: 5 })).rejects.toMatchObject(
    unavailable('Analyze server did not answer in 0 s'),
  );
});

// Here the reply arrives at once but its body never closes, which shows that the time limit covers
// the reading of the body too.
test('gives up on an answer that never ends', async () => {
  const fetcher: typeof fetch = async (_, options) =>
    new Response(
      new ReadableStream({ start: (body) => options?.signal?.addEventListener('abort', () => body.error()) }),
    );
  await expect(postAnalyze(ADDRESS, {}, { fetcher, timeoutMs: 5 })).rejects.toMatchObject(
    unavailable('Analyze server answer was cut off'),
  );
});

// Plain objects with the right name stand for errors whose prototype was lost; null must not
// throw.
test('knows an error that has lost its class', () => {
  const errors = [unavailable('x'), usedUp('daily', ''), new Error('x'), null];
  expect(errors.map(isAnalyzeUnavailable)).toEqual([true, false, false, false]);
  expect(errors.map(isReadingsUsedUp)).toEqual([false, true, false, false]);
});
