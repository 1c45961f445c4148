/*
 * Fetches the price history of a single product and offers it as a cached query. The reply is
 * checked point by point against a schema that the basket history also extends, so malformed
 * points are dropped while a failed request still rejects.
 */
import { queryOptions, skipToken } from '@tanstack/react-query';
import * as v from 'valibot';
import { fetchPublicJson } from '@/lib/cloud/client';
import { HOUR_MS } from '@/lib/time/instant';
import { isLocalDate } from '@/lib/time/localDate';
import { isRecord } from '@/lib/values/json';
import { validItems } from '@/lib/values/parse';
import type { PricePoint } from './pricePoint';

export const pointSchema = v.object({
  retailer: v.string(),
  observed: v.custom<string>(isLocalDate),
  price: v.number(),
});

/** Rejects when the service could not be asked, which must not be kept as an empty history. */
export async function fetchPriceHistory(rowId: string): Promise<PricePoint[]> {
  const body = await fetchPublicJson(`/api/prices/product?id=${encodeURIComponent(rowId)}`);
  return isRecord(body) ? validItems(pointSchema, body.history) : [];
}

export function priceHistoryQuery(rowId: string | undefined) {
  // Without a row id the query gets skipToken and sends nothing. A failed request is repeated once
  // before the error is shown.
  return queryOptions({
    queryKey: ['price-history', rowId],
    queryFn: rowId ? () => fetchPriceHistory(rowId) : skipToken,
    staleTime: HOUR_MS,
    retry: 1,
  });
}
