import type { MealSlot } from '@/lib/meal/records';

const SNACK_BELOW_KCAL = 150;

/** By the local hour. Little energy makes a snack of a lunch or dinner, but a coffee is still breakfast. */
export function guessSlotFromClock(time = new Date(), kcal?: number): MealSlot {
  const hour = time.getHours();
  if (hour >= 5 && hour < 11) return 'breakfast';
  if (kcal !== undefined && kcal < SNACK_BELOW_KCAL) return 'snack';
  if (hour >= 12 && hour < 17) return 'lunch';
  return hour >= 20 ? 'dinner' : 'snack';
}
