import type { MealFields } from '@/lib/meal/records';
import { useSettings } from '@/state/settings';
import { holdsPhoto } from '../photos/mealPhotos';
import { getRepository } from '../store/openRepository';
import { awaitsPhotoUpload } from './dirty';

/** What only this device holds. */
export interface UnsentWork {
  /** How many have a change, a deletion or a photo. */
  meals: number;
  /** Whether a weigh-in, a goal, a basket or any other setting does. */
  settings: boolean;
}

/** Null when the cloud has everything. */
export async function unsentWork(): Promise<UnsentWork | null> {
  const { meals: candidates, unsentIds } = await getRepository().exportForPush();
  const isUnsent = async (meal: MealFields) => unsentIds.has(meal.id) || (awaitsPhotoUpload(meal) && holdsPhoto(meal));
  const meals = (await Promise.all(candidates.map(isUnsent))).filter(Boolean).length;
  await useSettings.loaded;
  return workOf(meals, useSettings.getState().unsentSettings);
}

/** For when the account that it was sent to is gone. */
export async function allWork(): Promise<UnsentWork | null> {
  const { meals } = await getRepository().exportDiary();
  await useSettings.loaded;
  return workOf(meals.filter((meal) => !meal.deletedAt).length, Object.keys(useSettings.getState().settingStamps));
}

function workOf(meals: number, entries: string[]): UnsentWork | null {
  const settings = entries.length > 0;
  return meals > 0 || settings ? { meals, settings } : null;
}
