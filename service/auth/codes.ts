import { randomInt } from 'node:crypto';
import { and, eq, gt, sql } from 'drizzle-orm';
import * as v from 'valibot';
import { MINUTE_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { hashSecret, matchesSecret } from '../secrets';
import { signInCodes } from './schema';

export const CODE_MINUTES = 10;
const CODE_DIGITS = 6;
const MAX_TRIES = 5;

export const SignInCode = v.pipe(v.string(), v.digits(), v.length(CODE_DIGITS));

/** The code works only once it has been delivered, so that one which is not counted cannot be guessed at either. */
export async function issueCode(db: Db, email: string, deliver: (code: string) => Promise<void>): Promise<void> {
  const code = String(randomInt(10 ** CODE_DIGITS)).padStart(CODE_DIGITS, '0');
  const fresh = { codeHash: await hashSecret(code), tries: 0, expiresAt: fromNow(CODE_MINUTES * MINUTE_MS) };
  await deliver(code);
  await db
    .insert(signInCodes)
    .values({ email, ...fresh })
    .onConflictDoUpdate({ target: signInCodes.email, set: fresh });
}

/** Whether the code was the address's, which uses it up. The try counts first, so guesses sent at once gain nothing. */
export async function redeemCode(db: Db, email: string, code: string): Promise<boolean> {
  const [issued] = await db
    .update(signInCodes)
    .set({ tries: sql`${signInCodes.tries} + 1` })
    .where(and(eq(signInCodes.email, email), gt(signInCodes.expiresAt, new Date())))
    .returning();
  if (!issued) return false;
  if (issued.tries > MAX_TRIES)
    throw new Failure(429, 'Too many wrong codes. Ask for a new one.', { code: 'code_spent' });
  if (!(await matchesSecret(code, issued.codeHash))) return false;

  const used = await db
    .delete(signInCodes)
    .where(and(eq(signInCodes.email, email), eq(signInCodes.codeHash, issued.codeHash)))
    .returning();
  return used.length > 0;
}
