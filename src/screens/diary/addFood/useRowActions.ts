import type { RefObject } from 'react';
import type { Food } from '@/lib/catalog/food';
import { isCrepeShellFood } from '@/lib/catalog/tables/crepes';
import { track } from '@/lib/usage/track';
import { useLatest } from '@/lib/values/useLatest';
import type { AddFood } from './useAddFood';
import type { SearchResult } from './useFoodSearch';
import { openToPick, useChosenProduct } from './useProductAbove';

/** The object stays the same while the handlers in it change, so that typing redraws no row. */
export type RowActions = RefObject<{ open(food: Food): void; add(food: Food): void }>;

function trackPick({ foods, query }: SearchResult, food: Food, how: 'open' | 'add'): void {
  const name = food.nameEn || food.nameEl;
  track('search_pick', { query: query.trim(), food: name, foodId: food.id, rank: foods.indexOf(food), how });
}

export function useRowActions(result: SearchResult | null, addFood: AddFood): RowActions {
  useChosenProduct(addFood);

  return useLatest({
    open(food: Food) {
      if (result) trackPick(result, food, 'open');
      // A bare crepe has nothing to look at: adding it opens the builder.
      if (isCrepeShellFood(food)) addFood(food);
      else openToPick(food);
    },
    add(food: Food) {
      if (result) trackPick(result, food, 'add');
      addFood(food);
    },
  });
}
