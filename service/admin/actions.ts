/*
 * Takes the console's actions on people, invitations and sign-up domains through a single POST
 * route. The body is checked against one variant schema, whose `action` decides which other fields
 * must be there, and the switch then hands the checked values to the function that does the work.
 * Reads such as `invites` come the same way as changes.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { Email, Language, PersonName, Uuid } from '../http/fields';
import { readBody } from '../http/input';
import type { Services } from '../services';
import { actOnDomains, DomainAction } from './domains';
import { createPerson, deletePerson, setEmail, setInactive, setTrusted } from './people/access';
import { invite, openInvites, withdrawInvite } from './people/invites';
import { factsOf } from './people/person';

/**
 * DomainAction is a variant on `action` too and is nested as it is, so a new domain action needs
 * no change here.
 */
const AdminAction = v.variant('action', [
  v.object({ action: v.literal('create'), name: PersonName, email: Email }),
  v.object({ action: v.literal('email'), personId: Uuid, email: Email }),
  v.object({ action: v.literal('trust'), personId: Uuid, trusted: v.boolean() }),
  v.object({ action: v.picklist(['inactivate', 'reactivate', 'delete']), personId: Uuid }),
  v.object({ action: v.literal('invites') }),
  v.object({ action: v.literal('invite'), email: Email, lang: Language }),
  v.object({ action: v.literal('cancel-invite'), email: Email }),
  DomainAction,
]);

/** One route takes the actions on people, invitations and sign-up domains. */
export function actionRoutes(services: Services): Hono {
  const { db } = services;
  return new Hono().post('/admin', async (c) => {
    const body = await readBody(c, AdminAction);
    switch (body.action) {
      case 'create':
        return c.json({ person: factsOf(await createPerson(services, body.name, body.email)) });
      case 'email':
        await setEmail(db, body.personId, body.email);
        return c.json({ ok: true });
      // The wanted state is sent, not a toggle, so a repeated request leaves the same result.
      case 'trust':
        await setTrusted(db, body.personId, body.trusted);
        return c.json({ ok: true });
      case 'inactivate':
      case 'reactivate':
        await setInactive(db, body.personId, body.action === 'inactivate');
        return c.json({ ok: true });
      case 'delete':
        await deletePerson(db, body.personId);
        return c.json({ ok: true });
      case 'invites':
        return c.json({ invites: await openInvites(db) });
      case 'invite':
        await invite(services, body.email, body.lang);
        return c.json({ invite: { email: body.email } });
      case 'cancel-invite':
        await withdrawInvite(db, body.email);
        return c.json({ ok: true });
      // What is left here are the domain actions. An action added to the schema without a case of
      // its own would reach this call and fail the type check, as actOnDomains takes nothing else.
      default:
        return c.json(await actOnDomains(db, body));
    }
  });
}
