import type { QueryClient } from '@tanstack/react-query';
import type { Meal } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { announceChange } from '../actions/announce';
import { withLabelsFound } from '../items/foundLabels';
import { cachedMeal, patchMealInCache } from '../queries/cache';
import { getRepository } from '../store/openRepository';
import { type Plate, statusAfterEdit } from './plate';

/** Shows the plate everywhere at once, then writes it. The write is one step, so saves land in the order of their calls. */
export async function persist({ id, ...plate }: Plate, queryClient: QueryClient): Promise<void> {
  function patchFor(meal: Meal) {
    const items = withLabelsFound(id, plate.items);
    const status = statusAfterEdit(meal, items);
    return { ...plate, items, status, portionSource: 'user', userEditedAt: nowIso() } satisfies Partial<Meal>;
  }

  const cached = cachedMeal(queryClient, id);
  if (cached) patchMealInCache(queryClient, id, patchFor(cached));
  await getRepository().editMeal(id, patchFor);
  await announceChange(id, queryClient);
}
