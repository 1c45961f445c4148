import { queryOptions } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import { fetchMyInvites, InviteError } from '@/lib/cloud/invites';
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
  const texts = new Map(Object.entries(t.myInviteErrors));
  return (failure instanceof InviteError && texts.get(failure.reason)) || t.myInviteErrors.failed;
}
