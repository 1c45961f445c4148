/*
 * Exposes sign-in over HTTP as one path, `/auth`. A GET is the start of the app: it tells who is
 * signed in and prolongs the session. A POST carries an `action`, whose schema is checked before
 * the matching function in `signIn`, `sessions` or `invitations` does the work. The two actions
 * that could be used to flood mailboxes or guess codes first spend from a limit counted per
 * client.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { HOUR_MS } from '@/lib/time/instant';
import { Email, Language, PersonName, textUpTo } from '../http/fields';
import { readBody } from '../http/input';
import { requireInvitation } from '../invitations/invitations';
import { clientOf } from '../limits/client';
import { type Limit, spend } from '../limits/limits';
import { markSeen, userOf } from '../people/people';
import type { Services } from '../services';
import { bearerToken, requireCaller } from './caller';
import { SignInCode } from './codes';
import { endSession, renewSession } from './sessions';
import { join, sendCode, signUp, verifyCode } from './signIn';

const Token = textUpTo(200);

/**
 * The value of `action` selects the one schema the rest of the body must fit, and narrows the type
 * in each `case` below.
 */
const AuthAction = v.variant('action', [
  v.object({ action: v.literal('send'), email: Email, lang: Language }),
  v.object({ action: v.literal('verify'), email: Email, code: SignInCode }),
  v.object({ action: v.literal('signup'), signup: Token, name: PersonName }),
  v.object({ action: v.literal('invite'), token: Token }),
  v.object({ action: v.literal('join'), token: Token, name: PersonName }),
  v.object({ action: v.literal('signout') }),
]);

export function authRoutes(services: Services): Hono {
  const { db, settings } = services;
  const sends: Limit = { name: 'client-codes', max: settings.CLIENT_CODES_PER_HOUR, windowMs: HOUR_MS };
  // Three checks for each code a client may ask for: with 1000 codes an hour, 3000 checks.
  const checks: Limit = { name: 'client-checks', max: 3 * sends.max, windowMs: HOUR_MS };

  return new Hono()
    .get('/auth', async (c) => {
      // Comes before the renewal, which does not look at the expiry itself and would revive a
      // session that has run out.
      const person = await requireCaller(c, db);
      await renewSession(db, bearerToken(c));
      await markSeen(db, person);
      return c.json({ user: userOf(person), authRequired: true });
    })
    .post('/auth', async (c) => {
      const body = await readBody(c, AuthAction);
      switch (body.action) {
        case 'send':
          // Spent before anything is sent, so a client over its limit causes no mail.
          await spend(db, sends, clientOf(c, settings));
          await sendCode(services, body.email, body.lang);
          return c.json({ ok: true });
        case 'verify':
          await spend(db, checks, clientOf(c, settings));
          return c.json(await verifyCode(services, body.email, body.code));
        case 'signup':
          return c.json(await signUp(services, body.signup, body.name));
        case 'invite':
          // Only looks the invitation up, so that it can still be used to join.
          return c.json({ email: (await requireInvitation(db, body.token)).email });
        case 'join':
          return c.json(await join(services, body.token, body.name));
        case 'signout':
          // Asks for no live session: a token without a row deletes nothing, and the reply is the
          // same.
          await endSession(db, bearerToken(c));
          return c.json({ ok: true });
      }
    });
}
