import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { SECOND_MS } from '@/lib/time/instant';
import { bearerToken } from '../auth/caller';
import { Failure } from '../http/failure';
import type { Services } from '../services';
import { ADMIN_SESSION_MS, findOperator, type Operator } from './accounts/sessions';

// The console holds its token in memory only. The cookie outlasts a reload, and goes with a browser's pictures.
const COOKIE = 'velmaris_admin';

function cookieOptions({ publicUrl }: Services) {
  return { path: '/api/admin', httpOnly: true, sameSite: 'Strict', secure: publicUrl.startsWith('https:') } as const;
}

export function setAdminCookie(c: Context, services: Services, token: string): void {
  setCookie(c, COOKIE, token, { ...cookieOptions(services), maxAge: ADMIN_SESSION_MS / SECOND_MS });
}

export function clearAdminCookie(c: Context, services: Services): void {
  deleteCookie(c, COOKIE, cookieOptions(services));
}

/**
 * Empty when the request carries none. The cookie does not count from the address bar: after a sign-out without a
 * connection, only the app knows that it is void.
 */
export function adminToken(c: Context): string {
  const isTypedIn = c.req.header('Accept')?.includes('text/html');
  return bearerToken(c) || (isTypedIn ? '' : (getCookie(c, COOKIE) ?? ''));
}

/** Whoever holds the request's admin session, even on a one-time password. */
export async function requireOperator(c: Context, services: Services): Promise<Operator> {
  const operator = await findOperator(services, adminToken(c));
  if (!operator) throw new Failure(401, 'Sign in as an admin first');
  return operator;
}

/** An operator who may use the console. */
export async function requireAdmin(c: Context, services: Services): Promise<Operator> {
  const operator = await requireOperator(c, services);
  if (operator !== 'owner' && operator.mustChange) throw new Failure(403, 'Choose your own password first');
  return operator;
}
