/*
 * Lets a signed-in person store and fetch their own photos. Both routes take the person from the
 * session and never from the request's fields, so an id reaches only the caller's rows.
 */
import { sql } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import { requireCaller } from '../auth/caller';
import { Id, Jpeg, PHOTO_BODY_BYTES } from '../http/fields';
import { readBody, readQuery } from '../http/input';
import type { Services } from '../services';
import { renewMonthOf } from '../sync/months';
import { photoReply } from './photoReply';
import { photos } from './schema';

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
      // Uploading again under the same id replaces the bytes, where excluded.jpeg is the value
      // that this insert brought. A device may therefore repeat an upload.
      await db
        .insert(photos)
        .values({ personId: person.id, id, jpeg })
        .onConflictDoUpdate({ target: [photos.personId, photos.id], set: { jpeg: sql`excluded.jpeg` } });
      await renewMonthOf(db, person.id, id);
      return c.json({ ok: true });
    });
}
