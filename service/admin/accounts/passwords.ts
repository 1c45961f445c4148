import { randomInt, timingSafeEqual } from 'node:crypto';
import type { Context } from 'hono';
import * as v from 'valibot';
import { MIN_PASSWORD_LENGTH } from '@/lib/admin/accounts/wire';
import { MINUTE_MS } from '@/lib/time/instant';
import { Failure } from '../../http/failure';
import { textUpTo } from '../../http/fields';
import { clientOf } from '../../limits/client';
import { type Limit, release, spend } from '../../limits/limits';
import { digest } from '../../secrets';
import type { Services } from '../../services';

const TRIES_BY_CLIENT: Limit = { name: 'admin-tries-client', max: 30, windowMs: 15 * MINUTE_MS };
const TRIES_AT_ACCOUNT: Limit = { name: 'admin-tries-account', max: 10, windowMs: 15 * MINUTE_MS };

/** Without the letters and digits that are taken for one another. */
const PLAIN_SIGNS = 'abcdefghjkmnpqrstuvwxyz23456789';

export const Password = textUpTo(256);
export const NewPassword = v.pipe(Password, v.minLength(MIN_PASSWORD_LENGTH));

/** As in "k7mp-x2qa-9fhd-tw4c". */
export function newOneTimePassword(): string {
  const group = () => Array.from({ length: 4 }, () => PLAIN_SIGNS[randomInt(PLAIN_SIGNS.length)]).join('');
  return Array.from({ length: 4 }, group).join('-');
}

/**
 * Runs the check of a password, which throws for a wrong one. The try is counted first, so that many at once cannot
 * outrun the limit, and is given back when it was right.
 */
export async function tryPassword<Result>(
  c: Context,
  { db, settings }: Services,
  account: string,
  check: () => Promise<Result>,
): Promise<Result> {
  const client = clientOf(c, settings);
  await spend(db, TRIES_BY_CLIENT, client);
  await spend(db, TRIES_AT_ACCOUNT, account);
  const result = await check();
  await spend(db, TRIES_BY_CLIENT, client, -1);
  await release(db, TRIES_AT_ACCOUNT, account);
  return result;
}

export function requireServerPassword(c: Context, services: Services, given: string): Promise<void> {
  const password = services.settings.ADMIN_PASSWORD;
  if (!password) throw new Failure(403, 'This server has no password. Set ADMIN_PASSWORD and start it again.');
  return tryPassword(c, services, 'owner', async () => {
    const matches = timingSafeEqual(Buffer.from(digest(given)), Buffer.from(digest(password)));
    if (!matches) throw new Failure(401, 'Wrong server password');
  });
}
