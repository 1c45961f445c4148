import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { eq } from 'drizzle-orm';
import { SMTPServer } from 'smtp-server';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { MINUTE_MS } from '@/lib/time/instant';
import { signInCodes } from '../auth/schema';
import { feedback } from '../feedback/schema';
import { aJpeg, dataUrlOf } from '../testing/records';
import { newEmail, startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';

const OPERATOR = 'operator@example.com';

let behaviour: 'accept' | 'refuse' | 'hang';
let received: { to: string[]; message: string }[];
beforeEach(() => {
  behaviour = 'accept';
  received = [];
});

const smtp = new SMTPServer({
  disabledCommands: ['STARTTLS'],
  disableReverseLookup: true,
  closeTimeout: 100,
  onAuth: ({ username, password }, _session, done) =>
    password === 'p@ss' ? done(null, { user: username }) : done(new Error('Wrong password')),
  onRcptTo: (_address, _session, done) => {
    if (behaviour !== 'hang') done(behaviour === 'refuse' ? new Error('No such mailbox') : null);
  },
  onData: async (stream, { envelope }, done) => {
    received.push({ to: envelope.rcptTo.map(({ address }) => address), message: await text(stream) });
    done();
  },
});
await once(smtp.listen(0, '127.0.0.1'), 'listening');

const service = await startTestService({
  SMTP_URL: `smtp://velmaris:p%40ss@127.0.0.1:${(smtp.server.address() as AddressInfo).port}?socketTimeout=2000`,
  MAIL_FROM: 'Velmaris <hello@velmaris.example>',
  PUBLIC_URL: 'https://velmaris.example',
  FIRST_USER_EMAIL: OPERATOR,
});
afterAll(async () => {
  await service.close();
  smtp.close();
});

const send = (email: string, lang = 'en') => service.visitor.post('/api/auth', { action: 'send', email, lang });

function lastBody(): string {
  const [head = '', ...parts] = received.at(-1)?.message.split('\r\n\r\n') ?? [];
  const body = parts.join('\n\n');
  if (head.includes('Encoding: base64')) return Buffer.from(body, 'base64').toString();
  return body.replaceAll('=\r\n', '').replaceAll('=3D', '=');
}

test('the first user gets a working code in their language', async () => {
  await send(OPERATOR, 'el');
  expect(received).toEqual([{ to: [OPERATOR], message: expect.stringContaining('<hello@velmaris.example>') }]);

  const code = lastBody().match(/στο Velmaris είναι (\d{6})/)?.[1];
  const verified = await service.visitor.post('/api/auth', { action: 'verify', email: OPERATOR, code });
  expect(verified.body.needsName).toBe(true);
});

test('with real mail, a stranger is told that they have no invitation', async () => {
  await send(newEmail());
  expect(lastBody()).toContain('no invitation');
  expect(lastBody()).not.toMatch(/\d{6}/);
});

test.each(['refuse', 'hang'] as const)('when the server does %s, sending fails and may be retried', async (failure) => {
  const email = newEmail();
  behaviour = failure;
  expect(await send(email)).toEqual({ status: 503, body: { error: 'The email could not be sent' } });
  behaviour = 'accept';
  expect((await send(email)).status).toBe(200);
});

test("an outage uses up none of an address's codes, and leaves none to guess at", async () => {
  const email = newEmail();
  behaviour = 'refuse';
  for (let tries = 0; tries < 21; tries++) expect((await send(email)).status).toBe(503);
  expect(await service.db.$count(signInCodes, eq(signInCodes.email, email))).toBe(0);
  behaviour = 'accept';
  expect((await send(email)).status).toBe(200);
});

test('an invitation that cannot be mailed takes no place, and leaves the earlier link working', async () => {
  const [inviter, email] = [await service.signIn({ invites: 2 }), newEmail()];
  const invite = (to: string) => inviter.post('/api/account', { action: 'invite', email: to });
  await invite(email);
  const token = lastBody().match(/invite=(\S+)/)?.[1];

  behaviour = 'refuse';
  letTimePass(MINUTE_MS);
  expect([(await invite(email)).status, (await invite(newEmail())).status]).toEqual([503, 503]);
  expect((await inviter.post('/api/account', { action: 'invites' })).body.left).toBe(1);
  expect((await service.visitor.post('/api/auth', { action: 'invite', token })).body).toEqual({ email });
});

test('feedback is forwarded with its picture and sender, and is kept even when that fails', async () => {
  const person = await service.signIn();
  const app = { platform: 'android', shell: 'native', version: null };
  await person.post('/api/feedback', { text: 'The scanner is slow', image: dataUrlOf(aJpeg(30)), app });

  expect(received[0]?.to).toEqual([OPERATOR]);
  for (const part of [`Reply-To: ${person.email}`, 'The scanner is slow', aJpeg(30).toString('base64')]) {
    expect(received[0]?.message).toContain(part);
  }

  behaviour = 'refuse';
  expect((await person.post('/api/feedback', { text: 'Still slow', image: null, app })).status).toBe(200);
  expect(await service.db.select().from(feedback).orderBy(feedback.createdAt)).toMatchObject([
    { text: 'The scanner is slow', image: new Uint8Array(aJpeg(30)), personId: person.id },
    { text: 'Still slow', image: null },
  ]);
});
