import { queryOptions } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import { fetchMyInvites, InviteError } from '@/lib/cloud/account/invites';
import { ownValue } from '@/lib/values/records';
import { useAccount } from '@/state/account';

/** Every invitation call answers with the whole summary, so its reply replaces this query's data. */
export const myInvitesQuery = queryOptions({
  queryKey: ['account', 'invites'],
  queryFn: fetchMyInvites,
  retry: false,
  // A sign-out resets the cache while the card is still mounted.
  enabled: () => useAccount.getState().user !== null,
});

/** A newer service may give a reason that this build has no text for. */
export function inviteFailureText(t: StringTable, failure: unknown): string {
  return (failure instanceof InviteError && ownValue(t.myInviteErrors, failure.reason)) || t.myInviteErrors.failed;
}
