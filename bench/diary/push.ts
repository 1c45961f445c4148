/*
 * Times how a push is gathered when one meal has changed in a diary that is otherwise fully sent.
 * Each diary is first marked as sent and then edited once, and the timed step must find just that
 * edit.
 */
import { monthKeyOf } from '@/lib/diary/monthKeys';
import type { MealRepository } from '@/lib/diary/store/repository';
import { outgoingMonths } from '@/lib/diary/sync/months/outgoing';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { reportGrowth } from './growth';

async function markAllSent(diary: MealRepository): Promise<void> {
  for (const month of new Set((await diary.exportDiary()).meals.map(monthKeyOf))) {
    await diary.mergeMonth(month, (stored) => ({ ...stored, sentIds: stored.meals.map(({ id }) => id) }));
  }
}

export async function measurePush(): Promise<void> {
  const synced = new WeakSet<MealRepository>();

  async function editOneMeal(diary: MealRepository): Promise<void> {
    // Marking comes before the edit and once per diary; marking afterwards would count the edited
    // meal as sent too.
    if (!synced.has(diary)) await markAllSent(diary);
    synced.add(diary);
    const [meal] = await diary.listMealsByDate(localDateDaysAgo(7));
    if (meal) await diary.updateMeal(meal.id, { userPortion: 0.5 });
  }

  async function gather(diary: MealRepository): Promise<void> {
    const { meals: candidates, items, unsentIds } = await diary.exportForPush();
    const unsent = candidates.filter(({ id }) => unsentIds.has(id));
    const meals = Object.values(outgoingMonths(unsent, items)).flatMap((month) => month.meals);
    // Any other count means that the timing covered different work, so the benchmark stops instead
    // of reporting it.
    if (meals.length !== 1) throw new Error(`The push holds ${meals.length} meals after one edit`);
  }

  await reportGrowth('gathering a push after one edit', gather, editOneMeal);
}
