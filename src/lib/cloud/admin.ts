import { keyValue } from '@/platform/storage/keyValue';
import { cloudApiUrl, jsonRequest } from './client';
import { requireOk } from './failure';
import { readPhoto } from './photos';
import { bearerHeaders } from './session';
import { withTimeout } from './timeout';

/** Set while the service has yet to hear of a sign-out. Until it does, its cookie still opens the console. */
const SIGN_OUT_OWED_KEY = 'velmaris.adminSignOutOwed';

/** A report over a long period takes its time. */
const TIMEOUT_MS = 120_000;
const LOG_OUT_TIMEOUT_MS = 5000;

// Never stored: after a restart only the service's cookie can carry the session on.
let adminToken: string | null = null;

export function setAdminToken(token: string | null): void {
  adminToken = token;
}

/** Sends a request as the admin. The user's own session never goes with it. */
export async function adminFetch(path: string, options?: Omit<RequestInit, 'headers'>): Promise<Response> {
  await settleAdminSignOut();
  return send(cloudApiUrl(path), options);
}

/** As a data URL. */
export async function fetchAdminPhoto(url: string): Promise<string> {
  return readPhoto(await requireOk(await send(url), 'No photo'));
}

function send(url: string, options: Omit<RequestInit, 'headers'> = {}, timeoutMs = TIMEOUT_MS): Promise<Response> {
  const headers = { 'Content-Type': 'application/json', ...bearerHeaders(adminToken) };
  return withTimeout(timeoutMs, (signal) => fetch(url, { ...options, headers, signal, credentials: 'include' }));
}

/** Never fails. Without a connection the session ends at the next one, and before any other request as the admin. */
export async function endAdminSession(): Promise<void> {
  adminToken = null;
  await keyValue.set(SIGN_OUT_OWED_KEY, '1').catch(() => undefined);
  await logOut().catch(() => undefined);
}

export function retryAdminSignOut(): void {
  settleAdminSignOut().catch(() => undefined);
}

async function settleAdminSignOut(): Promise<void> {
  if (await keyValue.get(SIGN_OUT_OWED_KEY).catch(() => null)) await logOut();
}

/** The cookie tells the service which session to end. */
async function logOut(): Promise<void> {
  const reply = await send(cloudApiUrl('/api/admin/logout'), { method: 'POST' }, LOG_OUT_TIMEOUT_MS);
  await requireOk(reply, 'Could not end the last admin session');
  await keyValue.remove(SIGN_OUT_OWED_KEY);
}

/** A POST when there is a body. A refusal is thrown in the service's own words, else as the fallback. */
export async function adminRequest<Reply>(path: string, fallback: string, body?: object): Promise<Reply> {
  const reply = await requireOk(await adminFetch(path, body && jsonRequest('POST', body)), fallback);
  return reply.json();
}

/** An action on people, invitations or sign-up domains. */
export function adminAction<Reply>(body: { action: string; [field: string]: unknown }, fallback: string) {
  return adminRequest<Reply>('/api/admin', fallback, body);
}
