/*
 * Renames, exports, resets and deletes the signed-in user's account at one address, told apart by
 * the method and by the `action` in the body. Every call goes through one helper that throws on a
 * refusal, so what follows it runs on success alone.
 */
import { cloudFetch, jsonRequest } from '../client';
import { requireOk } from '../failure';
import { writeSessionToken } from '../session';
import type { User } from '../user';
import { readUserReply, requireUser } from './userReply';

export const ACCOUNT_PATH = '/api/account';

const RENAME_FAILED = 'Could not change the name';

async function accountRequest(options: RequestInit, fallback: string): Promise<Response> {
  return requireOk(await cloudFetch(ACCOUNT_PATH, options), fallback);
}

export async function renameAccount(name: string): Promise<User> {
  const reply = await accountRequest(jsonRequest('POST', { action: 'rename', name }), RENAME_FAILED);
  // A success that names no user counts as a failed rename.
  return requireUser(await readUserReply(reply), RENAME_FAILED);
}

/** Everything that the service holds about the user. The app only hands it on. */
export async function exportAccount(): Promise<unknown> {
  const reply = await accountRequest({}, 'Could not export');
  return reply.json();
}

export async function resetAccountRemote(): Promise<void> {
  // The stored session stays, since the account itself lives on.
  await accountRequest(jsonRequest('POST', { action: 'reset' }), 'Could not reset account data');
}

export async function deleteAccountRemote(): Promise<void> {
  await accountRequest({ method: 'DELETE' }, 'Could not delete account data');
  // Comes after the deletion has succeeded. Dropped any earlier, the token would be missing for
  // another try.
  await writeSessionToken(null);
}
