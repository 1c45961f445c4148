/*
 * Answers 200 as long as the database runs a query that needs no table. A failure is logged with
 * its cause, while the caller sees only a 503 with a general message.
 */
import { sql } from 'drizzle-orm';
import { Hono } from 'hono';
import { Failure } from './http/failure';
import { logFailure } from './log';
import type { Services } from './services';

/** For a monitor or a load balancer. */
export function healthRoutes({ db }: Services): Hono {
  return new Hono().get('/health', async (c) => {
    await db.execute(sql`select 1`).catch((error: unknown) => {
      logFailure('The health check', error);
      throw new Failure(503, 'The database does not answer');
    });
    return c.json({ ok: true });
  });
}
