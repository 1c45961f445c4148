/*
 * Fetches the photos of recent meals that lack a full local copy, and records where each was
 * cached. A few workers drain one queue, and a failed photo is logged without stopping the rest.
 * The ids under way are shared by all calls, so overlapping calls do not fetch a photo twice.
 */
import { fetchPhotoDataUrl } from '@/lib/cloud/photos';
import type { MealFields } from '@/lib/meal/records';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { compareText } from '@/lib/values/lists';
import { cacheRemotePhoto, hasLocalFullPhoto } from '../photos/mealPhotos';
import { getRepository } from '../store/openRepository';
import type { Generation } from './generation';

/** Older photos are fetched when they are first shown. */
const RECENT_DAYS = 62;
const WORKERS = 3;

const downloading = new Set<string>();

/** Fetches the photos of the recent ones among the meals, newest day first. */
export async function hydratePhotos(meals: MealFields[], generation: Generation): Promise<void> {
  const cutoff = localDateDaysAgo(RECENT_DAYS);
  const queue = meals
    .filter((meal) => !meal.deletedAt && meal.localDate >= cutoff && !downloading.has(meal.id))
    .sort((a, b) => compareText(b.localDate, a.localDate));
  // Marked before the first wait, so that a call starting meanwhile sees the whole queue as taken.
  for (const meal of queue) downloading.add(meal.id);

  async function work(): Promise<void> {
    for (let meal = queue.shift(); meal; meal = queue.shift()) {
      await downloadPhoto(meal, generation).catch((failure) => console.warn('photo download failed', failure));
      downloading.delete(meal.id);
    }
  }
  await Promise.all(Array.from({ length: WORKERS }, work));
}

async function downloadPhoto(meal: MealFields, generation: Generation): Promise<void> {
  // Once the generation has ended, the remaining meals pass through here quickly, and the worker
  // still clears their ids.
  if (!meal.photoRemotePath || hasLocalFullPhoto(meal.photoLocalUri) || generation.hasEnded()) return;
  const dataUrl = await fetchPhotoDataUrl(meal.photoRemotePath);
  if (!dataUrl || generation.hasEnded()) return;
  const photoLocalUri = await cacheRemotePhoto(meal.id, dataUrl);
  // Checked again because caching takes time, and the diary may have changed hands by then.
  if (photoLocalUri && !generation.hasEnded()) await getRepository().setMealPhoto(meal.id, { photoLocalUri });
}
