import { router } from 'expo-router';

/** Leaves a screen that was opened from a meal. After a reload there is no history, so the meal replaces it. */
export function backToMeal(mealId: string): void {
  router.dismissTo(`/meal/${mealId}`);
}
