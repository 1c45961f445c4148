/*
 * Tells who is signed in to the console, and signs admins in. Sign-in, setup and a change of
 * password share one path: send the form, insist on an admin in the reply, and store the token if
 * one came.
 */
import { adminRequest, setAdminToken } from '../../cloud/admin';
import type { AdminSignIn, AdminUser, SetupForm, SetupStatus } from './wire';

const UNREACHABLE = 'The server cannot be reached';
const NO_SIGN_IN = 'Could not sign in';

/** Who the token or the cookie belongs to. Any failure counts as nobody. */
export function currentAdmin(): Promise<AdminUser | null> {
  return adminRequest<Partial<AdminSignIn>>('/api/admin/me', UNREACHABLE)
    .then(({ admin }) => admin ?? null)
    .catch(() => null);
}

/**
 * Unlike `currentAdmin`, it passes a failure on, so that an unreachable server isn't taken for an
 * answer about the setup.
 */
export function adminStatus(): Promise<SetupStatus> {
  return adminRequest('/api/admin/status', UNREACHABLE);
}

async function keepSignIn(path: string, fallback: string, body: object): Promise<AdminUser> {
  const { token, admin } = await adminRequest<Partial<AdminSignIn>>(path, fallback, body);
  // This comes before the token is stored, so a reply that names no admin leaves the stored token
  // as it was.
  if (!admin) throw new Error(fallback);
  if (token) setAdminToken(token);
  return admin;
}

export function signIn(email: string, password: string): Promise<AdminUser> {
  return keepSignIn('/api/admin/login', NO_SIGN_IN, { email, password });
}

export function signInAsOwner(password: string): Promise<AdminUser> {
  return keepSignIn('/api/admin/login', NO_SIGN_IN, { password });
}

export function setUpFirstAdmin(form: SetupForm): Promise<AdminUser> {
  return keepSignIn('/api/admin/setup', 'Could not set up the admin', form);
}

export function changePassword(current: string, next: string): Promise<AdminUser> {
  return keepSignIn('/api/admin/password', 'Could not change the password', { current, next });
}
