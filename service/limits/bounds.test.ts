/*
 * Checks over real connections how much one person or address can ask of the service: requests and
 * kilobytes a day, the size of a text, a body and a month, and how many requests may run or wait
 * at once. The tests share one service, so each signs in its own people or names its own address,
 * and the stalled requests have to be destroyed for the waiting ones to go on.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { connect } from 'node:net';
import { afterAll, expect, test, vi } from 'vitest';
import type { Meal } from '@/lib/meal/records';
import { DAY_MS } from '@/lib/time/instant';
import type { SignedIn } from '../testing/client';
import { mealOf, pushOf } from '../testing/records';
import { SAMPLE_REQUESTS } from '../testing/sampleRequests';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { dailyLimits } from './bounds';
import { spend } from './limits';

/**
 * Lets a test choose the address that a request seems to come from.
 */
const service = await startTestService({ CLIENT_IP_HEADER: 'X-Forwarded-For' });
afterAll(service.close);

const push = (person: SignedIn, ...meals: Meal[]) => person.put('/api/sync', pushOf(...meals));
const refusal = (status: number, why: string) => ({ status, body: { error: expect.stringContaining(why) } });
/**
 * Notes of 10,000 characters are the longest that are accepted; a test below has 10,001 refused.
 */
const wordy = (id: string, fields?: Partial<Meal>) => mealOf(id, [], { notes: 'x'.repeat(10_000), ...fields });

/** A request whose body never comes. */
async function stall(method: string, path: string, from: Record<string, string>) {
  // With this Expect header the service replies "continue" when it is ready for the body, so
  // awaiting that reply shows that the request has arrived and is being held open.
  const headers = { ...from, 'Content-Type': 'application/json', Expect: '100-continue' };
  // Destroying the request later can raise an error, which would end the test run if nobody
  // listened.
  const stalled = request(service.url + path, { method, headers }).on('error', () => {});
  await once(stalled, 'continue');
  return stalled;
}

test("every signed-in route counts towards the person's day", async () => {
  const person = await service.signIn();
  for (const { route } of SAMPLE_REQUESTS.filter(({ access }) => access === 'person')) {
    const [method = '', path = ''] = route.split(' ');
    const { requests } = dailyLimits(method, path);
    // Uses up the whole limit in one go. Where routes share a limit it is already full the second
    // time, and that refusal is of no interest here.
    await spend(service.db, requests, person.id, requests.max).catch(() => {});
    expect((await person.fetch(path, { method })).status, route).toBe(429);
  }
});

test('a person who has sent too much is told so, can still read and erase, and goes on the next day', async () => {
  const person = await service.signIn();
  const { kilobytes } = dailyLimits('PUT', '/api/sync');
  // Leaves 15 kilobytes, which is room for one wordy meal of some 10 but not for a second.
  await spend(service.db, kilobytes, person.id, kilobytes.max - 15);

  expect((await push(person, wordy('a'))).status).toBe(200);
  expect(await push(person, wordy('b'))).toEqual(refusal(429, '128 MB a day'));
  expect((await person.get('/api/account')).body.meals).toHaveLength(1);
  expect((await person.post('/api/account', { action: 'reset' })).status).toBe(200);
  letTimePass(DAY_MS);
  expect((await push(person, wordy('b'))).status).toBe(200);
});

test('a long text and a body of countless values are refused with the reason', async () => {
  const person = await service.signIn();
  expect(await push(person, wordy('a', { notes: 'x'.repeat(10_001) }))).toEqual(refusal(400, 'notes: longer than'));
  // Only about 1.2 MB of text, so it is the number of values that gets it refused.
  const countless = await person.put('/api/sync', { months: {}, more: Array(600_000).fill(0) });
  expect(countless).toEqual(refusal(413, 'too many values'));
});

test('a full month takes no more, but its meals can be deleted, and it is sent once however often it is named', async () => {
  const person = await service.signIn();
  // About 3.95 million characters of notes still fit in the month, and 30,000 more do not.
  const meals = Array.from({ length: 395 }, (_, n) => wordy(`m${n}`));
  expect((await push(person, ...meals)).status).toBe(200);
  expect(await push(person, wordy('one'), wordy('two'), wordy('three'))).toEqual(refusal(413, '2025-03 is full'));

  const deletedAt = new Date().toISOString();
  // Each meal is sent whole again with a deletion time, so a full month has to accept this
  // although the push is no smaller.
  expect((await push(person, ...meals.map((meal) => ({ ...meal, deletedAt, updatedAt: deletedAt })))).status).toBe(200);
  const pulled = await person.fetch(`/api/sync?months=${Array(12).fill('2025-03')}`);
  // The quotes keep the pattern to the id m0 itself.
  expect((await pulled.text()).match(/"m0"/g)).toHaveLength(1);
});

test("a person's heavy requests take turns, hold up nobody else, and a flood of them is refused", async () => {
  const [person, bystander] = [await service.signIn(), await service.signIn()];
  // Holds the person's turn for heavy requests until it is destroyed; the light request after it
  // is still answered.
  const stalled = await stall('PUT', '/api/sync', { Authorization: `Bearer ${person.token}` });
  expect((await person.get('/api/auth')).status).toBe(200);

  const statuses: number[] = [];
  // Of the 262, 256 wait for their turn and 6 are refused at once. The refusals therefore arrive
  // first, while the stalled request still blocks the rest.
  const flood = Array.from({ length: 262 }, async () => statuses.push((await person.get('/api/sync')).status));
  await vi.waitFor(() => expect(statuses).toEqual(Array(6).fill(429)), 20_000);
  expect((await push(bystander, wordy('a'))).status).toBe(200);

  stalled.destroy();
  await Promise.all(flood);
  expect(statuses.slice(6)).toEqual(Array(256).fill(200));
});

test("a visitor's requests wait for each other, and hold up neither another address nor a person at theirs", async () => {
  const headers = { 'X-Forwarded-For': '203.0.113.7' };
  // These take up all that one address may have open at once, so the next request from it has to
  // wait.
  const stalled = await Promise.all(Array.from({ length: 32 }, () => stall('POST', '/api/events', headers)));
  const answered = vi.fn();
  const waiting = service.visitor.fetch('/favicon.ico', { headers }).then(answered);

  expect((await service.visitor.get('/api/health')).status).toBe(200);
  // Comes from the blocked address but is signed in, so it counts for the person and goes through.
  expect((await (await service.signIn()).fetch('/api/auth', { headers })).status).toBe(200);
  expect(answered).not.toHaveBeenCalled();
  // Without this the waiting request would never be answered and the test would hang.
  for (const each of stalled) each.destroy();
  await waiting;
});

test.each([
  [2, 2],
  [500, 0],
])('of %i requests sent in a row on one connection, %i are answered', async (sent, answered) => {
  // A bare socket, because all requests must be written at once without waiting for replies, which
  // fetch does not do.
  const socket = connect(Number(new URL(service.url).port), '127.0.0.1').on('error', () => {});
  const ask = (connection: string) => `GET /api/health HTTP/1.1\r\nHost: here\r\nConnection: ${connection}\r\n\r\n`;
  let replies = '';
  socket.on('data', (data) => {
    replies += data;
  });
  // The last request asks for the connection to be closed, which ends the wait below. With 500 in
  // a row the service is expected to close it without a single answer.
  socket.write(ask('keep-alive').repeat(sent - 1) + ask('close'));
  await new Promise((resolve) => socket.on('close', resolve));
  expect(replies.split('200 OK').length - 1).toBe(answered);
});
