/*
 * Runs sign-in, invitations, sign-out and account deletion against scripted replies, and checks
 * the result or error together with the token that is left in the store. Replies are scripted in
 * the order in which the calls use them. Every test starts with the token "old", so an untouched
 * session can be told from a replaced or forgotten one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { secrets } from '@/platform/storage/secrets';
import { readSessionToken, writeSessionToken } from '../session';
import { refusal, scriptService } from '../testing/scriptedService';
import { deleteAccountRemote } from './account';
import { fetchAuthStatus, joinWithInvite, requestSignInCode, signInWithEmailCode, signOutRemote } from './auth';
import { sendMyInvite } from './invites';

const user = { id: 'u1', name: 'Ελένη', email: 'eleni@example.com' };
const offline = new TypeError('Network request failed');
const proxyPage = () => new Response('<html>', { status: 502 });

// The promise is returned, so the runner waits for the write before the test begins.
beforeEach(() => writeSessionToken('old'));

// The second and third rows share the status 429: a known code in the body outranks the status,
// which decides when there is none. The 502 is in neither table and its body isn't JSON, so it
// ends as "failed" with the fallback message.
test.each([
  [offline, 'offline', 'Network request failed'],
  [refusal(429, { code: 'signups_paused', error: 'Later' }), 'paused', 'Later'],
  [refusal(429), 'busy', 'Could not sign in'],
  [refusal(400), 'wrong', 'Could not sign in'],
  [refusal(401), 'wrong', 'Could not sign in'],
  [refusal(404), 'gone', 'Could not sign in'],
  [proxyPage(), 'failed', 'Could not sign in'],
])('a failed sign-in tells its reason (%#)', async (answer, reason, message) => {
  scriptService(answer);
  await expect(requestSignInCode(user.email, 'el')).rejects.toMatchObject({ name: 'SignInError', reason, message });
});

// Here the status plays no part: "limit" comes from the body.
test.each([
  [offline, 'offline', 'Network request failed'],
  [refusal(429, { reason: 'limit' }), 'limit', 'Could not send the invitation'],
  [proxyPage(), 'failed', 'Could not send the invitation'],
])('a failed invitation tells its reason (%#)', async (answer, reason, message) => {
  scriptService(answer);
  await expect(sendMyInvite(user.email, 'en')).rejects.toMatchObject({ name: 'InviteError', reason, message });
});

test('a right code gives a new person a ticket, and a known one a session', async () => {
  // The first reply carries a token as well, to show that a reply which asks for a name starts no
  // session.
  scriptService(
    Response.json({ needsName: true, signup: 'ticket', token: 'no' }),
    Response.json({ user, token: 'new' }),
  );

  expect(await signInWithEmailCode(user.email, '123456')).toEqual({ signup: 'ticket' });
  expect(await readSessionToken()).toBe('old');

  expect(await signInWithEmailCode(user.email, '123456')).toEqual(user);
  expect(await readSessionToken()).toBe('new');
});

test('a success without a user is no sign-in', async () => {
  // Without a ticket, `needsName` alone isn't enough, so the reply is treated as a sign-in and
  // fails for want of a user.
  scriptService(Response.json({ needsName: true }));
  await expect(signInWithEmailCode(user.email, '123456')).rejects.toThrow('Could not sign in');
});

test('a token that cannot be stored fails a sign-in, but not the check of a running session', async () => {
  // Both calls get the same reply and meet the same broken store. Joining has no other session to
  // rely on, while the status check already holds a token that worked.
  vi.spyOn(secrets, 'set').mockRejectedValue(new Error('keystore'));
  scriptService(Response.json({ user, token: 'new' }), Response.json({ user, token: 'new' }));

  await expect(joinWithInvite('invitation', user.name)).rejects.toThrow('keystore');
  expect(await fetchAuthStatus()).toEqual({ user, authRequired: false });
});

test('only a 401 means that nobody is signed in', async () => {
  // One reply for each call below: a 401 is an answer, a 502 is a failure, and the numeric id
  // breaks the reply's schema, which wants text.
  scriptService(refusal(401), proxyPage(), Response.json({ user: { id: 7 } }));

  expect(await fetchAuthStatus()).toEqual({ user: null, authRequired: true });
  await expect(fetchAuthStatus()).rejects.toThrow('Could not check sign-in');
  await expect(fetchAuthStatus()).rejects.toThrow();
});

test('signing out forgets the session without a connection too', async () => {
  scriptService(offline);
  await signOutRemote();
  expect(await readSessionToken()).toBeNull();
});

test('the session stays until the account is really deleted', async () => {
  // The refusal comes first, so the token is checked once after a failed deletion and once after a
  // successful one.
  scriptService(refusal(500, { error: 'Try later' }), Response.json({}));

  await expect(deleteAccountRemote()).rejects.toThrow('Try later');
  expect(await readSessionToken()).toBe('old');

  await deleteAccountRemote();
  expect(await readSessionToken()).toBeNull();
});

test('a renewal that comes late does not replace the token of whoever has signed in since', async () => {
  await writeSessionToken('old');
  // The reply is a function so that the token changes while the request is under way. The check
  // began with "old" and finds "next" afterwards, so "renewed" is dropped.
  scriptService(async () => {
    await writeSessionToken('next');
    return Response.json({ user: { id: 'u1', name: 'Eleni' }, token: 'renewed' });
  });
  await fetchAuthStatus();
  expect(await readSessionToken()).toBe('next');
});
