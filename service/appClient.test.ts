/*
 * Drives the app's real client functions against a running test service, through one long story in
 * which each step relies on the state left by the one before. One person signs up, stores a photo
 * and a meal, resets the account, invites a friend and signs out. The friend then joins through
 * the invitation and deletes the new account. Along the way it checks that refusals arrive as the
 * reasons the client knows.
 */
import { afterAll, expect, test } from 'vitest';
import { deleteAccountRemote, exportAccount, renameAccount, resetAccountRemote } from '@/lib/cloud/account/account';
import {
  fetchAuthStatus,
  fetchInvite,
  joinWithInvite,
  requestSignInCode,
  signInWithEmailCode,
  signOutRemote,
  signUpWithName,
} from '@/lib/cloud/account/auth';
import { fetchMyInvites, sendMyInvite } from '@/lib/cloud/account/invites';
import { SessionEndedError } from '@/lib/cloud/failure';
import { fetchPhotoDataUrl, putPhoto } from '@/lib/cloud/photos';
import { fetchMonths, fetchSyncIndex, putMonths } from '@/lib/diary/sync/requests';
import { build } from '@/platform/app/build';
import { lastMailTo } from './testing/outbox';
import { aJpeg, dataUrlOf, mealOf, pushOf } from './testing/records';
import { startTestService } from './testing/service';

const service = await startTestService();
afterAll(service.close);
// The client reads its address from `build`, so this must be set before the first request.
build.apiUrl = service.url;

test("the app's own client understands the service, from sign-up to deletion", async () => {
  const [email, friend] = ['eleni@example.com', 'nikos@example.com'];
  await requestSignInCode(email, 'en');
  // The first request used up the address's one code a minute, so the second is refused.
  await expect(requestSignInCode(email, 'en')).rejects.toMatchObject({ reason: 'busy' });
  // No code was ever issued for this address, so `redeemCode` finds no row to match.
  await expect(signInWithEmailCode(friend, '123456')).rejects.toMatchObject({ reason: 'wrong' });
  // The address has no account yet, so the right code yields a sign-up ticket and not a session.
  const ticket = await signInWithEmailCode(email, lastMailTo(service.dataDir, email).code ?? '');
  await signUpWithName('signup' in ticket ? ticket.signup : '', 'Eleni');
  const user = await renameAccount('Ελένη');
  expect(await fetchAuthStatus()).toEqual({ user, authRequired: true });

  const photo = dataUrlOf(aJpeg());
  await putPhoto('lunch', photo);
  const pushed = await putMonths(pushOf(mealOf('lunch', ['rice'], { userId: user.id })));
  expect(await fetchMonths(Object.keys((await fetchSyncIndex()).months ?? {}))).toEqual(pushed.months);
  expect(await fetchPhotoDataUrl('lunch')).toBe(photo);
  await resetAccountRemote();
  // The reset empties the diary but keeps the account, with its new name.
  expect(await exportAccount()).toMatchObject({ user, meals: [] });

  expect(await sendMyInvite(friend, 'el')).toEqual(await fetchMyInvites());
  // This is the inviter's own address, which already has an account.
  await expect(sendMyInvite(email, 'el')).rejects.toMatchObject({ reason: 'taken' });
  await signOutRemote();
  await expect(fetchSyncIndex()).rejects.toBeInstanceOf(SessionEndedError);

  const { invite = '' } = lastMailTo(service.dataDir, friend);
  expect(await fetchInvite(invite)).toEqual({ email: friend });
  await joinWithInvite(invite, 'Nikos');
  // Joining has used the invitation up, though merely looking at it two steps earlier had not.
  await expect(fetchInvite(invite)).rejects.toMatchObject({ reason: 'gone' });
  await deleteAccountRemote();
  expect((await fetchAuthStatus()).user).toBeNull();
});
