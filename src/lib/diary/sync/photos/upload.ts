import { putPhoto } from '@/lib/cloud/photos';
import { confirmUploaded } from '../../photos/files';
import { fullPhotoDataUrl, thumbDataUrl } from '../../photos/mealPhotos';
import type { MealFields } from '../../records';
import { getRepository } from '../../store/openRepository';
import { markUnsent, readCursor } from '../cursor';
import { awaitsPhotoUpload } from '../dirty';
import type { Generation } from '../generation';

/** A photo that fails holds up nothing, and is offered again by the next push. */
export async function uploadPendingPhotos(generation: Generation): Promise<void> {
  const { meals } = await getRepository().exportForPush(readCursor());
  for (const meal of meals.filter(awaitsPhotoUpload)) {
    try {
      await uploadPhoto(meal, generation);
    } catch (failure) {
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

  // The meal must travel with its photo's path, but under its old stamp: a new one would let this copy undo an edit
  // or a deletion that another device has made since.
  generation.throwIfEnded();
  markUnsent(meal);
  await getRepository().setMealPhoto(meal.id, { photoRemotePath: meal.id });
  await confirmUploaded(meal.id);
}
