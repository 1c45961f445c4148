import { and, eq, gt, gte, like, lte, sql } from 'drizzle-orm';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { digest } from '../secrets';
import { limitCounts } from './schema';

const REFUSAL = 'Too many requests. Try again later.';

/** So many uses by one subject (an address, a client, a person) in a window that opens with the first of them. */
export interface Limit {
  name: string;
  max: number;
  windowMs: number;
  /** What the 429 says as its `error`, and beside it. */
  refusal?: string;
  fields?: Record<string, string>;
}

function keyOf(limit: Limit, subject: string): string {
  return `${limit.name}:${digest(subject)}`;
}

/** Counts a use, and tells whether it is allowed. One statement does it, so instances that share the database agree. */
export async function trySpending(db: Db, limit: Limit, subject: string, uses = 1): Promise<boolean> {
  const now = new Date();
  const lapsed = lte(limitCounts.expiresAt, now);
  const [used] = await db
    .insert(limitCounts)
    .values({ key: keyOf(limit, subject), count: uses, expiresAt: new Date(now.getTime() + limit.windowMs) })
    .onConflictDoUpdate({
      target: limitCounts.key,
      set: {
        count: sql`case when ${lapsed} then 0 else ${limitCounts.count} end + excluded.count`,
        expiresAt: sql`case when ${lapsed} then excluded.expires_at else ${limitCounts.expiresAt} end`,
      },
    })
    .returning({ count: limitCounts.count });
  return used !== undefined && used.count <= limit.max;
}

/** Counts a use, or fails with a 429. */
export async function spend(db: Db, limit: Limit, subject: string, uses = 1): Promise<void> {
  const isAllowed = await trySpending(db, limit, subject, uses);
  if (!isAllowed) throw new Failure(429, limit.refusal ?? REFUSAL, limit.fields);
}

/** For a limit on what is stored, whose `max` is in kilobytes. */
export function spendBytes(db: Db, limit: Limit, subject: string, bytes: number): Promise<void> {
  return spend(db, limit, subject, Math.ceil(bytes / 1024));
}

export async function usesOf(db: Db, limit: Limit, subject: string): Promise<number> {
  const { key, count, expiresAt } = limitCounts;
  const [used] = await db
    .select({ count })
    .from(limitCounts)
    .where(and(eq(key, keyOf(limit, subject)), gt(expiresAt, new Date())));
  return used?.count ?? 0;
}

/** Whether the next use would be refused. */
export async function isSpent(db: Db, limit: Limit, subject: string): Promise<boolean> {
  return (await usesOf(db, limit, subject)) >= limit.max;
}

/** Of how many subjects that is so. */
export function countSpent(db: Db, limit: Limit): Promise<number> {
  const { key, count, expiresAt } = limitCounts;
  return db.$count(limitCounts, and(like(key, `${limit.name}:%`), gte(count, limit.max), gt(expiresAt, new Date())));
}

/** Takes back one use that came to nothing. */
export async function refund(db: Db, limit: Limit, subject: string): Promise<void> {
  await db
    .update(limitCounts)
    .set({ count: sql`${limitCounts.count} - 1` })
    .where(eq(limitCounts.key, keyOf(limit, subject)));
}

/** Forgets the subject's uses. */
export async function release(db: Db, limit: Limit, subject: string): Promise<void> {
  await db.delete(limitCounts).where(eq(limitCounts.key, keyOf(limit, subject)));
}
