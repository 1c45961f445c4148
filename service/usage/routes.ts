import { Hono } from 'hono';
import * as v from 'valibot';
import { DAY_MS, MINUTE_MS } from '@/lib/time/instant';
import { clamp } from '@/lib/values/numbers';
import { Finite } from '@/lib/values/parse';
import { requireCaller } from '../auth/caller';
import { Id, Instant, notAList, textUpTo } from '../http/fields';
import { MEGABYTE, readBody } from '../http/input';
import { clientOf } from '../limits/client';
import { type Limit, spend, spendBytes } from '../limits/limits';
import { markSeen } from '../people/people';
import type { Services } from '../services';
import { appOpens, events } from './schema';

/** Visitors may send events too. One device sends about four batches a minute, and many can share an address. */
const BATCHES: Limit = { name: 'event-batches', max: 300, windowMs: MINUTE_MS };
/** Of one person, or of the visitors at one address. */
const KILOBYTES_A_DAY: Limit = { name: 'event-kilobytes', max: 10 * 1024, windowMs: DAY_MS };
/** Events wait in a device's memory only, so one that claims to be older than this has a wrong clock. */
const OLDEST_EVENT_MS = 7 * DAY_MS;

const Props = v.pipe(notAList(v.record(textUpTo(64), v.union([textUpTo(200), Finite, v.boolean()]))), v.maxEntries(32));

const Batch = v.object({
  device: Id,
  platform: Id,
  appVersion: v.nullish(textUpTo(64)),
  events: v.pipe(v.array(v.object({ name: Id, at: Instant, props: v.optional(Props, {}) })), v.maxLength(500)),
});

export function usageRoutes({ db, settings }: Services): Hono {
  return new Hono()
    .post('/events', async (c) => {
      const client = clientOf(c, settings);
      await spend(db, BATCHES, client);
      const { events: sent, ...sender } = await readBody(c, Batch, MEGABYTE);
      // A device keeps its token after the session has ended; it is a visitor then.
      const personId = c.var.caller?.id;
      const rows = sent.map((event) => ({ ...sender, ...event, personId, at: believable(event.at) }));
      await spendBytes(db, KILOBYTES_A_DAY, personId ?? client, Buffer.byteLength(JSON.stringify(rows)));
      if (rows.length > 0) await db.insert(events).values(rows);
      return c.json({ ok: true });
    })
    .post('/activity', async (c) => {
      const person = await requireCaller(c, db);
      await db.insert(appOpens).values({ personId: person.id, at: new Date() });
      await markSeen(db, person);
      return c.json({ ok: true });
    });
}

function believable(claimed: string): Date {
  const now = Date.now();
  return new Date(clamp(Date.parse(claimed), now - OLDEST_EVENT_MS, now));
}
