/*
 * Keeps the session token in the platform's secret store with a copy in memory, and turns either
 * into request headers. Reads and writes both renew the copy, so headers can be had without
 * waiting for the store.
 */
import { secrets } from '@/platform/storage/secrets';

const SESSION_KEY = 'velmaris.session';

let lastKnownToken: string | null = null;

export async function readSessionToken(): Promise<string | null> {
  // A store that fails reads as no session, and clears the copy too.
  lastKnownToken = await secrets.get(SESSION_KEY).catch(() => null);
  return lastKnownToken;
}

export function writeSessionToken(token: string | null): Promise<void> {
  // Set before the store answers, so that headers built meanwhile carry the new token.
  lastKnownToken = token;
  return token ? secrets.set(SESSION_KEY, token) : secrets.remove(SESSION_KEY);
}

export function bearerHeaders(token: string | null): Record<string, string> {
  return token ? { Authorization: `Bearer ${token}` } : {};
}

export async function sessionHeaders(): Promise<Record<string, string>> {
  return bearerHeaders(await readSessionToken());
}

/** For a page that is closing, which is gone before its storage answers. */
export function lastKnownSessionHeaders(): Record<string, string> {
  return bearerHeaders(lastKnownToken);
}
