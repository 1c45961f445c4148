import { useMemo } from 'react';
import { useT } from '@/i18n/useT';
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import { needBaskets } from '@/lib/prices/history/chainBaskets';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { BasketHistory } from '../../basket/BasketHistory';

interface HouseholdHistoryProps {
  shelf: Shelf;
  /** At today's prices, not the usual ones: a history is of what was charged, offers included. */
  ranked: readonly SimulatedChain[];
}

export function HouseholdHistory({ shelf, ranked }: HouseholdHistoryProps) {
  const t = useT();
  const baskets = useMemo(() => needBaskets(ranked), [ranked]);
  return baskets.length > 0 ? <BasketHistory baskets={baskets} shelf={shelf} note={t.householdHistoryNote} /> : null;
}
