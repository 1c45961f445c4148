/*
 * Plays the life of an invitation through the HTTP interface of one test service: sending, looking
 * up, joining, withdrawing and running out. Sign-up is closed there, so a new address needs an
 * invitation or an open domain to come in. The tests share the service and its database, and
 * therefore each works with people and addresses of its own.
 */
import { afterAll, expect, test } from 'vitest';
import type { MyInvites } from '@/lib/cloud/account/invites';
import { DAY_MS, MINUTE_MS } from '@/lib/time/instant';
import { openDomains } from '../people/schema';
import { type Client, clientAt } from '../testing/client';
import { databaseContents } from '../testing/contents';
import { lastMailTo, mailsTo } from '../testing/outbox';
import { newEmail, startTestService } from '../testing/service';
import { signInByMail } from '../testing/signIn';
import { letTimePass } from '../testing/time';
import { ATTEMPTS_A_DAY } from './myInvites';

const service = await startTestService({ LOCAL_SIGN_UP: 'closed', PUBLIC_URL: 'https://velmaris.example/' });
afterAll(service.close);
// People at this domain get two places each. The others have the number that a test gives them at
// sign-in.
await service.db.insert(openDomains).values({ domain: 'open.example', invitesPerPerson: 2 });

const invite = (from: Client, email: string) =>
  from.post<MyInvites & { reason?: string }>('/api/account', { action: 'invite', email, lang: 'el' });
const withdraw = (from: Client, email: string) => from.post('/api/account', { action: 'cancel-invite', email });
const invitesOf = async (person: Client) => (await person.post<MyInvites>('/api/account', { action: 'invites' })).body;
const lookUp = (token?: string) => service.visitor.post('/api/auth', { action: 'invite', token });
const join = (token?: string) => service.visitor.post('/api/auth', { action: 'join', token, name: 'Νίκος' });

/**
 * The inviter's only place is taken afterwards. The result also carries what the mail held, such
 * as its text, link and token.
 */
async function invited() {
  const [inviter, email] = [await service.signIn({ invites: 1 }), newEmail()];
  await invite(inviter, email);
  return { inviter, email, ...lastMailTo(service.dataDir, email) };
}

test('the mailed link makes one account, which cannot invite in turn', async () => {
  const { inviter, email, text, link, invite: token } = await invited();
  expect(text).toMatch(/^Ο\/Η .+ σε προσκαλεί/m);
  expect(link).toBe(`https://velmaris.example/join?invite=${token}`);
  expect((await lookUp(token)).body).toEqual({ email });

  // Either request may win the race, so sorting by status puts the success ahead of the 404.
  const [joined, again] = (await Promise.all([join(token), join(token)])).sort((a, b) => a.status - b.status);
  expect([joined?.body.user, again?.status]).toEqual([expect.objectContaining({ email, name: 'Νίκος' }), 404]);
  expect((await lookUp(token)).status).toBe(404);
  // The new account starts without places, so invitations do not spread from one guest to the
  // next.
  expect((await invitesOf(clientAt(service.url, String(joined?.body.token)))).allowed).toBe(0);
  expect(await invitesOf(inviter)).toMatchObject({ left: 0, invites: [{ email, usedAt: expect.any(String) }] });
  // Once used, an invitation can no longer be withdrawn, or its place could be spent twice.
  expect((await withdraw(inviter, email)).status).toBe(404);
});

test('an invited address can come in by code as well, which uses the invitation', async () => {
  const { email, invite: token } = await invited();
  // The code goes to the invited address itself, so the link is not needed, but it must be dead
  // afterwards.
  await signInByMail(service, email);
  expect((await lookUp(token)).status).toBe(404);
});

test('a link works for 14 days; sending again needs no free place and ends the old link', async () => {
  const { inviter, email, invite: first } = await invited();
  // One minute before the end, the link still has to work.
  letTimePass(14 * DAY_MS - MINUTE_MS);
  expect((await lookUp(first)).status).toBe(200);

  // The inviter has no place left, yet this passes because the address already holds one.
  expect((await invite(inviter, email)).body).toMatchObject({ left: 0, invites: [{ email, usedAt: null }] });
  const second = lastMailTo(service.dataDir, email).invite;
  expect([(await lookUp(first)).status, (await lookUp(second)).status]).toEqual([404, 200]);

  letTimePass(14 * DAY_MS);
  // The second link has run out as well, and without an open invitation a mailed code does not let
  // the address in either.
  expect((await join(second)).status).toBe(404);
  await expect(signInByMail(service, email)).rejects.toThrow();
});

test('only the inviter can withdraw, which frees the place and ends the link', async () => {
  const { inviter, email, invite: token } = await invited();
  // Having places of one's own gives no power over somebody else's invitation.
  expect((await withdraw(await service.signIn({ invites: 1 }), email)).status).toBe(404);
  expect((await withdraw(inviter, email)).body).toEqual({ allowed: 1, left: 1, invites: [] });
  expect((await join(token)).status).toBe(404);
});

test('each refusal has its reason, and mails nothing', async () => {
  const [free, full] = [await service.signIn({ invites: 3 }), await invited()];
  // The address in capitals shows that case makes no difference to who is taken. An address that
  // somebody else has invited counts as taken too. The last case repeats an invitation right after
  // its mail, which is too soon, while the one before it asks for a second place where only one
  // was given.
  const cases: [string, Client, string][] = [
    ['invalid', free, 'nobody@example'],
    ['invalid', free, 'one,two@example.com'],
    ['none', await service.signIn(), newEmail()],
    ['taken', free, full.inviter.email.toUpperCase()],
    ['taken', free, full.email],
    ['open', free, newEmail('open.example')],
    ['limit', full.inviter, newEmail()],
    ['busy', full.inviter, full.email],
  ];
  for (const [reason, inviter, email] of cases) {
    // Some of these addresses have had mail before, so the number is compared with the earlier one
    // and not with zero.
    const mailed = mailsTo(service.dataDir, email).length;
    expect((await invite(inviter, email)).body.reason).toBe(reason);
    expect(mailsTo(service.dataDir, email)).toHaveLength(mailed);
  }
});

test("somebody at an open domain has the domain's places, and sending at once gains no more", async () => {
  const inviter = await service.signIn({ email: newEmail('open.example') });
  // Six requests compete for two places. If each counted the places before the others had taken
  // theirs, more than two would get through.
  await Promise.all(Array.from({ length: 6 }, () => invite(inviter, newEmail())));
  expect(await invitesOf(inviter)).toMatchObject({ allowed: 2, left: 0, invites: { length: 2 } });
});

test('refusals cannot be used to ask without end who has an account', async () => {
  const [curious, member] = [await service.signIn({ invites: 1 }), await service.signIn()];
  // Refused attempts count as well. The next one is told `busy` instead of `taken`, which no
  // longer gives away whether the address has an account.
  for (let asked = 0; asked < ATTEMPTS_A_DAY.max; asked++) await invite(curious, member.email);
  expect((await invite(curious, member.email)).body).toMatchObject({ reason: 'busy' });
});

test("a closed account's invitation keeps its place and loses its address", async () => {
  const { inviter, email, invite: token } = await invited();
  await clientAt(service.url, String((await join(token)).body.token)).delete('/api/account');

  // The place stays spent, so an inviter cannot win it back by having the guest close the account.
  expect(await invitesOf(inviter)).toMatchObject({ left: 0, invites: [{ email: '', usedAt: expect.any(String) }] });
  // The contents are searched as one text, so the address is found in whichever table it was left.
  expect(JSON.stringify(await databaseContents(service.db))).not.toContain(email);
});

test('the open invitations of somebody who is deactivated let nobody in', async () => {
  const { inviter, invite: token } = await invited();
  // Only the inviter is touched here. The invitation is neither withdrawn nor too old, and still
  // has to stop working.
  await (await service.signInAdmin()).post('/api/admin', { action: 'inactivate', personId: inviter.id });
  expect((await join(token)).status).toBe(404);
});
