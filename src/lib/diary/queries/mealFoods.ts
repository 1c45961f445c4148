import { keepPreviousData, useQuery } from '@tanstack/react-query';
import type { Food } from '@/lib/catalog/food';
import type { MealItem } from '@/lib/meal/records';
import { getRepository } from '../store/openRepository';

export type FoodOf = (item: MealItem) => Food | undefined;

/** Finds the food of each of these items, once it has been read. */
export function useMealFoods(items: readonly MealItem[]): FoodOf {
  const ids = items.flatMap(({ foodId }) => foodId ?? []);
  const { data: foods } = useQuery({
    queryKey: ['meal-foods', ids],
    queryFn: async () => (await getRepository().listFoods()).filter(({ id }) => ids.includes(id)),
    enabled: ids.length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    // The other foods keep their units while an added one is read.
    placeholderData: keepPreviousData,
  });
  return ({ foodId }) => foods?.find(({ id }) => id === foodId);
}
