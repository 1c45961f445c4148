/*
 * Lists, sends and cancels the user's invitations. All three are POST actions at the account's
 * address and share one helper, which expects the same reply from each. A caller thus gets the
 * current list and allowance after every change, without asking again.
 */
import * as v from 'valibot';
import type { UiLocale } from '@/i18n/locale';
import { cloudFetch, jsonRequest } from '../client';
import { offlineMessage, readRefusal } from '../failure';
import { ACCOUNT_PATH } from './account';

/**
 * An invitation whose `usedAt` is missing or null reads as null, so there is one value to test
 * for.
 */
const myInvitesSchema = v.object({
  allowed: v.number(),
  left: v.number(),
  invites: v.array(v.object({ email: v.string(), createdAt: v.string(), usedAt: v.nullish(v.string(), null) })),
});

/** The invitations that the user has sent, and how many more they may send. */
export type MyInvites = v.InferOutput<typeof myInvitesSchema>;

export class InviteError extends Error {
  override name = 'InviteError';

  constructor(
    /** The service's own reason ("taken", "limit" …), else "offline" or "failed". */
    readonly reason: string,
    message: string,
  ) {
    super(message);
  }
}

async function myInvitesAction(body: object): Promise<MyInvites> {
  const reply = await cloudFetch(ACCOUNT_PATH, jsonRequest('POST', body)).catch((failure: unknown) => {
    throw new InviteError('offline', offlineMessage(failure));
  });
  // A success of another shape throws the schema's error and not an `InviteError`.
  if (reply.ok) return v.parse(myInvitesSchema, await reply.json());

  // The status isn't consulted: a 429 means "limit" if the body says so, and a 502 page without a
  // reason becomes "failed".
  const { reason = 'failed', error = 'Could not send the invitation' } = await readRefusal(reply);
  throw new InviteError(reason, error);
}

export function fetchMyInvites(): Promise<MyInvites> {
  return myInvitesAction({ action: 'invites' });
}

export function sendMyInvite(email: string, lang: UiLocale): Promise<MyInvites> {
  return myInvitesAction({ action: 'invite', email, lang });
}

export function cancelMyInvite(email: string): Promise<MyInvites> {
  return myInvitesAction({ action: 'cancel-invite', email });
}
