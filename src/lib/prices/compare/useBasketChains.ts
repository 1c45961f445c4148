import { useMemo } from 'react';
import { useLastWhile } from '../../values/useLastWhile';
import { useBasket } from '../basket/useBasket';
import { useChosenChains } from '../basket/useChosenChains';
import type { Shelf } from '../shelf/shelf';
import { type BasketChains, basketChains } from './basketChains';

/** The open basket, compared; null without a shelf. A screen that is not shown keeps its last comparison. */
export function useBasketChains(loaded: Shelf | undefined, shown: boolean): BasketChains | null {
  const open = useBasket((basket) => basket.lines);
  const lines = useLastWhile(open, shown);
  const chosen = useLastWhile(useChosenChains(), shown);
  const shelf = useLastWhile(loaded, shown);
  return useMemo(() => (shelf ? basketChains(lines, shelf, chosen) : null), [lines, shelf, chosen]);
}
