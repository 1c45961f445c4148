import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { foodServingGrams } from '@/lib/amounts/serving';
import { fillInRealLabel, logProduct } from '@/lib/barcode/label/mealLabels';
import type { Food } from '@/lib/catalog/food';
import { isCrepeShellFood } from '@/lib/catalog/tables/crepes';
import { useParam } from '@/shell/navigation/useParam';
import { useFoodPick } from '@/state/foodPick';
import { backToMeal } from '../meal/backToMeal';
import { useIsUnderProduct } from './useProductAbove';

interface AddOptions {
  /** A new meal then holds the whole pack, with the serving as the share that was eaten. */
  wholePack?: boolean;
}

export type AddFood = (food: Food, options?: AddOptions) => void;

/** Adds one serving of a food and leaves the screen: to the meal that asked for a food, else to a new meal. */
export function useAddFood(): { addFood: AddFood; failed: boolean } {
  const queryClient = useQueryClient();
  const mealId = useParam('mealId');
  const key = useParam('key') || 'today';
  const isUnderProduct = useIsUnderProduct();
  // Stays set after a success, for the screen can still be pressed while it leaves.
  const adding = useRef(false);
  const [failed, setFailed] = useState(false);

  function handBack(food: Food) {
    useFoodPick.getState().deliver({ key, kind: 'food', food, grams: foodServingGrams(food) });
    void fillInRealLabel(mealId, food, queryClient);
    backToMeal(mealId);
  }

  async function logAsMeal(food: Food, { wholePack }: AddOptions) {
    try {
      const logged = await logProduct(food, queryClient, wholePack ? undefined : foodServingGrams(food));
      if (isUnderProduct()) router.dismiss();
      router.replace(`/meal/${logged.mealId}`);
    } catch {
      adding.current = false;
      setFailed(true);
    }
  }

  function addFood(food: Food, options: AddOptions = {}) {
    if (adding.current) return;
    adding.current = true;
    setFailed(false);
    if (isCrepeShellFood(food)) router.replace({ pathname: '/crepe', params: mealId ? { mealId } : {} });
    else if (mealId) handBack(food);
    else void logAsMeal(food, options);
  }

  return { addFood, failed };
}
