import { useMemo } from 'react';
import { useBasket } from '../basket/useBasket';
import { useChosenChains } from '../basket/useChosenChains';
import type { Shelf } from '../shelf/shelf';
import { useLastShown } from '../useLastShown';
import { type BasketChains, basketChains } from './basketChains';

/** The open basket, compared; null without a shelf. A screen that is not shown keeps its last comparison. */
export function useBasketChains(loaded: Shelf | undefined, shown: boolean): BasketChains | null {
  const open = useBasket((basket) => basket.lines);
  const lines = useLastShown(open, shown);
  const chosen = useLastShown(useChosenChains(), shown);
  const shelf = useLastShown(loaded, shown);
  return useMemo(() => (shelf ? basketChains(lines, shelf, chosen) : null), [lines, shelf, chosen]);
}
