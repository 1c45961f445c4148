import { eq } from 'drizzle-orm';
import { type Db, inSnapshot } from '../db/database';
import { feedback } from '../feedback/schema';
import { myInvites } from '../invitations/myInvites';
import { readingsOf } from '../modelCalls/calls';
import { userOf } from '../people/people';
import type { Person } from '../people/schema';
import { photos } from '../photos/schema';
import { proposalsOf } from '../proposals/mine';
import { readDiary } from '../sync/months';
import { readSettings } from '../sync/settings';

/** The app hands this on as text, so photos are listed and not included. */
export function exportAccount(db: Db, person: Person) {
  return inSnapshot(db, async (tx) => ({
    exportedAt: new Date(),
    user: { ...userOf(person), createdAt: person.createdAt },
    ...(await readSettings(tx, person.id)),
    meals: (await readDiary(tx, person.id)).flatMap((month) => month.meals).filter((meal) => !meal.deletedAt),
    photos: await tx
      .select({ id: photos.id, createdAt: photos.createdAt })
      .from(photos)
      .where(eq(photos.personId, person.id)),
    readings: await readingsOf(tx, person),
    proposals: await proposalsOf(tx, person),
    invitations: (await myInvites(tx, person)).invites,
    feedback: await tx
      .select({ text: feedback.text, createdAt: feedback.createdAt })
      .from(feedback)
      .where(eq(feedback.personId, person.id)),
  }));
}
