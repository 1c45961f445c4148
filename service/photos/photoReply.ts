/*
 * Answers with a stored photo as a JPEG, or with 404 when the query finds none.
 */
import { and, eq } from 'drizzle-orm';
import type { Context } from 'hono';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { notHidden } from '../sync/deleted';
import { photos } from './schema';

export async function photoReply(c: Context, db: Db, personId: string, id: string): Promise<Response> {
  // The owner is part of the condition, so asking for the id of somebody else's photo gets the
  // same 404 as an id that does not exist.
  const [photo] = await db
    .select({ jpeg: photos.jpeg })
    .from(photos)
    .where(and(eq(photos.personId, personId), eq(photos.id, id), notHidden('photos')));
  return jpegReply(c, photo);
}

export function jpegReply(c: Context, photo: Pick<typeof photos.$inferSelect, 'jpeg'> | undefined): Response {
  if (!photo) throw new Failure(404, 'No such photo');
  // The length is how a phone tells a whole photo from a part of one.
  return c.body(photo.jpeg, 200, { 'Content-Type': 'image/jpeg', 'Content-Length': String(photo.jpeg.length) });
}
