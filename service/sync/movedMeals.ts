import { and, eq, inArray, sql } from 'drizzle-orm';
import { type MonthKey, monthKeyOf } from '@/lib/diary/monthKeys';
import { copiesOfMeals, currentCopy, SHARED_ID_LENGTH, sharedIdOf } from '@/lib/diary/movedMeals';
import { statusStamp } from '@/lib/diary/stamps';
import { unique } from '@/lib/values/lists';
import type { Db } from '../db/database';
import { renewMonthOf } from './months';
import { meals } from './schema';

/** Of each meal that has moved between months, only the current copy stays. Answers the months that others have left. */
export async function deleteOutdatedCopies(tx: Db, personId: string, ids: string[]): Promise<MonthKey[]> {
  const stored = await tx
    .select({ record: meals.record })
    .from(meals)
    .where(
      and(eq(meals.personId, personId), inArray(sql`left(${meals.id}, ${SHARED_ID_LENGTH})`, ids.map(sharedIdOf))),
    );
  const outdated = copiesOfMeals(stored.map(({ record }) => record)).flatMap((copies) => {
    const current = currentCopy(copies);
    return copies.filter((copy) => copy !== current && !copy.deletedAt);
  });

  for (const copy of outdated) {
    // Deleted as of its last change: a later deletion would count against the current copy.
    const record = { ...copy, deletedAt: copy.updatedAt, updatedAt: statusStamp(copy.updatedAt) };
    await tx
      .update(meals)
      .set({ record, deletedAt: new Date() })
      .where(and(eq(meals.personId, personId), eq(meals.id, copy.id)));
    await renewMonthOf(tx, personId, copy.id);
  }
  return unique(outdated.map(monthKeyOf));
}
