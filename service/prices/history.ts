import type { PricePoint } from '@/lib/prices/history/pricePoint';
import { shiftLocalDate } from '@/lib/time/localDate';
import { groupBy } from '@/lib/values/lists';
import type { Services } from '../services';
import type { Product } from '../shelf/products';
import { sampleHistory } from '../shelf/sample/history';
import { type PriceChange, recordedChanges } from './priceChanges';

/** Carries the id that was asked for, even when it is a merged one. */
export type ProductPoint = Required<PricePoint>;

/** Made-up prices are never stored, so they cannot turn up later in the history of real ones. */
async function changesOf({ db, shelf }: Services, products: Product[]): Promise<PriceChange[]> {
  if (shelf.sample) return products.flatMap(({ row }) => sampleHistory(row, shelf.version));
  const ids = products.flatMap((product) => product.ids);
  return recordedChanges(db, ids);
}

/** One chain's changes as one line: a listing that was merged away tells only what came before its keeper. */
function joinListings(changes: PriceChange[], ids: string[]): PriceChange[] {
  const line: PriceChange[] = [];
  for (const id of ids) {
    const start = line[0]?.observed;
    line.unshift(...changes.filter(({ productId, observed }) => productId === id && (!start || observed < start)));
  }
  return line;
}

/** The price in force on the first day opens the line, or one that never changes would have no history at all. */
function between(line: PriceChange[], firstDay: string, lastDay: string): PriceChange[] {
  const opening = line.findLast(({ observed }) => observed <= firstDay);
  const later = line.filter(({ observed }) => observed > firstDay && observed <= lastDay);
  return opening ? [{ ...opening, observed: firstDay }, ...later] : later;
}

/** The products' price changes in the days up to the catalog's own, chain by chain. An unknown id has none. */
export async function priceHistory(services: Services, ids: string[], days: number): Promise<ProductPoint[]> {
  const { byId } = services.products;
  const lastDay = services.shelf.version;
  const firstDay = shiftLocalDate(lastDay, -days);

  const products = new Set(ids.flatMap((id) => byId.get(id) ?? []));
  const byListing = groupBy(await changesOf(services, [...products]), (change) => change.productId);

  return ids.flatMap((id) => {
    const listings = byId.get(id)?.ids ?? [];
    const changes = listings.flatMap((listing) => byListing.get(listing) ?? []);
    return [...groupBy(changes, (change) => change.retailer).values()]
      .flatMap((atChain) => between(joinListings(atChain, listings), firstDay, lastDay))
      .map(({ retailer, observed, price }) => ({ id, retailer, observed, price }));
  });
}
