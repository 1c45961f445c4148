import { eq } from 'drizzle-orm';
import type { PgColumn, PgTable } from 'drizzle-orm/pg-core';
import { pick } from '@/lib/values/records';
import { sessions, signInCodes, signUpTickets } from '../auth/schema';
import type { Db } from '../db/database';
import { feedback } from '../feedback/schema';
import { forgetInvitee } from '../invitations/invitations';
import { myInvites } from '../invitations/myInvites';
import { invitations } from '../invitations/schema';
import { readingsOf } from '../modelCalls/calls';
import { modelCallContents, modelCalls } from '../modelCalls/schema';
import { userOf, withPersonLocked } from '../people/people';
import { type Person, people } from '../people/schema';
import { photos } from '../photos/schema';
import { proposalsOf } from '../proposals/mine';
import { proposalPhotos, proposals } from '../proposals/schema';
import { eraseDiary } from '../sync/erasure';
import { mealItems, meals, months, syncedSettings } from '../sync/schema';
import { eraseSettings, readSettings } from '../sync/settings';
import { appOpens, events } from '../usage/schema';
import { appOpensOf, eventsOf, feedbackOf, mealsOf, paged, photosOf } from './export';

type Step<Result = unknown> = (db: Db, person: Person) => Result | Promise<Result>;

interface Belonging {
  tables: PgTable[];
  /** Its fields in the export. */
  exported?: Step<object>;
  /** What "Erase everything" does to it. Without this it stays with the account. */
  reset?: Step;
  /** What deleting the account does to it, beyond what its foreign key to the person does. */
  remove?: Step;
}

function deleteOwn(table: PgTable & { personId: PgColumn }): Step {
  return (db, person) =>
    withPersonLocked(db, person, async (tx) => tx.delete(table).where(eq(table.personId, person.id)));
}

function deleteByAddress(table: PgTable & { email: PgColumn }): Step {
  return (db, person) => db.delete(table).where(eq(table.email, person.email));
}

/** All that the service holds of a person. */
export const BELONGINGS: Belonging[] = [
  {
    tables: [syncedSettings],
    exported: async (db, person) => pick(await readSettings(db, person.id), ['settings', 'settingsUpdatedAt']),
    reset: (db, person) => withPersonLocked(db, person, (tx) => eraseSettings(tx, person.id)),
  },
  { tables: [months, meals, mealItems], exported: (db, person) => ({ meals: mealsOf(db, person) }), reset: eraseDiary },
  { tables: [photos], exported: (db, person) => ({ photos: photosOf(db, person) }), reset: deleteOwn(photos) },
  {
    // What a call cost stays in the books, without its person.
    tables: [modelCalls, modelCallContents],
    exported: (db, person) => ({ readings: paged(readingsOf(db, person)) }),
    reset: deleteOwn(modelCallContents),
  },
  { tables: [events], exported: (db, person) => ({ events: eventsOf(db, person) }), reset: deleteOwn(events) },
  { tables: [appOpens], exported: (db, person) => ({ appOpens: appOpensOf(db, person) }) },
  { tables: [feedback], exported: (db, person) => ({ feedback: feedbackOf(db, person) }) },
  {
    // A proposal is everybody's data: it stays, without its maker and their photos.
    tables: [proposals, proposalPhotos],
    exported: (db, person) => ({ proposals: paged(proposalsOf(db, person)) }),
  },
  {
    tables: [invitations],
    exported: async (db, person) => ({ invitations: (await myInvites(db, person)).invites }),
    remove: forgetInvitee,
  },
  { tables: [signInCodes], remove: deleteByAddress(signInCodes) },
  { tables: [signUpTickets], remove: deleteByAddress(signUpTickets) },
  {
    // Last, since the foreign keys then take the rest.
    tables: [people, sessions],
    exported: (_db, person) => ({ user: { ...userOf(person), createdAt: person.createdAt } }),
    remove: (db, person) => db.delete(people).where(eq(people.id, person.id)),
  },
];

/** The long lists are read only while the reply is sent. */
export async function exportAccount(db: Db, person: Person): Promise<Record<string, unknown>> {
  const fields = { exportedAt: new Date().toISOString() };
  for (const { exported } of BELONGINGS) Object.assign(fields, await exported?.(db, person));
  return fields;
}

/** Not one transaction, which a long diary would hold open for too long. One that broke off can be asked for again. */
export async function resetAccount(db: Db, person: Person): Promise<void> {
  for (const { reset } of BELONGINGS) await reset?.(db, person);
}

export async function removeAccount(tx: Db, person: Person): Promise<void> {
  for (const { remove } of BELONGINGS) await remove?.(tx, person);
}
