import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import { routePath } from 'hono/route';
import { DAY_MS } from '@/lib/time/instant';
import type { Db } from '../db/database';
import { MEGABYTE } from '../http/input';
import type { Person } from '../people/schema';
import { lanes } from './lanes';
import { type Limit, spend, spendBytes } from './limits';

// What holds on every route for one person, far above real use. A route adds a limit only where it needs a lower one.

const REQUESTS_AT_ONCE = 6;
/** More than the app's photo in Base64, so that a reading which waits for the model holds up no sync. */
const LARGE_BODY_BYTES = 3 * MEGABYTE;
/** A small request to these can bring whole months into memory. */
const DIARY_PATHS = ['/api/sync', '/api/account'];

const REQUESTS_A_DAY = 20_000;
const MEGABYTES_A_DAY = 128;
/** A device sends a photo again for as long as it is not stored, or not read. */
const MEGABYTES_A_DAY_AT: Record<string, number> = { '/api/photo': 512, '/api/analyze': 512 };

/**
 * Bounds the memory and the database connections that one person holds: a few requests run at once, of which one may
 * be heavy. The others wait with their bodies unread.
 */
export function inLanes(): MiddlewareHandler<{ Bindings: HttpBindings }> {
  const [heavy, any] = [lanes(1), lanes(REQUESTS_AT_ONCE)];

  return async (c, next) => {
    const { caller } = c.var;
    if (!caller) return next();

    const { incoming, outgoing } = c.env;
    // Of requests sent in a row on one connection, those not yet answered hear nothing of its end.
    const ended = incoming.socket.destroyed ? undefined : firstClose(outgoing, incoming.socket);
    const taken: (() => void)[] = [];
    try {
      for (const enter of isHeavy(c) ? [heavy, any] : [any]) taken.push(await enter(caller.id));
      await next();
    } finally {
      // A reply takes up memory until it has been read.
      void Promise.resolve(ended).then(() => {
        for (const leave of taken) leave();
      });
    }
  };
}

function firstClose(...emitters: NodeJS.EventEmitter[]): Promise<void> {
  return new Promise((resolve) => {
    function closed(): void {
      for (const emitter of emitters) emitter.off('close', closed);
      resolve();
    }
    for (const emitter of emitters) emitter.on('close', closed);
  });
}

function isHeavy({ req }: Context): boolean {
  const mayBeLarge = req.header('Transfer-Encoding') || Number(req.header('Content-Length')) > LARGE_BODY_BYTES;
  return Boolean(mayBeLarge) || DIARY_PATHS.includes(req.path);
}

/** Each route is counted apart, so that a person who has sent too much to one can still read, erase and leave. */
export function dailyLimits(method: string, path: string): { requests: Limit; kilobytes: Limit } {
  const megabytes = MEGABYTES_A_DAY_AT[path] ?? MEGABYTES_A_DAY;
  const limit = (unit: string, max: number, amount: string) => ({
    name: `${method} ${path} ${unit}`,
    max,
    windowMs: DAY_MS,
    refusal: `One account may send ${amount} a day here. Try again later.`,
  });
  return {
    requests: limit('requests', REQUESTS_A_DAY, `${REQUESTS_A_DAY} requests`),
    kilobytes: limit('kilobytes', megabytes * 1024, `${megabytes} MB`),
  };
}

/** Counts the request now, and its body when that has been read. */
export async function countRequest(c: Context, db: Db, person: Person): Promise<void> {
  const { requests, kilobytes } = dailyLimits(c.req.method, routePath(c));
  await spend(db, requests, person.id);
  c.set('countBody', (bytes) => spendBytes(db, kilobytes, person.id, bytes));
}
