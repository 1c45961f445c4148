/*
 * Sends photos one at a time. The generation is checked before the upload and again before the
 * diary records it, and only then is the upload confirmed.
 */
import { putPhoto } from '@/lib/cloud/photos';
import type { MealFields } from '@/lib/meal/records';
import { confirmUploaded } from '../photos/files';
import { fullPhotoDataUrl, thumbDataUrl } from '../photos/mealPhotos';
import { getRepository } from '../store/openRepository';
import type { Generation } from './generation';

/** A photo that fails holds up nothing, and is offered again by the next push. */
export async function uploadPhotos(meals: MealFields[], generation: Generation): Promise<void> {
  for (const meal of meals) {
    try {
      await uploadPhoto(meal, generation);
    } catch (failure) {
      // Once the generation has ended this throws out of the loop; otherwise its end would be
      // logged as a failed photo and the next meal tried.
      generation.throwIfEnded();
      console.warn('photo upload failed; keeping the local copy', failure);
    }
  }
}

async function uploadPhoto(meal: MealFields, generation: Generation): Promise<void> {
  const dataUrl = (await fullPhotoDataUrl(meal.id)) ?? (await thumbDataUrl(meal.photoLocalUri));
  if (!dataUrl) return;
  generation.throwIfEnded();
  await putPhoto(meal.id, dataUrl);

  generation.throwIfEnded();
  await getRepository().setMealPhoto(meal.id, { photoRemotePath: meal.id });
  await confirmUploaded(meal.id);
}
