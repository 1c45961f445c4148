/*
 * Checks where requests go, which credentials they carry and when they are given up. The header
 * tests read the requests that a scripted service records, while the time-out tests put their own
 * `fetch` in place and move a fake clock.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { secrets } from '@/platform/storage/secrets';
import { apiPath, PROD_API_ORIGIN, resolveApiOrigin } from './address';
import { adminFetch, setAdminToken } from './admin';
import { cloudFetch, fetchPublicJson } from './client';
import { writeSessionToken } from './session';
import { scriptService } from './testing/scriptedService';

/**
 * Iterating over `Headers` yields lower-case names, hence the lower-case keys expected below.
 */
const headersOf = (sent: Request[]) => sent.map(({ headers }) => Object.fromEntries(headers));

// In turn: spaces and the closing slash are trimmed, "/api" isn't doubled, a blank setting counts
// as none, and the web without a setting gets a path relative to the page.
test.each([
  [' https://a.test/ ', 'web', 'api/auth', 'https://a.test/api/auth'],
  ['https://a.test/api', 'android', '/api/sync?v=2', 'https://a.test/api/sync?v=2'],
  [' ', 'android', '/api/auth', `${PROD_API_ORIGIN}/api/auth`],
  [undefined, 'web', '/api/auth', '/api/auth'],
] as const)('with the setting %j on %s, %s is at %s', (configured, platform, path, address) => {
  expect(apiPath(resolveApiOrigin(configured, false, platform), path)).toBe(address);
});

test("a request carries the session and a body's type, unless the caller sets its own", async () => {
  await writeSessionToken('secret');
  const sent = scriptService(new Response(), new Response(), new Response());

  await cloudFetch('/api/a');
  await cloudFetch('/api/a', { method: 'POST', body: '{}' });
  // The names are in lower case on purpose: `Headers` ignores case, so they replace the defaults
  // instead of adding to them.
  await cloudFetch('/api/a', { method: 'PUT', body: 'a', headers: { 'content-type': 'a/b', authorization: 'own' } });

  expect(headersOf(sent)).toEqual([
    { authorization: 'Bearer secret' },
    { authorization: 'Bearer secret', 'content-type': 'application/json' },
    { authorization: 'own', 'content-type': 'a/b' },
  ]);
});

test('a request goes out without the session when the secure store fails', async () => {
  vi.spyOn(secrets, 'get').mockRejectedValue(new Error('keystore'));
  const sent = scriptService(new Response());

  await cloudFetch('/api/a');
  expect(headersOf(sent)).toEqual([{}]);
});

test("an admin request carries the admin's token and never the user's", async () => {
  await writeSessionToken('secret');
  const sent = scriptService(new Response(), new Response());

  // Sent before any admin token is set, so the header must be missing and not filled with the
  // user's token.
  await adminFetch('/api/admin');
  setAdminToken('admin');
  await adminFetch('/api/admin');

  expect(sent.map(({ headers }) => headers.get('Authorization'))).toEqual([null, 'Bearer admin']);
});

describe('the time-out', () => {
  afterEach(() => {
    vi.useRealTimers();
  });

  // The limit is 30,000 ms, so the first two rows lie 1 ms on either side of it. The third waits
  // well beyond it.
  test.each([
    ['aborts a request without a reply', 30_001, {}, true],
    ['ends when the reply has begun', 29_999, {}, false],
    ['does not apply to a caller with its own signal', 45_000, { signal: new AbortController().signal }, false],
  ])('%s', async (_, replyAfterMs, options, aborted) => {
    vi.useFakeTimers();
    // Ignores its signal and replies regardless, so the test reads the signal's state instead of
    // waiting for a rejection.
    const send = vi.fn((_url: string, _options: RequestInit) => new Promise((done) => setTimeout(done, replyAfterMs)));
    vi.stubGlobal('fetch', send);

    // Both start together: the request can't settle until the clock moves. The 120,000 ms outlast
    // every reply above.
    await Promise.all([cloudFetch('/api/a', options), vi.advanceTimersByTimeAsync(120_000)]);
    expect(send.mock.lastCall?.[1].signal?.aborted).toBe(aborted);
  });

  test.each([fetchPublicJson, adminFetch])('also ends a request of %o', async (request) => {
    vi.useFakeTimers();
    // Never replies, and fails just when its signal aborts, so a request without a time-out would
    // hang.
    vi.stubGlobal(
      'fetch',
      (_url: string, { signal }: RequestInit) =>
        new Promise((_, fail) => signal?.addEventListener('abort', () => fail(signal.reason))),
    );

    // The expectation is attached before the clock moves, so the rejection has a handler. An admin
    // request waits the full 120,000 ms, the public one 30,000.
    await Promise.all([expect(request('/api/a')).rejects.toThrow('aborted'), vi.advanceTimersByTimeAsync(120_000)]);
  });
});
