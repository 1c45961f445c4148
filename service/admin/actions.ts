import { Hono } from 'hono';
import * as v from 'valibot';
import { readBody } from '../http/input';
import type { Services } from '../services';
import { actOnDomains, DomainAction } from './domains';

const AdminAction = v.variant('action', [DomainAction]);

/** One route takes the actions on people, invitations and sign-up domains. */
export function actionRoutes(services: Services): Hono {
  return new Hono().post('/admin', async (c) => {
    const body = await readBody(c, AdminAction);
    return c.json(await actOnDomains(services.db, body));
  });
}
