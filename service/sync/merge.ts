import { isDeepStrictEqual } from 'node:util';
import type { Meal } from '@/lib/meal/records';
import { isBare } from './erasure';

/** The sent meals that change the stored month, each as it is to be stored. */
export function changedMeals(stored: Meal[], sent: Meal[]): Meal[] {
  const storedById = new Map(stored.map((meal) => [meal.id, meal]));
  return sent.flatMap((meal) => {
    const known = storedById.get(meal.id);
    const kept = known ? merged(known, meal) : meal;
    return isDeepStrictEqual(kept, known) ? [] : [kept];
  });
}

/** The later copy with all its items. Only one device knows that it has uploaded the photo, so that is kept apart. */
function merged(stored: Meal, sent: Meal): Meal {
  const [later, earlier] = Date.parse(sent.updatedAt) >= Date.parse(stored.updatedAt) ? [sent, stored] : [stored, sent];
  if (isBare(later)) return later;
  return { ...later, photoRemotePath: later.photoRemotePath ?? earlier.photoRemotePath };
}
