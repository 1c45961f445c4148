/*
 * Serves the signed-in person's own account: its export, the actions on it, and its deletion.
 * Every handler first asks `requireCaller` who is calling and works on that person alone, so no
 * request names the account it means. Posts share one address and are told apart by `action`,
 * which is validated before anything is changed. The work on the stored data is done by the
 * functions in `belongings`.
 */
import { eq } from 'drizzle-orm';
import { Hono } from 'hono';
import * as v from 'valibot';
import { requireCaller } from '../auth/caller';
import { Email, Language, PersonName } from '../http/fields';
import { readBody } from '../http/input';
import { streamedJson } from '../http/streamedJson';
import { cancelMyInvite, myInvites, sendMyInvite } from '../invitations/myInvites';
import { rememberFormer } from '../people/admission';
import { userOf } from '../people/people';
import { people } from '../people/schema';
import type { Services } from '../services';
import { exportAccount, removeAccount, resetAccount } from './belongings';

const AccountAction = v.variant('action', [
  v.object({ action: v.literal('rename'), name: PersonName }),
  v.object({ action: v.literal('reset') }),
  v.object({ action: v.literal('invites') }),
  // Any text: a bad address is refused further on, with a reason that the app can show.
  v.object({ action: v.literal('invite'), email: v.string(), lang: Language }),
  v.object({ action: v.literal('cancel-invite'), email: Email }),
]);

export function accountRoutes(services: Services): Hono {
  const { db } = services;
  return new Hono()
    .get('/account', async (c) => {
      const fields = await exportAccount(db, await requireCaller(c, db));
      // The compressor would take in the whole export, however slowly it is read.
      c.header('Cache-Control', 'no-store, no-transform');
      // The long lists in `fields` are still unread generators, so the database is read while the
      // reply goes out. Headers have to be set before this.
      return streamedJson(c, fields);
    })
    .post('/account', async (c) => {
      const person = await requireCaller(c, db);
      const body = await readBody(c, AccountAction);
      switch (body.action) {
        case 'rename':
          await db.update(people).set({ name: body.name }).where(eq(people.id, person.id));
          // `person` was read before the update, so the new name is laid over it.
          return c.json({ user: userOf({ ...person, name: body.name }) });
        case 'reset':
          await resetAccount(db, person);
          return c.json({ ok: true });
        case 'invites':
          return c.json(await myInvites(db, person));
        case 'invite':
          await sendMyInvite(services, person, body.email, body.lang);
          // Answers with the list as it is after the change, so the app needs no second request.
          return c.json(await myInvites(db, person));
        case 'cancel-invite':
          await cancelMyInvite(db, person, body.email);
          return c.json(await myInvites(db, person));
      }
    })
    .delete('/account', async (c) => {
      const person = await requireCaller(c, db);
      // Both steps or neither: were the address not remembered, the account would stay too. The
      // address comes from `person`, which was read before its row goes.
      await db.transaction(async (tx) => {
        await removeAccount(tx, person);
        await rememberFormer(tx, person.email);
      });
      return c.json({ ok: true });
    });
}
