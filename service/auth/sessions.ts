/*
 * Creates, prolongs and deletes the rows that `findCaller` matches a request's token against. Each
 * function reaches its row through the token's digest, as the token itself is never stored.
 */
import { eq } from 'drizzle-orm';
import { DAY_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { markSeen, userOf } from '../people/people';
import type { Person } from '../people/schema';
import { digest, newToken } from '../secrets';
import { sessions } from './schema';

/** Counted from the last start of the app, so that somebody who uses it never has to sign in again. */
const SESSION_MS = 90 * DAY_MS;

/**
 * The returned token cannot be read back later. `signUp` and `join` pass their transaction as
 * `db`, so account and session are kept or undone together.
 */
export async function startSession(db: Db, person: Person) {
  const token = newToken();
  await db.insert(sessions).values({ tokenHash: digest(token), personId: person.id, expiresAt: fromNow(SESSION_MS) });
  await markSeen(db, person);
  return { token, user: userOf(person) };
}

export async function renewSession(db: Db, token: string): Promise<void> {
  await db
    .update(sessions)
    .set({ expiresAt: fromNow(SESSION_MS) })
    .where(eq(sessions.tokenHash, digest(token)));
}

export async function endSession(db: Db, token: string): Promise<void> {
  await db.delete(sessions).where(eq(sessions.tokenHash, digest(token)));
}
