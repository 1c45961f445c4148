import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { Food } from '@/lib/catalog/food';
import { getRepository } from '@/lib/diary/store/openRepository';
import { useProductView } from '@/state/productView';
import { useShelf } from '../shelf/useShelf';

/** Undefined while it is being looked for, null when there is no such food. */
type Sought = Food | null | undefined;

function useShelfFood(rowId: string, enabled: boolean): Sought {
  const { data: shelf, isError } = useShelf(enabled);
  if (shelf) return shelf.foodOfRow.get(rowId) ?? null;
  return isError ? null : undefined;
}

function useDiaryFood(id: string, enabled: boolean): Sought {
  // Read once: a screen opened above this one may hand over another food.
  const [handedOver] = useState(() => useProductView.getState().food);
  const { data: stored, isPending } = useQuery({
    queryKey: ['product-food', id],
    queryFn: async () => (await getRepository().listFoods()).find((food) => food.id === id) ?? null,
    enabled,
    retry: false,
    gcTime: 0,
    // A label is patched into the catalog's own record, which a copy would miss.
    structuralSharing: false,
  });

  if (isPending) return undefined;
  return stored ?? (handedOver?.id === id ? handedOver : null);
}

/** In the shop the id is a shelf row's, elsewhere a food's. */
export function useProductFood(id: string, shop: boolean): Sought {
  const shelfFood = useShelfFood(id, shop);
  const diaryFood = useDiaryFood(id, !shop);
  return shop ? shelfFood : diaryFood;
}
