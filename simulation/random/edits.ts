import { aFood } from '@/lib/catalog/testing/foods';
import type { MealFields } from '@/lib/diary/records';
import { isExpiredTombstone } from '@/lib/diary/tombstones';
import { localDateOf, shiftLocalDate } from '@/lib/time/localDate';
import type { Random } from '../../bench/support/random';
import type { Device } from '../world/device';

const FOODS = ['Feta', 'Bread', 'Olives', 'Lentils'].map((nameEn) => aFood({ id: nameEn, externalId: nameEn, nameEn }));
/** Far enough to leave the month about every other time. */
const MOVE_DAYS = 20;

interface Edit {
  name: string;
  run(): Promise<unknown>;
}

/** Something that the person could do now, given the meals that the device holds. */
export function randomEdit(device: Device, meals: MealFields[], now: number, random: Random): Edit {
  const { app, queryClient } = device;
  const picks = [{ food: random.pick(FOODS), grams: 10 + random.below(300) }];
  const log = () => app.logFoodsAsMeal(picks, queryClient);
  const edits: Edit[] = [
    { name: 'logs', run: log },
    { name: 'logs with a photo', run: async () => device.attachPhoto((await log()).mealId) },
  ];

  const live = meals.filter((meal) => !meal.deletedAt);
  if (live.length > 0) {
    const { id } = random.pick(live);
    const localDate = shiftLocalDate(localDateOf(now), random.below(2 * MOVE_DAYS) - MOVE_DAYS);
    const when = { localDate, mealSlot: 'dinner', clock: '21:00' } as const;
    const add = { name: 'adds to', run: () => app.addFoodsToMeal(id, picks, queryClient) };
    const move = { name: 'moves', run: () => app.changeMealWhen(id, when, queryClient) };
    edits.push(add, add, move, move, { name: 'deletes', run: () => app.removeMealFromDiary(id, queryClient) });
  }

  const restorable = meals.filter((meal) => meal.deletedAt && !isExpiredTombstone(meal, now));
  if (restorable.length > 0) {
    const { id } = random.pick(restorable);
    edits.push({ name: 'restores', run: () => app.restoreMealToDiary(id, queryClient) });
  }
  return random.pick(edits);
}
