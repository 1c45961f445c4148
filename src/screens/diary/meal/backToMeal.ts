import { router } from 'expo-router';

/** Leaves a screen that was opened from a meal. After a reload the meal is not beneath it, and takes its place. */
export function backToMeal(mealId: string): void {
  router.dismissTo(`/meal/${mealId}`);
}
