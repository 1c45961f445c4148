/*
 * Settles who may open an account and opens it. The terms found for an address become the new
 * row's invites, and having none is a refusal. Creating an account then counts it against the
 * day's limit, inserts the row, and clears the invitation and the former-person hash, so these
 * steps belong in one transaction. The pause test reads the same daily limit without spending it.
 */
import { eq } from 'drizzle-orm';
import { DAY_MS } from '@/lib/time/instant';
import { today } from '../clock';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { acceptInvitation, isInvited } from '../invitations/invitations';
import { isSpent, type Limit, spend } from '../limits/limits';
import { digest } from '../secrets';
import type { Settings } from '../settings';
import { findOpenDomain } from './people';
import { formerPeople, type Person, people } from './schema';

/** The terms on which an address without an account may make one, if it may. */
export async function admissionOf(db: Db, settings: Settings, email: string): Promise<{ invites: number } | undefined> {
  const inviting = { invites: settings.INVITES_PER_PERSON };
  if (email === settings.FIRST_USER_EMAIL) return inviting;
  // Asked before open sign-up, so somebody invited, or at an open domain, starts with 0 invites of
  // their own even where anyone may sign up.
  if ((await isInvited(db, email)) || (await findOpenDomain(db, email))) return { invites: 0 };
  if (!settings.SMTP_URL && settings.LOCAL_SIGN_UP === 'open') return inviting;
  return (await db.$count(formerPeople, isFormer(email))) > 0 ? { invites: 0 } : undefined;
}

/** For an address that its owner has just proved. Run it in a transaction: a refusal must not count as a sign-up. */
export async function createAccount(tx: Db, settings: Settings, email: string, name: string): Promise<Person> {
  const admission = await admissionOf(tx, settings, email);
  if (!admission) throw new Failure(404, 'This address has no invitation');
  await spend(tx, signUpsADay(settings), today());

  const [person] = await tx
    .insert(people)
    .values({ email, name, ...admission })
    .onConflictDoNothing()
    .returning();
  // The address is unique, so an insert that meets an existing one returns no row. Of two sign-ups
  // for one address at once, one gets the account and the other this refusal.
  if (!person) throw new Failure(404, 'This address has an account already');
  await acceptInvitation(tx, person);
  await forgetFormer(tx, email);
  return person;
}

export function areSignUpsPaused(db: Db, settings: Settings): Promise<boolean> {
  return isSpent(db, signUpsADay(settings), today());
}

export async function rememberFormer(db: Db, email: string): Promise<void> {
  await db
    .insert(formerPeople)
    .values({ emailHash: digest(email) })
    .onConflictDoNothing();
}

export async function forgetFormer(db: Db, email: string): Promise<void> {
  await db.delete(formerPeople).where(isFormer(email));
}

/**
 * Only the digest is stored, so a lookup must hash the address exactly as rememberFormer did.
 */
function isFormer(email: string) {
  return eq(formerPeople.emailHash, digest(email));
}

function signUpsADay({ SIGN_UPS_PER_DAY }: Settings): Limit {
  return { name: 'sign-ups', max: SIGN_UPS_PER_DAY, windowMs: DAY_MS, fields: { code: 'signups_paused' } };
}
