/*
 * Lets an admin list the admin accounts and create, reset, disable, enable or delete them. Both
 * routes ask requireAdmin first, so an admin who still has to choose a password is refused before
 * the body is read. The POST body is checked against AccountAction, and its `action` then picks
 * the branch.
 */
import { eq } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import type { AdminList, NewAdmin, PasswordReset } from '@/lib/admin/accounts/wire';
import { Failure } from '../../http/failure';
import { Email, PersonName, Uuid } from '../../http/fields';
import { readBody } from '../../http/input';
import type { Services } from '../../services';
import { requireAdmin } from '../caller';
import { admins } from '../schema';
import { accountOf, createAdmin, resetPassword, setDisabled } from './admins';
import { newOneTimePassword } from './passwords';
import { adminIdOf } from './sessions';

/**
 * The id is put in lower case because it is compared with the caller's own id as plain text. A
 * UUID sent in capitals would slip past that comparison and still match the same row in the
 * database.
 */
const AccountAction = v.variant('action', [
  v.object({ action: v.literal('create'), name: PersonName, email: Email }),
  v.object({ action: v.picklist(['reset', 'disable', 'enable', 'delete']), id: v.pipe(Uuid, v.toLowerCase()) }),
]);

export function adminAccountRoutes(services: Services): Hono {
  const { db } = services;
  return new Hono()
    .get('/admin/admins', async (c) => {
      const me = adminIdOf(await requireAdmin(c, services));
      const all = await db.select().from(admins).orderBy(admins.createdAt);
      return c.json({ me, admins: all.map(accountOf) } satisfies AdminList);
    })
    .post('/admin/admins', async (c) => {
      // Null for the owner, whom no id in a body can equal: the owner may act on every account.
      const me = adminIdOf(await requireAdmin(c, services));
      const body = await readBody(c, AccountAction);
      // Whoever acts keeps their access, so the admins can never lock themselves out altogether.
      if ('id' in body && body.id === me) throw new Failure(409, 'Another admin must do that to your account');

      switch (body.action) {
        case 'create': {
          // The plain password leaves in this one answer. With `mustChange` set, requireAdmin
          // turns the new admin away until they have chosen their own.
          const password = newOneTimePassword();
          const admin = await createAdmin(db, { name: body.name, email: body.email, password, mustChange: true });
          return c.json({ admin: accountOf(admin), temporaryPassword: password } satisfies NewAdmin);
        }
        case 'reset': {
          const temporaryPassword = newOneTimePassword();
          await resetPassword(db, body.id, temporaryPassword);
          return c.json({ temporaryPassword } satisfies PasswordReset);
        }
        case 'disable':
        case 'enable':
          await setDisabled(db, body.id, body.action === 'disable');
          return c.json({ ok: true });
        case 'delete':
          await db.delete(admins).where(eq(admins.id, body.id));
          return c.json({ ok: true });
      }
    });
}
