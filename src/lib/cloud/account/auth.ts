/*
 * Signs people in and out, and tells who is signed in. A person asks for a code and sends it back;
 * a known one gets a session at once, a new one a ticket to return with a name. An invitation
 * leads to a session by its own token. These steps share one helper that turns a lost connection
 * or a refusal into an error with a reason. The session token is kept in the store, where later
 * requests find it.
 */
import * as v from 'valibot';
import type { UiLocale } from '@/i18n/locale';
import { cloudFetch, jsonRequest } from '../client';
import { offlineMessage, readRefusal, requireOk } from '../failure';
import { readSessionToken, writeSessionToken } from '../session';
import type { User } from '../user';
import { readUserReply, requireUser, type UserReply } from './userReply';

const AUTH_PATH = '/api/auth';
const SIGN_IN_FAILED = 'Could not sign in';

export interface AuthStatus {
  user: User | null;
  authRequired: boolean;
}

/** Given to a new person whose code was right, to be handed back with their name. */
export interface SignUpTicket {
  signup: string;
}

export type SignInReason = 'offline' | 'paused' | 'wrong' | 'spent' | 'gone' | 'busy' | 'failed';

/**
 * Codes and statuses that are in neither table end as "failed".
 */
const REASON_OF_CODE: Record<string, SignInReason> = { signups_paused: 'paused', code_spent: 'spent' };
const REASON_OF_STATUS: Record<number, SignInReason> = { 400: 'wrong', 401: 'wrong', 404: 'gone', 429: 'busy' };

export class SignInError extends Error {
  override name = 'SignInError';

  constructor(
    readonly reason: SignInReason,
    message: string,
  ) {
    super(message);
  }
}

/**
 * Resolves with a successful reply alone, so callers can go straight to its body.
 */
async function authPost(body: object): Promise<Response> {
  const reply = await cloudFetch(AUTH_PATH, jsonRequest('POST', body)).catch((failure: unknown) => {
    throw new SignInError('offline', offlineMessage(failure));
  });
  if (reply.ok) return reply;

  const { error = SIGN_IN_FAILED, code = '' } = await readRefusal(reply);
  // The code is looked up first because it says more than the status: 429 with `signups_paused`
  // gives "paused", 429 alone gives "busy".
  throw new SignInError(REASON_OF_CODE[code] ?? REASON_OF_STATUS[reply.status] ?? 'failed', error);
}

/**
 * A failure to store the token is passed on, unlike in a renewal: the new session would otherwise
 * be lost unnoticed.
 */
async function startSession(reply: UserReply, failureMessage: string): Promise<User> {
  if (reply.token) await writeSessionToken(reply.token);
  return requireUser(reply, failureMessage);
}

async function renewToken(old: string | null, renewed: string): Promise<void> {
  // Somebody may have signed out or in while the answer was on its way.
  if ((await readSessionToken()) !== old) return;
  // The token in hand has just worked, so failing to keep its renewal doesn't end the session.
  await writeSessionToken(renewed).catch(() => undefined);
}

export async function fetchAuthStatus(): Promise<AuthStatus> {
  // Read before the request goes out, so that the renewal can tell whether the session has changed
  // meanwhile.
  const asked = await readSessionToken();
  const reply = await cloudFetch(AUTH_PATH);
  // Has to come before `requireOk`, which would throw. Any other refusal does throw, so a service
  // in trouble isn't mistaken for a signed-out user.
  if (reply.status === 401) return { user: null, authRequired: true };

  const { user = null, token, authRequired } = await readUserReply(await requireOk(reply, 'Could not check sign-in'));
  if (user && token) await renewToken(asked, token);
  return { user, authRequired: Boolean(authRequired) };
}

export async function requestSignInCode(email: string, lang: UiLocale): Promise<void> {
  await authPost({ action: 'send', email, lang });
}

export async function signInWithEmailCode(email: string, code: string): Promise<User | SignUpTicket> {
  const reply = await readUserReply(await authPost({ action: 'verify', email, code }));
  // A ticket is returned without touching the stored session, even when the reply holds a token.
  // Callers must tell the two results apart.
  return reply.needsName && reply.signup ? { signup: reply.signup } : startSession(reply, SIGN_IN_FAILED);
}

export async function signUpWithName(signup: string, name: string): Promise<User> {
  const reply = await readUserReply(await authPost({ action: 'signup', signup, name }));
  return startSession(reply, 'Could not sign up');
}

export async function fetchInvite(token: string): Promise<{ email: string }> {
  const reply = await authPost({ action: 'invite', token });
  // Throws when the reply has no textual `email`, and that error is not a `SignInError`.
  return v.parse(v.object({ email: v.string() }), await reply.json());
}

export async function joinWithInvite(token: string, name: string): Promise<User> {
  const reply = await readUserReply(await authPost({ action: 'join', token, name }));
  return startSession(reply, 'Could not join');
}

/** The device forgets the session even when the service can't be told. */
export async function signOutRemote(): Promise<void> {
  // Sent before the token is cleared, since the request takes its session from the store.
  await cloudFetch(AUTH_PATH, jsonRequest('POST', { action: 'signout' })).catch(() => undefined);
  await writeSessionToken(null);
}
