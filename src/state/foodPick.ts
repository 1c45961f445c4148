import { create } from 'zustand';
import type { Food } from '@/lib/catalog/food';

export interface FoodPick {
  /** Names the screen that asked. */
  key: string;
  kind: 'food';
  food: Food;
  /** The food's serving when absent. */
  grams?: number;
}

interface FoodPickStore {
  result: FoodPick | null;
  /** Replaces a pick that nobody has taken. */
  deliver(pick: FoodPick): void;
  /** Leaves the pick of another screen where it is. */
  take(key: string): FoodPick | null;
}

export function mealPickKey(mealId: string): string {
  return `meal:${mealId}`;
}

/** Carries a food from the add-food screen back to the screen that opened it. */
export const useFoodPick = create<FoodPickStore>((set, get) => ({
  result: null,
  deliver: (result) => set({ result }),
  take(key) {
    const { result } = get();
    if (result?.key !== key) return null;
    set({ result: null });
    return result;
  },
}));
