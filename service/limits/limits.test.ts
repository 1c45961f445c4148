/*
 * Tests the limits against one running service, some through HTTP and some by calling spend and
 * networkOf directly. The tests share its database, so a count outlives the test that made it
 * until its window has lapsed. The settings at the start keep the limits low enough to reach in a
 * few requests.
 */
import { afterAll, expect, test } from 'vitest';
import { DAY_MS, HOUR_MS } from '@/lib/time/instant';
import { sweep } from '../housekeeping';
import { databaseContents } from '../testing/contents';
import { newEmail, startTestService } from '../testing/service';
import { signInByMail } from '../testing/signIn';
import { letTimePass } from '../testing/time';
import { networkOf } from './client';
import { spend } from './limits';

const service = await startTestService({
  CLIENT_IP_HEADER: 'X-Forwarded-For',
  CLIENT_CODES_PER_HOUR: '4',
  SIGN_UPS_PER_DAY: '1',
});
afterAll(service.close);

async function statusFrom(forwardedFor: string, body: object): Promise<number> {
  const headers = { 'Content-Type': 'application/json', 'X-Forwarded-For': forwardedFor };
  return (await service.visitor.fetch('/api/auth', { method: 'POST', headers, body: JSON.stringify(body) })).status;
}

test('uses that come at once are counted exactly, and the next window starts afresh', async () => {
  // The ten uses start together. Refused ones are counted too, so the row goes up to 10, but only
  // the uses that get back 1, 2 and 3 are within `max`.
  const limit = { name: 'test', max: 3, windowMs: HOUR_MS };
  async function allowedOfTen() {
    const uses = await Promise.allSettled(Array.from({ length: 10 }, () => spend(service.db, limit, 'subject')));
    return uses.filter((use) => use.status === 'fulfilled').length;
  }
  expect(await allowedOfTen()).toBe(3);
  // Exactly one window is enough, since a row has lapsed as soon as `expiresAt` equals now. The
  // next use then counts as 1 again.
  letTimePass(HOUR_MS);
  expect(await allowedOfTen()).toBe(3);
});

test.each([
  [{ action: 'send' }, 4],
  [{ action: 'verify', code: '123456' }, 12],
])('a client is limited in %j over all addresses, whatever it adds to the proxy header', async (body, allowed) => {
  // A new email each time, so that no limit on a single address can be what refuses.
  const ask = (client: string) => statusFrom(client, { ...body, email: newEmail() });
  // Only the first entry changes. clientOf takes the last, so all of these count for 203.0.113.1.
  for (let use = 0; use < allowed; use++) expect(await ask(`10.0.0.${use}, 203.0.113.1`)).not.toBe(429);
  expect(await ask('10.0.0.99, 203.0.113.1')).toBe(429);
  expect(await ask('203.0.113.2')).not.toBe(429);
});

// In the first pair `::` stands for three zero groups on the left and for one on the right. Both
// begin 2001, db8, 0, 7, which gives 8193:3512:0:7.
test.each([
  ['2001:db8:0:7::1', '2001:0DB8::7:a:b:c:d', true],
  ['2001:db8:0:7::1', '2001:db8:0:8::1', false],
  ['::ffff:203.0.113.9', '203.0.113.9', true],
  ['::ffff:203.0.113.9', '::ffff:203.0.113.10', false],
])('%s and %s are one client: %s', (one, other, same) => {
  expect(networkOf(one) === networkOf(other)).toBe(same);
});

test('sign-ups pause for the rest of the day, while members still sign in', async () => {
  const { email } = await signInByMail(service, newEmail());
  await expect(signInByMail(service, newEmail())).rejects.toThrow('signups_paused');
  await signInByMail(service, email);
  letTimePass(DAY_MS + HOUR_MS);
  await signInByMail(service, newEmail());
});

test('sweeping removes what has expired and nothing else', async () => {
  await statusFrom('203.0.113.3', { action: 'send', email: newEmail() });
  letTimePass(3 * DAY_MS);
  // Taken after the time has passed and before the sweep, so any other table that the sweep
  // touches shows up as a difference.
  const before = await databaseContents(service.db);
  await sweep({ db: service.db });
  expect(await databaseContents(service.db)).toEqual({
    ...before,
    sign_in_codes: [],
    sign_up_tickets: [],
    limit_counts: [],
  });
});
