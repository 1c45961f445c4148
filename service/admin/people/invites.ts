/*
 * Lists, sends and withdraws invitations from the console. Sending goes in three steps: find whose
 * invitation it was, replace it in a transaction, then mail the new one. An address has one unused
 * invitation at a time, and one without an inviter comes from the team.
 */
import { desc, eq, isNull } from 'drizzle-orm';
import type { UiLocale } from '@/i18n/locale';
import type { OpenInvite } from '@/lib/admin/people/wire';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
import { draftInvitation, unusedFor } from '../../invitations/invitations';
import { mailInvitation } from '../../invitations/mailing';
import { invitations } from '../../invitations/schema';
import { findPerson } from '../../people/people';
import { type Person, people } from '../../people/schema';
import type { Services } from '../../services';
import { addressTaken } from './access';

/** Whoever sent them, and expired ones too: those can be sent again. */
export async function openInvites(db: Db): Promise<OpenInvite[]> {
  const open = await db
    .select()
    .from(invitations)
    .where(isNull(invitations.usedAt))
    .orderBy(desc(invitations.createdAt));
  return open.map(({ email, lang, createdAt, expiresAt }) => ({
    email,
    lang,
    createdAt: createdAt.toISOString(),
    expiresAt: expiresAt.toISOString(),
  }));
}

async function inviterOf(db: Db, email: string): Promise<Person | null> {
  // The inner join drops an invitation that has no inviter, so that case and no invitation at all
  // both give null.
  const [found] = await db
    .select({ inviter: people })
    .from(invitations)
    .innerJoin(people, eq(people.id, invitations.inviterId))
    .where(unusedFor(email));
  return found?.inviter ?? null;
}

/** A person's invitation that is sent again stays theirs. */
export async function invite(services: Services, email: string, lang: UiLocale): Promise<void> {
  // Has to come before the draft, which replaces the invitation that names the inviter.
  const inviter = await inviterOf(services.db, email);
  const draft = await services.db.transaction(async (tx) => {
    if (await findPerson(tx, email)) throw addressTaken();
    return draftInvitation(tx, { email, lang, inviterId: inviter?.id ?? null });
  });
  // Sent after the transaction has ended, so no mail goes out for a draft that was rolled back.
  await mailInvitation(services, draft, inviter);
}

export async function withdrawInvite(db: Db, email: string): Promise<void> {
  const withdrawn = await db.delete(invitations).where(unusedFor(email)).returning();
  // Withdrawing twice fails the second time, since the first has deleted the row.
  if (withdrawn.length === 0) throw new Failure(404, 'There is no open invitation to that address');
}
