/*
 * Lists, sends and withdraws the invitations of one person, who has a limited number of places.
 * Sending counts an attempt, then checks the places and stores the draft under the person's lock,
 * and mails only afterwards. Each stored row of the inviter takes a place, so the table itself is
 * the count.
 */
import { and, desc, eq } from 'drizzle-orm';
import * as v from 'valibot';
import type { UiLocale } from '@/i18n/locale';
import { DAY_MS } from '@/lib/time/instant';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { Email } from '../http/fields';
import { type Limit, refund, spend } from '../limits/limits';
import { findOpenDomain, findPerson, withPersonLocked } from '../people/people';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { draftInvitation, isInvited, unusedFor } from './invitations';
import { INVITE_WAIT, mailInvitation } from './mailing';
import { invitations } from './schema';

/**
 * Withdrawing frees a place, so the places alone don't bound the mail that one person can cause. Refusals count too,
 * because they tell who has an account.
 */
export const ATTEMPTS_A_DAY: Limit = { name: 'invites', max: 50, windowMs: DAY_MS, fields: { reason: 'busy' } };

const REFUSALS = {
  invalid: [400, 'That is not an email address'],
  none: [403, 'This account cannot invite people'],
  taken: [409, 'Someone has that email already'],
  open: [409, 'That address can sign up without an invitation'],
  limit: [403, 'No invitations are left'],
} as const;

function refusal(reason: keyof typeof REFUSALS): Failure {
  const [status, message] = REFUSALS[reason];
  return new Failure(status, message, { reason });
}

/**
 * The allowance of an open domain wins over the person's own, even when it is 0. Used and expired
 * invitations count as well. With 3 allowed and 5 stored, left is 0 and not -2.
 */
export async function myInvites(db: Db, person: Person) {
  const allowed = (await findOpenDomain(db, person.email))?.invitesPerPerson ?? person.invites;
  const invites = await db
    .select({ email: invitations.email, createdAt: invitations.createdAt, usedAt: invitations.usedAt })
    .from(invitations)
    .where(eq(invitations.inviterId, person.id))
    .orderBy(desc(invitations.createdAt));
  return { allowed, left: Math.max(0, allowed - invites.length), invites };
}

export async function sendMyInvite(services: Services, person: Person, typed: string, lang: UiLocale): Promise<void> {
  const { success, output: email } = v.safeParse(Email, typed, { abortPipeEarly: true });
  if (!success) throw refusal('invalid');

  // Comes after the syntax check, so a mistyped address costs no attempt, and uses the service's
  // db instead of the tx of the draft.
  await spend(services.db, ATTEMPTS_A_DAY, person.email);
  // Counting and storing share one lock, or two sends at once could both take the last place.
  const draft = await withPersonLocked(services.db, person, async (tx) => {
    await checkMayInvite(tx, person, email);
    await spend(tx, INVITE_WAIT, email);
    return draftInvitation(tx, { email, lang, inviterId: person.id });
  });
  // Only a failed mailing gives the attempt back; a refusal from checkMayInvite has already left
  // the method by then.
  await mailInvitation(services, draft, person).catch(async (failure) => {
    await refund(services.db, ATTEMPTS_A_DAY, person.email);
    throw failure;
  });
}

export async function cancelMyInvite(db: Db, person: Person, email: string): Promise<void> {
  // An expired invitation can be withdrawn too, but a used one stays and keeps its place.
  const withdrawn = await db
    .delete(invitations)
    .where(and(unusedFor(email), eq(invitations.inviterId, person.id)))
    .returning();
  if (withdrawn.length === 0) throw new Failure(404, 'You have no open invitation to that address');
}

async function checkMayInvite(db: Db, person: Person, email: string): Promise<void> {
  const { allowed, left, invites } = await myInvites(db, person);
  if (allowed === 0) throw refusal('none');
  if (await findPerson(db, email)) throw refusal('taken');
  if (await findOpenDomain(db, email)) throw refusal('open');

  // Replacing one's own unused invitation needs no free place, so this comes before the last two
  // checks: with 3 of 3 places taken it still passes, where isInvited or left would refuse it.
  const sendingAgain = invites.some((invite) => invite.email === email && !invite.usedAt);
  if (sendingAgain) return;
  // An expired invitation from someone else does not block the address; draftInvitation then
  // replaces it.
  if (await isInvited(db, email)) throw refusal('taken');
  if (left === 0) throw refusal('limit');
}
