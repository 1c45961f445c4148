import { and, eq, gt, isNull, or } from 'drizzle-orm';
import { DAY_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import type { Person } from '../people/schema';
import { digest, newToken } from '../secrets';
import { type Invitation, invitations } from './schema';

export const INVITATION_DAYS = 14;

/** An invitation that is stored but not yet mailed, with the one that it took the place of. */
export interface Draft extends Pick<Invitation, 'email' | 'lang'> {
  token: string;
  replaced?: Invitation;
}

/** An address has at most one invitation that is not used, expired or not. */
export function unusedFor(email: string) {
  return and(eq(invitations.email, email), isNull(invitations.usedAt));
}

function stillWorks() {
  return and(isNull(invitations.usedAt), gt(invitations.expiresAt, new Date()));
}

export async function isInvited(db: Db, email: string): Promise<boolean> {
  return (await db.$count(invitations, and(eq(invitations.email, email), stillWorks()))) > 0;
}

export async function requireInvitation(db: Db, token: string): Promise<Invitation> {
  const [invitation] = await db
    .select()
    .from(invitations)
    .where(and(eq(invitations.tokenHash, digest(token)), stillWorks()));
  if (!invitation) throw new Failure(404, 'This invitation has expired or was already used');
  return invitation;
}

export async function acceptInvitation(db: Db, { id, email }: Pick<Person, 'id' | 'email'>): Promise<void> {
  await db.update(invitations).set({ usedAt: new Date(), usedBy: id }).where(unusedFor(email));
}

export function invitationsTo({ id, email }: Person) {
  return or(eq(invitations.usedBy, id), eq(invitations.email, email));
}

/** The invitation stays without its address, so that the inviter's place stays used. */
export async function forgetInvitee(db: Db, person: Person): Promise<void> {
  await db.delete(invitations).where(unusedFor(person.email));
  await db.update(invitations).set({ email: '' }).where(invitationsTo(person));
}

export async function withdrawInvitationsOf(db: Db, inviterId: string): Promise<void> {
  await db.delete(invitations).where(and(eq(invitations.inviterId, inviterId), isNull(invitations.usedAt)));
}

/** The link of an earlier invitation to the address stops working. */
export async function draftInvitation(
  tx: Db,
  fields: Pick<Invitation, 'email' | 'lang' | 'inviterId'>,
): Promise<Draft> {
  const token = newToken();
  const [replaced] = await tx.delete(invitations).where(unusedFor(fields.email)).returning();
  await tx
    .insert(invitations)
    .values({ ...fields, tokenHash: digest(token), expiresAt: fromNow(INVITATION_DAYS * DAY_MS) });
  return { ...fields, token, replaced };
}

export async function discardDraft(db: Db, { token, replaced }: Draft): Promise<void> {
  const drafted = eq(invitations.tokenHash, digest(token));
  await (replaced ? db.update(invitations).set(replaced).where(drafted) : db.delete(invitations).where(drafted));
}
