import { setImmediate } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { and, eq, exists, lte, or, sql } from 'drizzle-orm';
import type { MonthKey } from '@/lib/diary/monthKeys';
import { TOMBSTONE_GRACE_DAYS } from '@/lib/diary/tombstones';
import type { Meal, MealFields } from '@/lib/meal/records';
import { DAY_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { withPersonLocked } from '../people/people';
import type { Person } from '../people/schema';
import { deleteTraces } from './deleted';
import { readMonth, readVersions, writeMeals } from './months';
import { mealItems, meals } from './schema';

/** What a bare tombstone keeps of its meal. */
type KeptField =
  | 'id'
  | 'userId'
  | 'loggedAt'
  | 'localDate'
  | 'status'
  | 'photoLocalUri'
  | 'analysisVersion'
  | 'deletedAt'
  | 'createdAt'
  | 'updatedAt';

/** A bare tombstone has these in place of all that told of the meal. */
export const BLANK_FIELDS = {
  timezone: 'UTC',
  mealSlot: 'snack',
  photoRemotePath: null,
  userPortion: 1,
  portionSource: 'assumed_full',
  notes: null,
  modelId: null,
  confidenceOverall: null,
  autoSaved: false,
  userEditedAt: null,
  dishNameEl: null,
  dishNameEn: null,
  servingContext: null,
  portionRationale: null,
  hiddenCalorieWarnings: [],
} satisfies Omit<MealFields, KeptField>;

/** Meals become tombstones: were they simply gone, another device would keep its copies. */
export async function eraseDiary(db: Db, person: Person): Promise<void> {
  for (const { key } of await readVersions(db, person.id)) {
    await rewriteMonth(db, person, key, (ofMonth) =>
      ofMonth.map((meal) => {
        const erased = bare(meal, Date.now());
        return { ...erased, deletedAt: erased.updatedAt };
      }),
    );
  }
}

/** Of a meal that was deleted long ago, only the bare tombstone stays. */
export async function forgetDeletedMeals(db: Db): Promise<void> {
  const deletedBy = fromNow(-TOMBSTONE_GRACE_DAYS * DAY_MS);
  await deleteTraces(db, deletedBy);

  const items = db
    .select({ id: mealItems.id })
    .from(mealItems)
    .where(
      and(eq(mealItems.personId, meals.personId), eq(mealItems.month, meals.month), eq(mealItems.mealId, meals.id)),
    );
  const hasContent = sql`${meals.record}::jsonb || ${JSON.stringify(BLANK_FIELDS)}::text::jsonb <> ${meals.record}::jsonb`;
  const due = await db
    .select({ personId: meals.personId, key: meals.month, ids: sql<string[]>`array_agg(${meals.id})` })
    .from(meals)
    .where(and(lte(meals.deletedAt, deletedBy), or(hasContent, exists(items))))
    .groupBy(meals.personId, meals.month);

  for (const { personId, key, ids } of due) {
    await rewriteMonth(db, { id: personId }, key, (ofMonth) =>
      ofMonth.filter((meal) => meal.deletedAt && ids.includes(meal.id)).map((meal) => bare(meal)),
    );
  }
}

export function isBare(meal: Meal): boolean {
  return Boolean(meal.deletedAt) && isDeepStrictEqual(meal, { ...meal, ...BLANK_FIELDS, items: [] });
}

/** Its stamp has to win the merge, also against a copy from a device whose clock runs ahead. */
function bare(meal: Meal, notBefore = 0): Meal {
  const updatedAt = new Date(Math.max(notBefore, Date.parse(meal.updatedAt) + 1)).toISOString();
  return { ...meal, ...BLANK_FIELDS, items: [], updatedAt };
}

async function rewriteMonth(db: Db, person: Pick<Person, 'id'>, key: MonthKey, change: (meals: Meal[]) => Meal[]) {
  await withPersonLocked(db, person, async (tx) => {
    const month = await readMonth(tx, person.id, key);
    await writeMeals(tx, person.id, month, change(month.meals));
  });
  // The embedded database answers without ever letting another request in.
  await setImmediate();
}
