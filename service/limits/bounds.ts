import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import { routePath } from 'hono/route';
import { DAY_MS } from '@/lib/time/instant';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { MEGABYTE } from '../http/input';
import type { Person } from '../people/schema';
import type { Settings } from '../settings';
import { clientOf } from './client';
import { lanes } from './lanes';
import { type Limit, spend, spendBytes } from './limits';

// What holds on every route for one person, far above real use. A route adds a limit only where it needs a lower one.

const REQUESTS_AT_ONCE = 6;
/** Without a session, as every file of the app is asked for. Many people can share a network address. */
const VISITS_AT_ONCE = 32;
/** More than the app's photo in Base64, so that a reading which waits for the model holds up no sync. */
const LARGE_BODY_BYTES = 3 * MEGABYTE;
/** A small request to these can bring whole months into memory. */
const DIARY_PATHS = ['/api/sync', '/api/account'];

const REQUESTS_A_DAY = 20_000;
const MEGABYTES_A_DAY = 128;
/** A device sends a photo again for as long as it is not stored, or not read. */
const MEGABYTES_A_DAY_AT: Record<string, number> = { '/api/photo': 512, '/api/analyze': 512 };

/**
 * Bounds the memory and the database connections that one person or visitor holds: a few requests run at once, and
 * of a person's only one may be heavy. The others wait with their bodies unread.
 */
export function inLanes(settings: Settings): MiddlewareHandler<{ Bindings: HttpBindings }> {
  const [heavy, any, visits] = [lanes(1), lanes(REQUESTS_AT_ONCE), lanes(VISITS_AT_ONCE)];

  return async (c, next) => {
    const { caller } = c.var;
    const subject = caller?.id ?? clientOf(c, settings);
    const ofPerson = isHeavy(c) ? [heavy, any] : [any];

    const { outgoing } = c.env;
    const ended = outgoing.closed ? undefined : new Promise((resolve) => outgoing.once('close', resolve));
    const taken: (() => void)[] = [];
    try {
      for (const enter of caller ? ofPerson : [visits]) taken.push(await enter(subject));
      if (outgoing.closed && c.req.method === 'GET') throw new Failure(408, 'Nobody waits for this any more');
      await next();
    } finally {
      // A reply takes up memory until it has been read.
      void Promise.resolve(ended).then(() => {
        for (const leave of taken) leave();
      });
    }
  };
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
