/*
 * Serves the admin console's pages about readings: the filtered list, the summary of a period and
 * the photo or clip that was sent. Queries are read through schemas before the database is asked.
 * The list and the summary answer with JSON, and the media route with the stored bytes under their
 * own type.
 */
import { and, eq } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import { READING_OUTCOMES } from '@/lib/admin/readings/wire';
import { Failure } from '../../http/failure';
import { Uuid } from '../../http/fields';
import { readQuery } from '../../http/input';
import { CALL_KINDS, modelCallContents } from '../../modelCalls/schema';
import type { Services } from '../../services';
import { notHidden } from '../../sync/deleted';
import { PageNumber } from '../paging';
import { PeriodQuery } from '../period';
import { readingsPage } from './list';
import { readingsSummary } from './summary';

/**
 * Kind and user have no default: when left out they stay undefined, and the list then doesn't
 * filter by them.
 */
const ReadingsQuery = v.intersect([
  PeriodQuery,
  v.object({
    kind: v.optional(v.picklist(CALL_KINDS)),
    outcome: v.optional(v.picklist(READING_OUTCOMES), 'all'),
    user: v.optional(Uuid),
    page: PageNumber,
  }),
]);
const MediaQuery = v.object({ id: Uuid });

export function readingRoutes({ db }: Services): Hono {
  return new Hono()
    .get('/admin/analyses', async (c) => c.json(await readingsPage(db, readQuery(c, ReadingsQuery))))
    .get('/admin/analysis-summary', async (c) => c.json(await readingsSummary(db, readQuery(c, PeriodQuery))))
    .get('/admin/analysis-media', async (c) => {
      const { id } = readQuery(c, MediaQuery);
      // The id is that of the call, and hidden contents are left out here just as in the list.
      const [kept] = await db
        .select({ type: modelCallContents.mediaType, bytes: modelCallContents.media })
        .from(modelCallContents)
        .where(and(eq(modelCallContents.callId, id), notHidden('readings')));
      // A reading without contents, one whose contents are hidden and one that kept no media all
      // get the same 404.
      if (!kept?.type || !kept.bytes) throw new Failure(404, 'No photo or clip is kept for that reading');
      return c.body(kept.bytes, 200, { 'Content-Type': kept.type });
    });
}
