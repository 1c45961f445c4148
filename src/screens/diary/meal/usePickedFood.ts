/*
 * Watches the food pick store and adds a food picked for this meal to the plate through the
 * editor.
 */
import { useEffect } from 'react';
import { foodServingGrams } from '@/lib/amounts/serving';
import type { MealEditor } from '@/lib/diary/edit/mealEditor';
import { addFood } from '@/lib/diary/edit/plate';
import { mealPickKey, useFoodPick } from '@/state/foodPick';

/** Adds the food that the add-food screen hands back for this meal. */
export function usePickedFood(mealId: string, editor: MealEditor): void {
  const waiting = useFoodPick((store) => store.result);

  useEffect(() => {
    // `waiting` only wakes the effect; what is added is what take returns under this meal's key.
    const pick = waiting && useFoodPick.getState().take(mealPickKey(mealId));
    // With ?? the serving size stands in only for missing grams, not for zero.
    if (pick) editor.changeList(addFood(pick.food, pick.grams ?? foodServingGrams(pick.food)));
  }, [waiting, mealId, editor]);
}
