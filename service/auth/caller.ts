import { and, eq, getTableColumns, gt } from 'drizzle-orm';
import type { Context, MiddlewareHandler } from 'hono';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { countRequest } from '../limits/bounds';
import { type Person, people } from '../people/schema';
import { digest } from '../secrets';
import { sessions } from './schema';

declare module 'hono' {
  interface ContextVariableMap {
    /** The person whose live session the request carries. */
    caller?: Person;
  }
}

/** Empty when the request carries none. */
export function bearerToken(c: Context): string {
  return c.req.header('Authorization')?.match(/^Bearer (\S+)$/i)?.[1] ?? '';
}

export function identifyCaller(db: Db): MiddlewareHandler {
  return async (c, next) => {
    c.set('caller', await findCaller(db, bearerToken(c)));
    await next();
  };
}

async function findCaller(db: Db, token: string): Promise<Person | undefined> {
  if (!token) return undefined;
  const [person] = await db
    .select(getTableColumns(people))
    .from(sessions)
    .innerJoin(people, eq(people.id, sessions.personId))
    .where(and(eq(sessions.tokenHash, digest(token)), gt(sessions.expiresAt, new Date()), eq(people.inactive, false)));
  return person;
}

/** Call it before reading the body, which a stranger may not send and which counts towards the person's day. */
export async function requireCaller(c: Context, db: Db): Promise<Person> {
  const person = c.get('caller');
  if (!person) throw new Failure(401, 'Sign in first');
  await countRequest(c, db, person);
  return person;
}
