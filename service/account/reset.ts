import { eq } from 'drizzle-orm';
import type { Meal } from '@/lib/diary/records';
import type { Db } from '../db/database';
import { modelCallContents } from '../modelCalls/schema';
import { inTurn } from '../people/people';
import type { Person } from '../people/schema';
import { photos } from '../photos/schema';
import { readDiary, writeMeals } from '../sync/months';
import { syncedSettings } from '../sync/schema';

/** Meals become tombstones: were they simply gone, another device would keep its copies. */
export function resetAccount(db: Db, person: Person): Promise<void> {
  return inTurn(db, person, async (tx) => {
    for (const month of await readDiary(tx, person.id)) {
      await writeMeals(tx, person.id, month, month.meals.map(erased));
    }
    await tx.delete(photos).where(eq(photos.personId, person.id));
    await tx.delete(modelCallContents).where(eq(modelCallContents.personId, person.id));
    await tx.delete(syncedSettings).where(eq(syncedSettings.personId, person.id));
  });
}

function erased(meal: Meal): Meal {
  // It has to win the merge, also against a copy from a device whose clock runs ahead.
  const stamp = new Date(Math.max(Date.now(), Date.parse(meal.updatedAt) + 1)).toISOString();
  return {
    ...meal,
    items: [],
    notes: null,
    dishNameEl: null,
    dishNameEn: null,
    servingContext: null,
    portionRationale: null,
    hiddenCalorieWarnings: [],
    photoRemotePath: null,
    deletedAt: stamp,
    updatedAt: stamp,
  };
}
