/*
 * Fetches a year of prices for the products in a set of chain baskets and wraps the request as a
 * cached query. The product ids, along with those merged into them, are deduplicated, cut into
 * batches and requested in parallel, and the replies are joined into one flat list. The same id
 * lists form the query key, so other products or chains start a new request while the earlier data
 * stands in as a placeholder.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query';
import * as v from 'valibot';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { fetchPublicJson } from '@/lib/cloud/client';
import { HOUR_MS } from '@/lib/time/instant';
import { isRecord } from '@/lib/values/json';
import { chunk, sumBy } from '@/lib/values/lists';
import { validItems } from '@/lib/values/parse';
import type { ChainBasket } from './chainBaskets';
import { pointSchema } from './fetchPriceHistory';
import type { PricePoint } from './pricePoint';

const HISTORY_DAYS = 365;
const IDS_PER_REQUEST = 60;

const productPointSchema = v.object({ ...pointSchema.entries, id: v.string() });

/** With the ids that were merged into these products, under which older prices may stand. */
export function historyIds(baskets: readonly ChainBasket[], merged: ShelfCatalog['merged'] = {}): string[] {
  const ids = new Set(baskets.flatMap(({ parts }) => parts.map(({ id }) => id)));
  for (const [oldId, keeperId] of Object.entries(merged)) {
    if (ids.has(keeperId)) ids.add(oldId);
  }
  return [...ids].sort();
}

async function fetchBatch(ids: readonly string[], retailer?: string): Promise<PricePoint[]> {
  const atChain = retailer ? `&retailer=${encodeURIComponent(retailer)}` : '';
  // Each id is encoded on its own, so a comma inside an id can't be taken for the separator.
  const query = `days=${HISTORY_DAYS}${atChain}&ids=${ids.map(encodeURIComponent).join(',')}`;
  const body = await fetchPublicJson(`/api/prices/history?${query}`);
  return isRecord(body) ? validItems(productPointSchema, body.history) : [];
}

/** Asks for all chains at once where they share most products, and otherwise each chain for its own. */
export async function fetchBasketHistory(
  baskets: readonly ChainBasket[],
  merged?: ShelfCatalog['merged'],
): Promise<PricePoint[]> {
  const all = historyIds(baskets, merged);
  const byChain = baskets.map((basket) => ({ retailer: basket.retailer, ids: historyIds([basket], merged) }));
  // Two chains with the same 10 products give 10 * 2 <= 20, so one request set serves both. If
  // they share only 9, there are 11 distinct ids, 22 > 20, and each chain is asked for its own.
  const together = baskets.length < 2 || all.length * 2 <= sumBy(byChain, ({ ids }) => ids.length);
  const asked = together ? [{ retailer: undefined, ids: all }] : byChain;
  const batches = asked.flatMap(({ retailer, ids }) =>
    chunk(ids, IDS_PER_REQUEST).map((batch) => fetchBatch(batch, retailer)),
  );
  // One batch that fails rejects the whole history, so a partial one is never returned as
  // complete.
  return (await Promise.all(batches)).flat();
}

export function basketHistoryQuery(baskets: readonly ChainBasket[], { version, merged }: ShelfCatalog) {
  // Reads like "a:1,2|b:1,3". Quantities and totals are left out, so changing only those reuses
  // the cached prices. The ids are sorted, so the order of a basket's parts doesn't matter either.
  const products = baskets.map((basket) => `${basket.retailer}:${historyIds([basket], merged).join(',')}`).join('|');
  return queryOptions({
    queryKey: ['basket-history', version, products],
    queryFn: () => fetchBasketHistory(baskets, merged),
    enabled: baskets.some(({ parts }) => parts.length > 0),
    staleTime: HOUR_MS,
    placeholderData: keepPreviousData,
  });
}
