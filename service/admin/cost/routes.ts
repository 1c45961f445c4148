/*
 * Serves the figures of costOverview for the period in the query, which is parsed before the
 * database is asked.
 */
import { Hono } from 'hono';
import { readQuery } from '../../http/input';
import type { Services } from '../../services';
import { PeriodQuery } from '../period';
import { costOverview } from './overview';

export function costRoutes(services: Services): Hono {
  return new Hono().get('/admin/overview', async (c) =>
    c.json(await costOverview(services, readQuery(c, PeriodQuery))),
  );
}
