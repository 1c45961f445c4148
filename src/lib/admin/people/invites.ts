/*
 * Lists the open invitations and sends or cancels one, with `adminAction` behind all three. An
 * invitation is addressed by its email, not by an id.
 */
import { useQuery } from '@tanstack/react-query';
import type { UiLocale } from '@/i18n/locale';
import { adminAction } from '@/lib/cloud/admin';
import type { OpenInvite } from './wire';

/**
 * Exported so that other code can invalidate the list: neither `adminInvite` nor
 * `adminCancelInvite` touches the cache.
 */
export const INVITES_KEY = ['admin', 'invites'];

function adminListInvites(): Promise<{ invites: OpenInvite[] }> {
  return adminAction({ action: 'invites' }, 'Could not load invitations');
}

export function useOpenInvites() {
  return useQuery({ queryKey: INVITES_KEY, queryFn: adminListInvites });
}

/** An address that is invited already gets a new link, and the old one stops working. */
export function adminInvite(email: string, lang: UiLocale): Promise<{ invite: Pick<OpenInvite, 'email'> }> {
  return adminAction({ action: 'invite', email, lang }, 'Could not send the invitation');
}

export function adminCancelInvite(email: string): Promise<unknown> {
  return adminAction({ action: 'cancel-invite', email }, 'Could not cancel the invitation');
}
