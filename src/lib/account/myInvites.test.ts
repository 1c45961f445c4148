/*
 * Checks that a failed invitation gets the text for its reason, or the general one when the reason
 * is unknown. `constructor` is tried because a plain lookup would find it on the object's
 * prototype.
 */
import { expect, test } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { InviteError } from '@/lib/cloud/account/invites';
import { inviteFailureText } from './myInvites';

const t = stringsFor('en');

test.each([
  ['a known reason', new InviteError('limit', ''), t.myInviteErrors.limit],
  ['an unknown reason', new InviteError('blocked', ''), t.myInviteErrors.failed],
  ['a reason that every object has a member for', new InviteError('constructor', ''), t.myInviteErrors.failed],
  ['another kind of failure', new Error('bad reply'), t.myInviteErrors.failed],
])('an invitation that fails with %s has a text', (_case, failure, text) => {
  expect(inviteFailureText(t, failure)).toBe(text);
});
