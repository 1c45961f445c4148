import type { MealFields } from '@/lib/meal/records';
import { instantOf } from '@/lib/time/instant';
import { copiesOfMeals, currentCopy } from '../movedMeals';
import { fullPhotoDataUrl, holdsPhoto, keepUnsentPhoto } from '../photos/mealPhotos';
import { statusStamp } from '../stamps';
import { getRepository } from '../store/openRepository';
import type { Generation } from './generation';

/** Leaves each meal once that has moved on another device, also when only the month that it went to has come. */
export async function settleMoves(generation: Generation): Promise<void> {
  for (const copies of copiesOfMeals(await getRepository().listMovedMeals())) {
    const current = currentCopy(copies);
    if (!current) continue;
    // A tie is left to the service: were each to choose another copy, both would go.
    const isOutdated = (copy: MealFields) =>
      !copy.deletedAt && instantOf(copy.updatedAt) < instantOf(current.updatedAt);
    for (const copy of copies.filter(isOutdated)) await deleteCopy(copy, generation);
    await handOnPhoto(current, copies, generation);
  }
}

/** Deletes it as the service does, unless the person has changed it meanwhile. */
async function deleteCopy({ id, updatedAt }: MealFields, generation: Generation): Promise<void> {
  generation.throwIfEnded();
  const deletion = (meal: MealFields) => (meal.updatedAt === updatedAt ? { deletedAt: updatedAt } : null);
  await getRepository().editMeal(id, deletion, { stamp: statusStamp });
}

/** This device may be the only one with the photo, under the id of a copy that is gone. */
async function handOnPhoto(current: MealFields, copies: MealFields[], generation: Generation): Promise<void> {
  if (current.photoRemotePath || (await holdsPhoto(current))) return;
  const photos = await Promise.all(copies.map(({ id }) => fullPhotoDataUrl(id)));
  const photo = photos.find((found) => found !== null);
  if (!photo) return;
  generation.throwIfEnded();
  const photoLocalUri = await keepUnsentPhoto(current.id, photo);
  generation.throwIfEnded();
  if (photoLocalUri) await getRepository().setMealPhoto(current.id, { photoLocalUri });
}
