/*
 * Finds the prices of a food by one of two ways. A shelf food is looked up by its id in the
 * remembered prices, which are loaded first if need be; another food is matched by barcode through
 * the service. `pricesQuery` wraps this for React Query and keeps a failed request apart from a
 * null answer.
 */
import { queryOptions } from '@tanstack/react-query';
import * as v from 'valibot';
import { fetchPublicJson } from '@/lib/cloud/client';
import { MINUTE_MS } from '@/lib/time/instant';
import { orAbsent } from '@/lib/values/parse';
import type { Food } from '../food';
import { loadShelfPrices } from '../load/catalog';
import { shelfRowSchema } from '../shelf/parseCatalog';
import { isPkFood, pkIdOf } from '../shelf/pkId';
import { arePricesRemembered, type PriceList, priceList, shelfPrices } from '../shelf/prices';
import type { ShelfRow } from '../shelf/records';
import { isBarcode } from './isBarcode';

export const PRICES_KEY = 'prices';

const PRICES_FRESH_MS = 30 * MINUTE_MS;

const BARCODE_IN_EXTERNAL_ID = /^off:(\d{8,14})$/;

const matchSchema = v.object({
  match: shelfRowSchema,
  retailers: v.nullish(v.record(v.string(), v.string()), {}),
  version: orAbsent(v.string()),
  sample: orAbsent(v.boolean()),
  source: orAbsent(v.string()),
});

export function barcodeInExternalId(externalId: string): string | undefined {
  return BARCODE_IN_EXTERNAL_ID.exec(externalId)?.[1];
}

/**
 * The barcode in the food's own id goes before any alias.
 */
export function barcodeOf({ externalId, aliases }: Food): string | null {
  return barcodeInExternalId(externalId) ?? aliases.find(isBarcode) ?? null;
}

/**
 * A body that does not fit the schema, `match: null` included, counts as no match. A failed
 * request is not caught here and reaches the caller.
 */
async function fetchMatch(barcode: string): Promise<v.InferOutput<typeof matchSchema> | null> {
  const body = await fetchPublicJson(`/api/prices/match?barcode=${encodeURIComponent(barcode)}`);
  const parsed = v.safeParse(matchSchema, body);
  return parsed.success ? parsed.output : null;
}

/** Null when the shelf has no such product. Rejects when the service could not be asked. */
export async function shelfForBarcode(barcode: string): Promise<ShelfRow | null> {
  const found = await fetchMatch(barcode);
  return found?.match ?? null;
}

export async function pricesFor(food: Food): Promise<PriceList | null> {
  if (isPkFood(food)) {
    if (!arePricesRemembered()) await loadShelfPrices();
    return shelfPrices(pkIdOf(food));
  }

  const barcode = barcodeOf(food);
  const found = barcode ? await fetchMatch(barcode) : null;
  return found && priceList(found.match, found);
}

/**
 * Reconnect refetching is asked for by name because React Query turns its default off under the
 * network mode 'always'. Without a food, or a way to look one up, the query stays disabled.
 */
export function pricesQuery(food: Food | null) {
  return queryOptions({
    queryKey: [PRICES_KEY, food?.id ?? null, food?.externalId ?? null],
    queryFn: () => food && pricesFor(food),
    enabled: food !== null && (isPkFood(food) || barcodeOf(food) !== null),
    staleTime: PRICES_FRESH_MS,
    retry: 1,
    refetchOnReconnect: true,
  });
}
