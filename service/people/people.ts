/*
 * Looks people up and updates them, and offers the lock under which other code changes what a
 * person owns. Addresses are compared exactly as given, and the column holds lower case.
 */
import { eq } from 'drizzle-orm';
import type { User } from '@/lib/cloud/user';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { openDomains, type Person, people } from './schema';

export function userOf({ id, name, email }: Person): User {
  return { id, name, email };
}

export async function findPerson(db: Db, email: string): Promise<Person | undefined> {
  const [person] = await db.select().from(people).where(eq(people.email, email));
  return person;
}

export async function findOpenDomain(db: Db, email: string) {
  // Takes what follows the last @. Without one, lastIndexOf gives -1 and the whole text is
  // compared.
  const domain = email.slice(email.lastIndexOf('@') + 1);
  const [open] = await db.select().from(openDomains).where(eq(openDomains.domain, domain));
  return open;
}

export async function markSeen(db: Db, person: Person): Promise<void> {
  await db.update(people).set({ lastSeenAt: new Date() }).where(eq(people.id, person.id));
}

/** A transaction that waits for the person's others, on any instance, so that it may read, decide and then write. */
export function withPersonLocked<Result>(
  db: Db,
  person: Pick<Person, 'id'>,
  work: (tx: Db) => Promise<Result>,
): Promise<Result> {
  return db.transaction(async (tx) => {
    // This lock makes a second call for the same person wait, yet lets rows that merely refer to
    // the person be inserted meanwhile.
    const [held] = await tx.select({ id: people.id }).from(people).where(eq(people.id, person.id)).for('no key update');
    if (!held) throw new Failure(401, 'This account was deleted');
    return work(tx);
  });
}
