/*
 * Puts the admin routes together, with one guard in front of the resources that need a signed-in
 * admin.
 */
import { Hono } from 'hono';
import type { Services } from '../services';
import { adminAccountRoutes } from './accounts/routes';
import { signInRoutes } from './accounts/signInRoutes';
import { actionRoutes } from './actions';
import { requireAdmin } from './caller';
import { costRoutes } from './cost/routes';
import { homeRoutes } from './home/routes';
import { peopleRoutes } from './people/routes';
import { readingRoutes } from './readings/routes';
import { reviewRoutes } from './review/routes';

/** What only an admin may call. Their paths begin with "/admin", where the guard stands before them all. */
const GUARDED_RESOURCES: ((services: Services) => Hono)[] = [
  adminAccountRoutes,
  actionRoutes,
  peopleRoutes,
  homeRoutes,
  costRoutes,
  readingRoutes,
  reviewRoutes,
];

export function adminRoutes(services: Services): Hono {
  const app = new Hono().route('/', signInRoutes(services));
  // The order matters, as Hono runs handlers in the order they were registered. The sign-in routes
  // come before the guard and can answer without a session; a resource mounted above this line
  // would escape it too.
  app.use('/admin/*', async (c, next) => {
    await requireAdmin(c, services);
    await next();
  });
  for (const routes of GUARDED_RESOURCES) app.route('/', routes(services));
  return app;
}
