import { sql } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import { DAY_MS } from '@/lib/time/instant';
import { requireCaller } from '../auth/caller';
import { Id, Jpeg, PHOTO_BODY_BYTES } from '../http/fields';
import { readBody, readQuery } from '../http/input';
import { type Limit, spendBytes } from '../limits/limits';
import type { Services } from '../services';
import { photoReply } from './photoReply';
import { photos } from './schema';

/** Far more than a day of meals. A device keeps one that is refused, and sends it with a later push. */
export const PHOTO_KILOBYTES_A_DAY: Limit = { name: 'photo-kilobytes', max: 512 * 1024, windowMs: DAY_MS };

const Download = v.object({ id: Id });
const Upload = v.object({ id: Id, dataUrl: Jpeg });

export function photoRoutes({ db }: Services): Hono {
  return new Hono()
    .get('/photo', async (c) => {
      const person = await requireCaller(c, db);
      return photoReply(c, db, person.id, readQuery(c, Download).id);
    })
    .put('/photo', async (c) => {
      const person = await requireCaller(c, db);
      const { id, dataUrl: jpeg } = await readBody(c, Upload, PHOTO_BODY_BYTES);
      await spendBytes(db, PHOTO_KILOBYTES_A_DAY, person.id, jpeg.length);
      await db
        .insert(photos)
        .values({ personId: person.id, id, jpeg })
        .onConflictDoUpdate({ target: [photos.personId, photos.id], set: { jpeg: sql`excluded.jpeg` } });
      return c.json({ ok: true });
    });
}
