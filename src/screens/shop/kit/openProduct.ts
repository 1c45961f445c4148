/*
 * Stores the shelf's food for the product screen before navigating; an id without a food still
 * opens by route.
 */
import { router } from 'expo-router';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { useProductView } from '@/state/productView';

export function openProduct(shelf: Shelf | undefined, id: string): void {
  const food = shelf?.foodOfRow.get(id);
  if (food) useProductView.getState().show(food);
  router.push({ pathname: '/price/[id]', params: { id } });
}
