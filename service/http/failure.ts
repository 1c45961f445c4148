import { DrizzleQueryError } from 'drizzle-orm';
import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { isRecord } from '@/lib/values/json';
import { logFailure } from '../log';

const FOREIGN_KEY_VIOLATION = '23503';

/** Thrown anywhere under a route, it rolls back the open transaction and becomes the reply `{ error, ...fields }`. */
export class Failure extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

export function answerFailure(error: Error, c: Context): Response {
  if (error instanceof Failure) return c.json({ error: error.message, ...error.fields }, error.status);

  const cause = error instanceof DrizzleQueryError ? error.cause : error;
  // The account was deleted on another device while this request was writing to it.
  if (isRecord(cause) && cause.code === FOREIGN_KEY_VIOLATION) return c.json({ error: 'That no longer exists' }, 409);

  logFailure(`${c.req.method} ${c.req.path}`, error);
  return c.json({ error: 'Something went wrong on the server' }, 500);
}
