/*
 * Tests the accounts of the admin console over HTTP: first set-up, login, passwords, sessions and
 * domains. There are two ways in, the owner's with the server password and an admin's with an
 * address and a password, and both give a token or cookie that later requests carry. The tests
 * share one service and its settings, so one that changes a setting has to put it back. Some call
 * the service's own functions or move time on, to reach moments that requests alone would hardly
 * hit.
 */
import { afterAll, assert, expect, onTestFinished, test, vi } from 'vitest';
import { adminListDomains, adminRemoveDomain, adminSaveDomain } from '@/lib/admin/accounts/domains';
import { currentAdmin, signIn, signInAsOwner } from '@/lib/admin/accounts/session';
import type { AdminSignIn, NewAdmin, PasswordReset } from '@/lib/admin/accounts/wire';
import { endAdminSession } from '@/lib/cloud/admin';
import { DAY_MS, HOUR_MS } from '@/lib/time/instant';
import { build } from '@/platform/app/build';
import { type Client, clientAt } from '../../testing/client';
import { databaseContents } from '../../testing/contents';
import { ADMIN_ACCOUNT_PASSWORD, newEmail, startTestService } from '../../testing/service';
import { letTimePass } from '../../testing/time';
import { admins } from '../schema';
import { choosePassword, findAdmin } from './admins';

vi.setConfig({ testTimeout: 60_000 });

const ADMIN_PASSWORD = 'the server password';
const NEW_PASSWORD = 'thyme and honey';
const JSON_TYPE = { 'Content-Type': 'application/json' };

const service = await startTestService({ ADMIN_PASSWORD, PUBLIC_URL: 'https://velmaris.example' });
/**
 * The same object that the service reads, so a test can change the server password while the
 * service runs.
 */
const { settings } = service.services;
afterAll(service.close);
// Points the console's own client functions, which the domain test calls, at this service.
build.apiUrl = service.url;

/**
 * Gives the status together with the client, so one helper does for logins that succeed and for
 * those that are refused.
 */
async function logIn(body: object) {
  const reply = await service.visitor.post<AdminSignIn>('/api/admin/login', body);
  return { ...clientAt(service.url, reply.body.token), status: reply.status };
}

/**
 * A probe for how far a session reaches: 200 for a working one, 401 for none, and 403 while a
 * one-time password still has to be replaced.
 */
async function listStatus(client: Client): Promise<number> {
  return (await client.get('/api/admin/admins')).status;
}

function setUp(fields?: object) {
  const form = { ownerPassword: ADMIN_PASSWORD, name: 'Zoe', email: newEmail(), password: NEW_PASSWORD };
  return service.visitor.post('/api/admin/setup', { ...form, ...fields });
}

test('set-up takes the server password and a long enough new one, and works once', async () => {
  // Set-up is open only while there is no admin at all.
  await service.db.delete(admins);
  expect((await setUp({ ownerPassword: 'a wrong password' })).status).toBe(401);
  expect((await setUp({ password: '123456789' })).status).toBe(400);
  expect((await service.visitor.get('/api/admin/status')).body).toEqual({ setupNeeded: true });

  // The table lock in `createFirstAdmin` makes the second wait. It then finds an admin there and
  // gets 409, whichever of the two came first.
  const atOnce = await Promise.all([setUp(), setUp()]);
  expect(atOnce.map(({ status }) => status).sort()).toEqual([200, 409]);
  expect((await service.visitor.get('/api/admin/status')).body).toEqual({ setupNeeded: false });
});

test("the owner's session ends with the server password, and without one nobody is the owner", async () => {
  // Later tests log in with the server password, so it is put back even if this test fails.
  onTestFinished(() => void Object.assign(settings, { ADMIN_PASSWORD }));
  const owner = await logIn({ password: ADMIN_PASSWORD });
  // The owner is known by the server password alone and has no account among the admins.
  expect((await owner.get('/api/admin/admins')).body).toMatchObject({ me: null });

  for (const password of ['another password', undefined]) {
    // The session was opened with the old password, and has to end both when that is changed and
    // when it is taken away.
    settings.ADMIN_PASSWORD = password;
    expect(await listStatus(owner)).toBe(401);
  }
  expect((await logIn({ password: '' })).status).toBe(403);
  expect(await setUp({ ownerPassword: '' })).toMatchObject({
    status: 403,
    body: { error: expect.stringContaining('ADMIN_PASSWORD') },
  });
});

test('the cookie alone is a session, until a logout in JSON', async () => {
  const body = JSON.stringify({ password: ADMIN_PASSWORD });
  const login = await service.visitor.fetch('/api/admin/login', { method: 'POST', headers: JSON_TYPE, body });
  // The first part of the header is the cookie's name and value, which is sent back by hand below.
  // The rest are its attributes.
  const [Cookie = '', ...attributes] = login.headers.get('Set-Cookie')?.split('; ') ?? [];
  expect(attributes).toEqual(expect.arrayContaining(['HttpOnly', 'SameSite=Strict', 'Secure', 'Path=/api/admin']));

  const me = async () => (await service.visitor.fetch('/api/admin/me', { headers: { Cookie } })).status;
  const logOut = (headers: object) =>
    service.visitor.fetch('/api/admin/logout', { method: 'POST', headers: { Cookie, ...headers } });
  // A logout that is not marked as JSON is refused with 415 and leaves the session open. Each pair
  // is read in order, so `me` is asked after the logout has been answered.
  expect([(await logOut({})).status, await me()]).toEqual([415, 200]);
  expect([(await logOut(JSON_TYPE)).status, await me()]).toEqual([200, 401]);
});

test('a one-time password opens nothing until it is replaced, and no secret is stored as it is', async () => {
  const admin = await service.signInAdmin();
  const email = newEmail();
  const create = () => admin.post<NewAdmin>('/api/admin/admins', { action: 'create', name: 'Nikos', email });
  const current = (await create()).body.temporaryPassword;
  expect((await create()).status).toBe(409);

  // The address is typed in capitals here, and has to find the account all the same.
  const newcomer = await logIn({ email: email.toUpperCase(), password: current });
  const change = (body: object) => newcomer.post<AdminSignIn>('/api/admin/password', { current, ...body });
  expect(await listStatus(newcomer)).toBe(403);
  // The new password may be neither the one-time password again nor as short as nine characters.
  for (const next of [current, '123456789']) expect((await change({ next })).status).toBe(400);
  expect((await change({ current: 'wrong', next: NEW_PASSWORD })).status).toBe(403);

  const { token } = (await change({ next: NEW_PASSWORD })).body;
  // The change ends every session of the account, the one that asked for it included, and its
  // reply brings the token of a new one.
  expect([await listStatus(newcomer), await listStatus(clientAt(service.url, token))]).toEqual([401, 200]);
  expect((await logIn({ email, password: current })).status).toBe(401);
  // Searches all tables for the token and the new password as plain text.
  expect(JSON.stringify(await databaseContents(service.db))).not.toMatch(new RegExp(`${token}|${NEW_PASSWORD}`));
});

test.each(['reset', 'disable', 'delete'])('"%s" ends the sessions of another admin for good', async (action) => {
  const [admin, other] = [await service.signInAdmin(), await service.signInAdmin()];
  const act = (body: object) => admin.post<PasswordReset>('/api/admin/admins', { action, ...body });
  // Admins cannot do this to their own account. The id goes in capitals, so a plain comparison of
  // strings would miss that it is the same.
  expect((await act({ id: admin.id.toUpperCase() })).status).toBe(409);

  expect((await act({ id: other.id })).status).toBe(200);
  expect((await logIn({ email: other.email, password: ADMIN_ACCOUNT_PASSWORD })).status).toBe(401);
  // For a disabled account this opens the login again, but must not revive the old session. A
  // deleted one cannot be enabled, so the status is left unchecked.
  await act({ action: 'enable', id: other.id });
  expect([await listStatus(other), await listStatus(admin)]).toEqual([401, 200]);
});

test.each(['reset', 'disable'])('a password change that is overtaken by "%s" does not go through', async (action) => {
  const [admin, other] = [await service.signInAdmin(), await service.signInAdmin()];
  // Stands for a password change that has checked the old password but not yet written the new
  // one. A reset then changes the hash, and disabling changes the flag, so the condition in
  // `choosePassword` matches no row.
  const asChecked = await findAdmin(service.db, other.email);
  assert(asChecked);
  await admin.post('/api/admin/admins', { action, id: other.id });
  await expect(choosePassword(service.db, asChecked, NEW_PASSWORD)).rejects.toThrow('Sign in as an admin first');
});

test('a session that began as its account was disabled does not wake when it is enabled', async () => {
  // Leaves a session on an account that is disabled already, as a login does that was under way at
  // that moment.
  const [admin, late] = [await service.signInAdmin(), await service.signInAdmin({ disabled: true })];
  await admin.post('/api/admin/admins', { action: 'enable', id: late.id });
  expect(await listStatus(late)).toBe(401);
  expect((await logIn({ email: late.email, password: ADMIN_ACCOUNT_PASSWORD })).status).toBe(200);
});

test("the console's own client signs in, keeps the domains and signs out", async () => {
  await expect(signInAsOwner('wrong')).rejects.toThrow('Wrong server password');
  const { email } = await service.signInAdmin();
  await signIn(email, ADMIN_ACCOUNT_PASSWORD);
  expect(await currentAdmin()).toEqual({ name: 'Zoe', email, owner: false, mustChange: false });

  // One person is at the domain and one at a subdomain. The count of 1 below shows that the
  // subdomain is not taken in.
  for (const domain of ['uoa.gr', 'di.uoa.gr']) await service.signIn({ email: newEmail(domain) });
  // Saved with an @ and capitals, then again in plain form: one entry must remain, with 3 invites
  // in place of 1.
  await adminSaveDomain('@UOA.gr', 1);
  expect(await adminSaveDomain('uoa.gr', 3)).toEqual({
    domains: [{ domain: 'uoa.gr', people: 1, invitesPerPerson: 3 }],
  });
  await expect(adminSaveDomain('gr', 3)).rejects.toThrow('Invalid domain');
  expect(await adminRemoveDomain('uoa.gr')).toEqual({ domains: [] });

  await endAdminSession();
  expect(await currentAdmin()).toBeNull();
  await expect(adminListDomains()).rejects.toThrow('Sign in as an admin first');
});

test('ten wrong tries shut an account for a while, and a session lapses after a week', async () => {
  const admin = await service.signInAdmin();
  const tryIt = async (password: string) => (await logIn({ email: admin.email, password })).status;
  // Sent all at once, so the count has to hold for tries that overlap. Ten of the twelve are told
  // that the password is wrong, and the other two get another answer.
  const tries = await Promise.all(Array.from({ length: 12 }, () => tryIt('a guess')));
  expect(tries.filter((status) => status === 401)).toHaveLength(10);
  // While the account is shut, even the right password is refused.
  expect(await tryIt(ADMIN_ACCOUNT_PASSWORD)).toBe(429);

  letTimePass(HOUR_MS);
  // After an hour the login works again. The session from before the wrong tries still works too,
  // since they shut only the login.
  expect([await tryIt(ADMIN_ACCOUNT_PASSWORD), await listStatus(admin)]).toEqual([200, 200]);
  letTimePass(7 * DAY_MS);
  expect(await listStatus(admin)).toBe(401);
});
