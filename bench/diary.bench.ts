/*
 * Runs the diary measurements one after another, each awaited so that no two compete while they
 * are timed.
 */
import { localDateDaysAgo, localDateOf } from '@/lib/time/localDate';
import { plateOn } from './diary/diaries';
import { measureGrounding } from './diary/grounding';
import { reportGrowth } from './diary/growth';
import { measurePush } from './diary/push';

// Seven days ago lies inside both diaries, even the one of a month.
await reportGrowth('reading a day', (diary) => diary.listMealsByDate(localDateDaysAgo(7)));

await reportGrowth('logging a meal', (diary) => {
  const meal = plateOn(localDateOf(), 13);
  return diary.createMeal(meal, meal.items);
});

await measurePush();

await measureGrounding();
