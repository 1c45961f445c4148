/*
 * Serves the admin console's pages about people: the list, one person's report, a page of their
 * photos and a single photo. Each route reads its query through a schema first and hands typed
 * values to the function that does the work. Three of them answer with JSON, while the single
 * photo's reply comes straight from photoReply.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { PEOPLE_SORTS, PEOPLE_STATUSES } from '@/lib/admin/people/wire';
import { Id, textUpTo, Uuid } from '../../http/fields';
import { readQuery } from '../../http/input';
import { photoReply } from '../../photos/photoReply';
import type { Services } from '../../services';
import { PageNumber } from '../paging';
import { PeriodQuery } from '../period';
import { peoplePage } from './list';
import { personReport } from './person';
import { personPhotos } from './photos';

/**
 * Without parameters of its own the list starts with an empty search, all statuses and the last
 * seen first. The period has no default.
 */
const PeopleQuery = v.intersect([
  PeriodQuery,
  v.object({
    q: v.optional(textUpTo(254), ''),
    status: v.optional(v.picklist(PEOPLE_STATUSES), 'all'),
    sort: v.optional(v.picklist(PEOPLE_SORTS), 'lastSeen'),
    dir: v.optional(v.picklist(['asc', 'desc']), 'desc'),
    page: PageNumber,
  }),
]);
const PersonQuery = v.intersect([PeriodQuery, v.object({ id: Uuid })]);
const PhotosQuery = v.object({ id: Uuid, page: PageNumber });
/**
 * The photo's id goes with its user, since the lookup takes both.
 */
const PhotoQuery = v.object({ user: Uuid, id: Id });

export function peopleRoutes({ db }: Services): Hono {
  return new Hono()
    .get('/admin/people', async (c) => c.json(await peoplePage(db, readQuery(c, PeopleQuery))))
    .get('/admin/person', async (c) => {
      // Once the id is taken out, the rest is the period.
      const { id, ...period } = readQuery(c, PersonQuery);
      return c.json(await personReport(db, id, period));
    })
    .get('/admin/person-photos', async (c) => {
      const { id, page } = readQuery(c, PhotosQuery);
      return c.json(await personPhotos(db, id, page));
    })
    .get('/admin/person-photo', (c) => {
      const { user, id } = readQuery(c, PhotoQuery);
      return photoReply(c, db, user, id);
    });
}
