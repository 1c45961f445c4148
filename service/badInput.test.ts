import { afterAll, expect, test, vi } from 'vitest';
import { unique } from '@/lib/values/lists';
import { createApp } from './app';
import { type Client, clientAt } from './testing/client';
import { databaseContents } from './testing/contents';
import type { SampleRequest } from './testing/sampleRequest';
import { SAMPLE_REQUESTS } from './testing/sampleRequests';
import { startScriptedFoodDatabase } from './testing/scripted/scriptedFoodDatabase';
import { startScriptedModel } from './testing/scripted/scriptedModel';
import { startTestService } from './testing/service';
import { type Attempt, intact, malformed, odd, oversize } from './testing/spoiled';

// One test sends many requests in a row, so each may take two minutes.
vi.setConfig({ testTimeout: 120_000 });

const [model, foodDatabase] = await Promise.all([startScriptedModel(), startScriptedFoodDatabase()]);
model.answer({ items: [] });
const service = await startTestService({ ...model.settings, ...foodDatabase.settings });
afterAll(() => Promise.all([service.close(), model.close(), foodDatabase.close()]));

/**
 * A `Map` keeps the last value set for a key, so a route with several samples is represented by
 * its last one.
 */
const ONE_A_ROUTE = [...new Map(SAMPLE_REQUESTS.map((sample) => [sample.route, sample])).values()];
const WITH_BODY = ONE_A_ROUTE.filter((sample) => sample.body);
const FOR_PEOPLE = SAMPLE_REQUESTS.filter((sample) => sample.access === 'person');
const FOR_ADMINS = SAMPLE_REQUESTS.filter((sample) => sample.access === 'admin');
/**
 * The routes an admin may still use while the one-time password has to be changed.
 */
const OPEN_ON_ONE_TIME_PASSWORD = ['GET /api/admin/me', 'POST /api/admin/password'];

function callerFor({ access }: SampleRequest): Promise<Client> {
  return access === 'admin' ? service.signInAdmin() : service.signIn({ invites: 1 });
}

/**
 * `init` is spread last so that a test can replace the body, as the oversize test does with a
 * stream.
 */
function send(client: Client, { route }: SampleRequest, attempt: Attempt, init?: object): Promise<Response> {
  const [method, path] = route.split(' ');
  const { query, body, contentType = 'application/json' } = attempt;
  const headers = { 'Content-Type': contentType };
  return client.fetch(`${path}?${new URLSearchParams(query)}`, { method, headers, body, ...init });
}

/**
 * The status is matched as text, so the default accepts any 4xx. `fault` names the failing variant
 * in the test's output.
 */
async function expectRefusal(reply: Response, fault: string, status = /^4/): Promise<void> {
  expect(String(reply.status), fault).toMatch(status);
  expect(await reply.json(), fault).toMatchObject({ error: expect.any(String) });
}

/**
 * Callers must be signed in before this runs, or the rows that creates would count as a change.
 * `limit_counts` is left out of the comparison because refused requests are counted too.
 */
async function expectNoChange(requests: () => Promise<void>): Promise<void> {
  const before = await databaseContents(service.db);
  await requests();
  expect(await databaseContents(service.db)).toEqual({ ...before, limit_counts: expect.anything() });
}

test('every registered route has a sample request', () => {
  // Paths ending in `*` are the middleware and the catch-all, which are no routes of their own.
  const registered = createApp(service.services)
    .routes.filter(({ path }) => path.startsWith('/api/') && !path.endsWith('*'))
    .map(({ method, path }) => `${method} ${path}`);
  expect(ONE_A_ROUTE.map(({ route }) => route).sort()).toEqual(unique(registered).sort());
});

test('an unknown route is a failure in JSON, never the web page', async () => {
  await expectRefusal(await service.visitor.fetch('/api/nothing'), 'path', /404/);
  // The path exists but not with this method, so it ends at the same catch-all and gives 404, not
  // 405.
  await expectRefusal(await service.visitor.fetch('/api/sync', { method: 'PATCH' }), 'method', /404/);
});

test.each(SAMPLE_REQUESTS)('$route refuses malformed input and changes nothing', async (sample) => {
  const caller = await callerFor(sample);
  await expectNoChange(async () => {
    for (const attempt of malformed(sample)) await expectRefusal(await send(caller, sample, attempt), attempt.fault);
  });
  // Otherwise the refusals above would prove nothing.
  expect((await send(caller, sample, intact(sample))).status).not.toBe(400);
});

test.each(SAMPLE_REQUESTS)('$route trips over no odd value', async (sample) => {
  const caller = await callerFor(sample);
  for (const attempt of odd(sample)) {
    const reply = await send(caller, sample, attempt);
    // The reply's text goes into the message, so a failure shows what the service said.
    expect(reply.status, `${attempt.fault}: ${await reply.text()}`).toBeLessThan(500);
  }
});

test.each(WITH_BODY)('$route refuses an oversize body, announced or not', async (sample) => {
  const caller = await callerFor(sample);
  const large = oversize(sample);
  await expectNoChange(async () => {
    // The first body has a known size, which can be announced in `Content-Length`. The stream has
    // none, so the service must notice the excess while reading. `fetch` demands `duplex: 'half'`
    // for a stream.
    for (const body of [large, large.stream()]) {
      await expectRefusal(await send(caller, sample, intact(sample), { body, duplex: 'half' }), 'size', /413/);
    }
  });
});

test.each(FOR_PEOPLE)('$route refuses a missing or dead token and changes nothing', async (sample) => {
  const signedOut = await service.signIn();
  await signedOut.post('/api/auth', { action: 'signout' });
  // The forged token never existed, while that of `signedOut` was once valid. The admin is signed
  // in, but an admin's session is not a person's.
  const callers = {
    visitor: service.visitor,
    forged: clientAt(service.url, 'forged'),
    inactive: await service.signIn({ inactive: true }),
    signedOut,
    admin: await service.signInAdmin(),
  };
  await expectNoChange(async () => {
    for (const [who, caller] of Object.entries(callers)) {
      await expectRefusal(await send(caller, sample, intact(sample)), who, /401/);
    }
  });
});

test.each(FOR_ADMINS)('$route is refused to all but an admin, and changes nothing', async (sample) => {
  const signedOut = await service.signInAdmin();
  await signedOut.post('/api/admin/logout');
  // The person below signs in with an admin's address, which must not open the admin routes.
  const { email } = await service.signInAdmin();
  const callers = {
    visitor: service.visitor,
    forged: clientAt(service.url, 'forged'),
    person: await service.signIn({ email }),
    disabled: await service.signInAdmin({ disabled: true }),
    signedOut,
  };
  // Has a live session and is therefore refused with 403 instead of 401, so it stays out of
  // `callers`.
  const newcomer = await service.signInAdmin({ mustChange: true });
  await expectNoChange(async () => {
    for (const [who, caller] of Object.entries(callers)) {
      await expectRefusal(await send(caller, sample, intact(sample)), who, /401/);
    }
    // Leaves only the callback: the comparison of the database still follows.
    if (OPEN_ON_ONE_TIME_PASSWORD.includes(sample.route)) return;
    await expectRefusal(await send(newcomer, sample, intact(sample)), 'one-time password', /403/);
  });
});
