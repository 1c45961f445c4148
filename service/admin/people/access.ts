/*
 * Creates, changes and deletes people on behalf of an admin. Steps that belong together share a
 * transaction, so a `Failure` thrown halfway undoes what was already written. An address that is
 * taken ends in a 409 and an unknown person in a 404, through `addressTaken` and `found`. Updates
 * of a person go through `change`, which makes that second check.
 */
import { eq } from 'drizzle-orm';
import { removeAccount } from '../../account/belongings';
import { sessions } from '../../auth/schema';
import type { Db } from '../../db/database';
import { Failure } from '../../http/failure';
import { acceptInvitation, invitationsTo, withdrawInvitationsOf } from '../../invitations/invitations';
import { invitations } from '../../invitations/schema';
import { admissionOf, forgetFormer } from '../../people/admission';
import { findPerson } from '../../people/people';
import { type Person, people } from '../../people/schema';
import type { Services } from '../../services';

export function addressTaken(): Failure {
  return new Failure(409, 'Someone has that email already');
}

export function found(person: Person | undefined): Person {
  if (!person) throw new Failure(404, 'No such person');
  return person;
}

export function createPerson({ db, settings }: Services, name: string, email: string): Promise<Person> {
  return db.transaction(async (tx) => {
    const terms = await admissionOf(tx, settings, email);
    const [person] = await tx
      .insert(people)
      .values({ name, email, ...terms })
      .onConflictDoNothing()
      .returning();
    // The insert itself finds the conflict and then returns no row, so two requests for one
    // address cannot both succeed.
    if (!person) throw addressTaken();
    // Without this, the invitation to that address would stay listed as open.
    await acceptInvitation(tx, person);
    return person;
  });
}

export function setEmail(db: Db, personId: string, email: string): Promise<void> {
  return db.transaction(async (tx) => {
    const holder = await findPerson(tx, email);
    // Setting the address that the person already has is no conflict.
    if (holder && holder.id !== personId) throw addressTaken();
    await change(tx, personId, { email });
    await acceptInvitation(tx, { id: personId, email });
  });
}

export function setTrusted(db: Db, personId: string, trusted: boolean): Promise<void> {
  return change(db, personId, { trusted });
}

/** The sessions are ended, not just refused, so that reactivating does not bring a lost phone back in. */
export function setInactive(db: Db, personId: string, inactive: boolean): Promise<void> {
  return db.transaction(async (tx) => {
    await change(tx, personId, { inactive });
    // Reactivating changes the flag alone: ended sessions and withdrawn invitations stay gone.
    if (!inactive) return;
    await tx.delete(sessions).where(eq(sessions.personId, personId));
    await withdrawInvitationsOf(tx, personId);
  });
}

/** Unlike closing one's own account, this frees the inviter's place and leaves no way back in. */
export function deletePerson(db: Db, personId: string): Promise<void> {
  return db.transaction(async (tx) => {
    // Read before anything is deleted, as the steps below need the person's address as well as the
    // id.
    const [listed] = await tx.select().from(people).where(eq(people.id, personId));
    const person = found(listed);
    await tx.delete(invitations).where(invitationsTo(person));
    await removeAccount(tx, person);
    await forgetFormer(tx, person.email);
  });
}

async function change(db: Db, personId: string, fields: Partial<Person>): Promise<void> {
  // The update returns no row for an unknown id, which saves a query beforehand.
  const [person] = await db.update(people).set(fields).where(eq(people.id, personId)).returning();
  found(person);
}
