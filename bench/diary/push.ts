import type { MealRepository } from '@/lib/diary/store/repository';
import { gatherOutgoing } from '@/lib/diary/sync/months/outgoing';
import { nowIso } from '@/lib/time/instant';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { reportGrowth } from './growth';

export async function measurePush(): Promise<void> {
  const cursor = nowIso();

  async function editOneMeal(diary: MealRepository): Promise<void> {
    const [meal] = await diary.listMealsByDate(localDateDaysAgo(7));
    if (meal) await diary.updateMeal(meal.id, { userPortion: 0.5 });
  }

  async function gather(diary: MealRepository): Promise<void> {
    const { batches } = gatherOutgoing(await diary.exportForPush(cursor), cursor);
    const meals = batches.flatMap((months) => Object.values(months)).flatMap((month) => month.meals);
    if (meals.length !== 1) throw new Error(`The push holds ${meals.length} meals after one edit`);
  }

  await reportGrowth('gathering a push after one edit', gather, editOneMeal);
}
