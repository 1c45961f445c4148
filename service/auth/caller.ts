import { and, eq, getTableColumns, gt } from 'drizzle-orm';
import type { Context } from 'hono';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { type Person, people } from '../people/schema';
import { sessions } from './schema';
import { digest } from './secrets';

/** Empty when the request carries none. */
export function bearerToken(c: Context): string {
  return c.req.header('Authorization')?.match(/^Bearer (\S+)$/i)?.[1] ?? '';
}

/** The person whose live session the request carries. */
export async function findCaller(c: Context, db: Db): Promise<Person | undefined> {
  const token = bearerToken(c);
  if (!token) return undefined;
  const [person] = await db
    .select(getTableColumns(people))
    .from(sessions)
    .innerJoin(people, eq(people.id, sessions.personId))
    .where(and(eq(sessions.tokenHash, digest(token)), gt(sessions.expiresAt, new Date()), eq(people.inactive, false)));
  return person;
}

/** Call it before reading the body, so that a stranger cannot make the service take in a large one. */
export async function requireCaller(c: Context, db: Db): Promise<Person> {
  const person = await findCaller(c, db);
  if (!person) throw new Failure(401, 'Sign in first');
  return person;
}
