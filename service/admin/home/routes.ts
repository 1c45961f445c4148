/*
 * Serves the console's home page and, on separate paths, the same summary to admins who use the
 * app. The handlers read the period from the query and pass it on to `summaryOf` or `activityOf`.
 * The stats routes look up the caller themselves and ask `maySeeStats` about them.
 */
import { Hono } from 'hono';
import { requireCaller } from '../../auth/caller';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
import { readQuery } from '../../http/input';
import type { Person } from '../../people/schema';
import type { Services } from '../../services';
import { findAdmin } from '../accounts/admins';
import { PeriodQuery } from '../period';
import { activityOf } from './activity';
import { summaryOf } from './summary';

export function homeRoutes(services: Services): Hono {
  return new Hono()
    .get('/admin/home', async (c) => c.json(await summaryOf(services, readQuery(c, PeriodQuery))))
    .get('/admin/activity', async (c) => c.json(await activityOf(services.db, readQuery(c, PeriodQuery))));
}

/** The summary alone, which names nobody, for an admin who is signed in to the app but not to the console. */
export function statsRoutes(services: Services): Hono {
  const { db } = services;
  return new Hono()
    .get('/stats/access', async (c) => c.json({ allowed: await maySeeStats(db, await requireCaller(c, db)) }))
    .get('/stats', async (c) => {
      // Comes before the query is read, so a refused caller costs no summary.
      if (!(await maySeeStats(db, await requireCaller(c, db)))) throw new Failure(403, 'Statistics are for admins');
      return c.json(await summaryOf(services, readQuery(c, PeriodQuery)));
    });
}

async function maySeeStats(db: Db, person: Person): Promise<boolean> {
  const admin = await findAdmin(db, person.email);
  // An admin is matched by the person's email; a disabled one counts as none.
  return admin !== undefined && !admin.disabled;
}
