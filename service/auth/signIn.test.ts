/*
 * Tests signing in from the outside, by posting to a running service and reading the codes from
 * the mails it sent. The cases cover the life of a code, a sign-up ticket and a session, and the
 * limits on sending and guessing. They also check what replies and the database give away. All
 * tests share one service and its database, so they mostly use new addresses, and they move time
 * forward with `letTimePass` instead of waiting.
 */
import { eq } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import { DAY_MS, MINUTE_MS } from '@/lib/time/instant';
import { openDomains, people } from '../people/schema';
import { clientAt } from '../testing/client';
import { databaseContents } from '../testing/contents';
import { lastMailTo, mailsTo } from '../testing/outbox';
import { newEmail, startTestService } from '../testing/service';
import { signInByMail } from '../testing/signIn';
import { letTimePass } from '../testing/time';

const FIRST_USER = 'first@example.com';
const OPEN_DOMAIN = 'open.example';

/**
 * With sign-up closed, a stranger gets in only as the first user, through the open domain or by
 * invitation. The high client limit keeps the many requests of these tests from being refused
 * before the limits per address are reached.
 */
const service = await startTestService({
  LOCAL_SIGN_UP: 'closed',
  FIRST_USER_EMAIL: FIRST_USER,
  CLIENT_CODES_PER_HOUR: '1000',
});
afterAll(service.close);
await service.db.insert(openDomains).values({ domain: OPEN_DOMAIN, invitesPerPerson: 0 });

const auth = (body: object) => service.visitor.post('/api/auth', body);
const send = (email: string, lang = 'en') => auth({ action: 'send', email, lang });
const verify = (email: string, code: string) => auth({ action: 'verify', email, code });
/**
 * A well-formed guess that is sure to be wrong, so that it is refused for its value and not for
 * its shape.
 */
const otherThan = (code = '') => (code === '000000' ? '000001' : '000000');

async function mailedCode(email: string): Promise<string> {
  await send(email);
  return lastMailTo(service.dataDir, email).code ?? '';
}

test('a code signs a known person in, however the address is typed, and only once', async () => {
  const { id, name, email } = await service.signIn();
  await send(` ${email.toUpperCase()} `, 'el');
  const { code = '', text } = lastMailTo(service.dataDir, email);
  expect(text).toContain('Ο κωδικός σου');

  // Both requests may find the code valid, but only one can delete its row. The other gets nothing
  // back from the delete and is refused.
  const replies = await Promise.all([verify(email, code), verify(email, code)]);
  expect(replies.map((reply) => reply.status).sort()).toEqual([200, 401]);
  const token = String(replies.find((reply) => reply.status === 200)?.body.token);
  expect((await clientAt(service.url, token).get('/api/auth')).body).toEqual({
    user: { id, name, email },
    authRequired: true,
  });
});

test('a code dies after ten minutes, or when another is sent', async () => {
  const { email } = await service.signIn();
  const first = await mailedCode(email);
  // Gets past the wait of one minute between codes.
  letTimePass(MINUTE_MS);
  const second = await mailedCode(email);
  // Two random codes of six digits can coincide, once in a million, and then the first would
  // rightly work.
  if (first !== second) expect((await verify(email, first)).status).toBe(401);

  // The second code was issued just now, so this takes it exactly to its expiry, which no longer
  // counts as valid.
  letTimePass(10 * MINUTE_MS);
  expect((await verify(email, second)).status).toBe(401);
});

test('five guesses use a code up, also when they come at once', async () => {
  const { email } = await service.signIn();
  const code = await mailedCode(email);
  // Each guess raises the counter before it is compared. Of the eight, those that make it 1 to 5
  // get 401 and those that make it 6 to 8 get 429.
  const guesses = await Promise.all(Array.from({ length: 8 }, () => verify(email, otherThan(code))));
  expect(guesses.filter((guess) => guess.status === 401)).toHaveLength(5);
  // Even the right code is refused now, since the limit is checked before the code is.
  expect((await verify(email, code)).status).toBe(429);
});

test('no reply tells a member from a stranger or an inactive person; only the mail does', async () => {
  async function repliesFor(email: string) {
    // The second request falls within the minute, so the refusal for asking too soon is compared
    // as well.
    const replies = [await send(email), await send(email)];
    const { code } = lastMailTo(service.dataDir, email);
    // Six guesses go one past the limit, so the replies hold both the 401 and the 429.
    for (let guess = 0; guess < 6; guess++) replies.push(await verify(email, otherThan(code)));
    return { replies, gotCode: Boolean(code) };
  }
  const member = await repliesFor((await service.signIn()).email);
  // Full replies are compared, not just statuses: a different error text would tell people apart
  // too.
  const refused = { replies: member.replies, gotCode: false };

  expect(member.gotCode).toBe(true);
  expect(await repliesFor(newEmail())).toEqual(refused);
  // An open domain does not open its subdomains.
  expect(await repliesFor(newEmail(`not.${OPEN_DOMAIN}`))).toEqual(refused);
  expect(await repliesFor((await service.signIn({ inactive: true })).email)).toEqual(refused);
});

test('an address gets one code a minute and twenty a day', async () => {
  const email = newEmail();
  // Rounds 0 to 19 use up the day's twenty codes, and round 20 finds none left. The second request
  // of each round is refused too, because no time has passed.
  for (let minute = 0; minute < 21; minute++) {
    expect((await send(email)).status).toBe(minute < 20 ? 200 : 429);
    expect((await send(email)).status).toBe(429);
    letTimePass(MINUTE_MS);
  }
  expect(mailsTo(service.dataDir, email)).toHaveLength(20);
});

test('who has just signed in can sign in on a second device at once', async () => {
  // No time passes between the two sign-ins. The second works because `verifyCode` lifts the wait
  // once a code has been redeemed.
  const phone = await signInByMail(service, FIRST_USER);
  expect((await signInByMail(service, FIRST_USER)).id).toBe(phone.id);
});

test('a sign-up ticket makes one account, within half an hour', async () => {
  async function ticket() {
    const email = newEmail(OPEN_DOMAIN);
    const { body } = await verify(email, await mailedCode(email));
    expect(body).toEqual({ needsName: true, signup: expect.any(String) });
    return { action: 'signup', signup: body.signup, name: ' Νίκος ' };
  }
  // Both tickets are made before time moves, so that the second is exactly thirty minutes old when
  // it is tried.
  const [prompt, late] = [await ticket(), await ticket()];

  expect((await auth(prompt)).body.user).toMatchObject({ name: 'Νίκος' });
  // The first use deleted the ticket's row, so the same request finds nothing.
  expect((await auth(prompt)).status).toBe(404);
  letTimePass(30 * MINUTE_MS);
  expect((await auth(late)).status).toBe(404);
});

test('a session ends by sign-out, inactivation or ninety days without a start, and only that one', async () => {
  const [signedOut, inactivated, away] = [await service.signIn(), await service.signIn(), await service.signIn()];
  // The same person as `signedOut` with a session of its own, which must outlive the sign-out of
  // the other.
  const secondDevice = await signInByMail(service, signedOut.email);

  await signedOut.post('/api/auth', { action: 'signout' });
  await service.db.update(people).set({ inactive: true }).where(eq(people.id, inactivated.id));
  expect((await signedOut.get('/api/auth')).status).toBe(401);
  expect((await inactivated.get('/api/auth')).status).toBe(401);

  // On day 89 the second device starts the app, which gives it another ninety days. On day 91 the
  // session of `away`, never renewed, is past its ninety.
  letTimePass(89 * DAY_MS);
  await secondDevice.get('/api/auth');
  letTimePass(2 * DAY_MS);
  expect((await away.get('/api/auth')).status).toBe(401);
  expect((await secondDevice.get('/api/auth')).status).toBe(200);
});

test('the database holds no code, ticket, token or invitation in the clear', async () => {
  const [inviter, newcomer, invitee] = [await service.signIn({ invites: 1 }), newEmail(OPEN_DOMAIN), newEmail()];
  await inviter.post('/api/account', { action: 'invite', email: invitee });
  const { signup } = (await verify(newcomer, await mailedCode(newcomer))).body;
  const code = await mailedCode(inviter.email);

  const contents = await databaseContents(service.db);
  for (const secret of [inviter.token, signup, lastMailTo(service.dataDir, invitee).invite]) {
    // Makes sure there is a real secret to look for. A missing one would let the search below
    // prove nothing.
    expect(secret).toHaveLength(43);
    expect(JSON.stringify(contents)).not.toContain(secret);
  }
  // The word boundaries keep six digits that happen to occur inside a longer number or hash from
  // failing the test.
  expect(contents.sign_in_codes?.join()).not.toMatch(new RegExp(`\\b${code}\\b`));
});
