/*
 * Signs operators in and out, sets up the first admin and changes an admin's password. A password
 * is checked through tryPassword, directly or by way of requireServerPassword, so the limits on
 * tries hold for login, setup and password change alike. Success in these three ends in signIn,
 * which starts a session, sets the cookie and also returns the token in the body.
 */
import { type Context, Hono } from 'hono';
import * as v from 'valibot';
import type { AdminSignIn, AdminUser, SetupStatus } from '@/lib/admin/accounts/wire';
import { Failure } from '../../http/failure';
import { Email, PersonName } from '../../http/fields';
import { readBody, requireJson } from '../../http/input';
import { hashSecret, matchesSecret } from '../../secrets';
import type { Services } from '../../services';
import { adminToken, clearAdminCookie, requireOperator, setAdminCookie } from '../caller';
import type { Admin } from '../schema';
import { choosePassword, createFirstAdmin, findAdmin, isSetupNeeded } from './admins';
import { NewPassword, Password, requireServerPassword, tryPassword } from './passwords';
import { endAdminSession, type Operator, startAdminSession } from './sessions';

/**
 * Without an email, the password is taken for the server's and the caller signs in as the owner.
 */
const Login = v.object({ email: v.optional(Email), password: Password });
const Setup = v.object({ ownerPassword: Password, name: PersonName, email: Email, password: NewPassword });
/**
 * The minimum length holds for `next` alone, so a shorter password that is already in use can
 * still be replaced.
 */
const PasswordChange = v.object({ current: Password, next: NewPassword });

/** The routes that come before the console's guard: each decides for itself who may call it. */
export function signInRoutes(services: Services): Hono {
  const { db } = services;

  async function signIn(c: Context, operator: Operator): Promise<Response> {
    const token = await startAdminSession(services, operator);
    setAdminCookie(c, services, token);
    return c.json({ token, admin: userOf(operator) } satisfies AdminSignIn);
  }

  return new Hono()
    .get('/admin/status', async (c) => c.json({ setupNeeded: await isSetupNeeded(db) } satisfies SetupStatus))
    .get('/admin/me', async (c) => c.json({ admin: userOf(await requireOperator(c, services)) }))
    .post('/admin/login', async (c) => {
      const { email, password } = await readBody(c, Login);
      if (email) return signIn(c, await tryPassword(c, services, email, () => authenticate(services, email, password)));
      await requireServerPassword(c, services, password);
      return signIn(c, 'owner');
    })
    .post('/admin/setup', async (c) => {
      const { ownerPassword, ...fields } = await readBody(c, Setup);
      await requireServerPassword(c, services, ownerPassword);
      return signIn(c, await createFirstAdmin(db, fields));
    })
    .post('/admin/password', async (c) => {
      // Not requireAdmin, which would refuse an admin with a one-time password, the very one who
      // has to get through here.
      const admin = await requireOperator(c, services);
      const { current, next } = await readBody(c, PasswordChange);
      if (admin === 'owner') throw new Failure(403, 'The server password is changed on the server');
      await tryPassword(c, services, admin.email, async () => {
        if (!(await matchesSecret(current, admin.passwordHash))) throw new Failure(403, 'Wrong current password');
      });
      // Comes after the check of the current password, so that try has already been given back.
      if (next === current) throw new Failure(400, 'The new password must differ from the current one');
      // The session is started with the admin that choosePassword returns. The seal depends on the
      // password hash, so one made from the `admin` read above would no longer match.
      return signIn(c, await choosePassword(db, admin, next));
    })
    .post('/admin/logout', async (c) => {
      requireJson(c);
      // Deleting the row voids the token itself, also where it is sent as a bearer token. Clearing
      // the cookie removes just the browser's copy.
      await endAdminSession(db, adminToken(c));
      clearAdminCookie(c, services);
      return c.json({ ok: true });
    });
}

function userOf(operator: Operator): AdminUser {
  if (operator === 'owner') return { name: 'Owner', owner: true, mustChange: false };
  return { name: operator.name, email: operator.email, owner: false, mustChange: operator.mustChange };
}

async function authenticate({ db }: Services, email: string, password: string): Promise<Admin> {
  const admin = await findAdmin(db, email);
  // An unknown address costs one hash too, so that the time of the answer doesn't tell who is an admin.
  if (!admin) await hashSecret(password);
  else if ((await matchesSecret(password, admin.passwordHash)) && !admin.disabled) return admin;
  // An unknown address, a wrong password and a disabled account end in the same answer. The throw
  // also keeps tryPassword from giving the try back.
  throw new Failure(401, 'Wrong email or password');
}
