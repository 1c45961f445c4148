import { MAX_LINES } from '@/state/stored/savedBasket';
import { useBasket } from './useBasket';

/** 0 for a product that isn't in the basket. A change to another line does not redraw the caller. */
export function useBasketQty(id: string): number {
  return useBasket(({ lines }) => lines.find((line) => line.id === id)?.qty ?? 0);
}

export function useBasketIsFull(): boolean {
  return useBasket(({ lines }) => lines.length >= MAX_LINES);
}
