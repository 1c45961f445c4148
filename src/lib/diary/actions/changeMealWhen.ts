import type { QueryClient } from '@tanstack/react-query';
import { createId } from '@/lib/ids/createId';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { Meal, MealFields } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { movedId } from '../movedMeals';
import { keepUnsentPhoto, thumbDataUrl } from '../photos/mealPhotos';
import { getRepository } from '../store/openRepository';
import { originalPhoto } from './analysisOutcome';
import { announceChange } from './announce';
import { MEAL_GONE, MoveMealError } from './errors';
import { crossesMonth, movedCopy, type TimeChoice, whenPatch } from './mealTime';

/** The old meal's files go with it, so until the next upload this is the photo's only copy. */
async function photoForMove(meal: MealFields, newId: string): Promise<Pick<MealFields, 'photoLocalUri'>> {
  if (!mealHasPhoto(meal)) return { photoLocalUri: '' };

  const photo = (await originalPhoto(meal).catch(() => null)) ?? (await thumbDataUrl(meal.photoLocalUri));
  const photoLocalUri = photo && (await keepUnsentPhoto(newId, photo));
  if (!photoLocalUri) throw new MoveMealError();
  return { photoLocalUri };
}

async function requireMeal(mealId: string): Promise<Meal> {
  const meal = await getRepository().getMeal(mealId);
  if (!meal) throw new Error(MEAL_GONE);
  return meal;
}

/**
 * Answers the meal's id from now on. The cloud keeps the diary month by month, so a meal that leaves its month is
 * deleted there and made anew in the other.
 */
export async function changeMealWhen(mealId: string, choice: TimeChoice, queryClient: QueryClient): Promise<string> {
  const repository = getRepository();
  const meal = await requireMeal(mealId);
  const patch = whenPatch(choice);

  if (!crossesMonth(meal, choice.localDate)) {
    await repository.updateMeal(mealId, { ...patch, userEditedAt: nowIso() });
    await announceChange(mealId, queryClient);
    return mealId;
  }

  const newId = movedId(mealId, createId());
  const photo = await photoForMove(meal, newId);
  // Read again: while the photo was fetched, a reading may have filled the meal.
  const { items, ...copy } = movedCopy(await requireMeal(mealId), patch, newId);
  await repository.replaceMeal(mealId, { ...copy, ...photo }, items);
  await announceChange(mealId, queryClient);
  return newId;
}
