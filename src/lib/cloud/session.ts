import { secrets } from '@/platform/storage/secrets';

const SESSION_KEY = 'velmaris.session';

export function readSessionToken(): Promise<string | null> {
  return secrets.get(SESSION_KEY).catch(() => null);
}

export function writeSessionToken(token: string | null): Promise<void> {
  return token ? secrets.set(SESSION_KEY, token) : secrets.remove(SESSION_KEY);
}

export function bearerHeaders(token: string | null): Record<string, string> {
  return token ? { Authorization: `Bearer ${token}` } : {};
}

export async function sessionHeaders(): Promise<Record<string, string>> {
  return bearerHeaders(await readSessionToken());
}
