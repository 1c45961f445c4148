import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { useLastWhile } from '../../values/useLastWhile';
import { basketHistory } from './basketHistory';
import type { ChainBasket } from './chainBaskets';
import { basketHistoryQuery } from './fetchBasketHistory';
import { cheapestBaskets } from './historyCard';

/** The cheapest of the baskets, with what they cost over time. */
export function useBasketHistory(baskets: readonly ChainBasket[], catalog: ShelfCatalog) {
  const cheapest = useMemo(() => cheapestBaskets(baskets), [baskets]);
  const { data, isPlaceholderData, fetchStatus } = useQuery(basketHistoryQuery(cheapest, catalog));
  // The earlier prices lack a new product, so pricing the new baskets with them would drop its chain from the chart.
  const awaitsPrices = isPlaceholderData && fetchStatus !== 'idle';
  const shown = useLastWhile(cheapest, !awaitsPrices);
  const totals = useMemo(() => basketHistory(shown, data ?? [], catalog.merged), [shown, data, catalog]);
  return { shown, totals };
}
