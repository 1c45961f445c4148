import { desc, inArray, sql } from 'drizzle-orm';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { chunk, uniqueBy } from '@/lib/values/lists';
import type { Db } from '../db/database';
import { priceChanges } from './schema';

export type PriceChange = typeof priceChanges.$inferSelect;

/** A statement takes a limited number of parameters. */
const ROWS_A_STATEMENT = 2000;

const { productId, retailer, observed } = priceChanges;

function seriesOf(change: PriceChange): string {
  return `${change.productId} ${change.retailer}`;
}

function pricesIn({ products, version }: ShelfCatalog): PriceChange[] {
  const prices = products.flatMap(({ id, p }) =>
    p.map(([chain, price]) => ({ productId: id, retailer: chain, observed: version, price })),
  );
  return uniqueBy(prices, seriesOf);
}

/**
 * Adds the prices that differ from the last ones known; an older catalog adds nothing. Doing it twice changes nothing,
 * so instances may start together, and a start that was cut short is made good by the next.
 */
export async function recordPrices(db: Db, catalog: ShelfCatalog): Promise<void> {
  const latest = await db
    .selectDistinctOn([productId, retailer])
    .from(priceChanges)
    .orderBy(productId, retailer, desc(observed));
  if (latest.some((change) => change.observed > catalog.version)) return;

  const lastPrices = new Map(latest.map((change) => [seriesOf(change), change.price]));
  const changes = pricesIn(catalog).filter((current) => current.price !== lastPrices.get(seriesOf(current)));
  for (const rows of chunk(changes, ROWS_A_STATEMENT)) {
    await db
      .insert(priceChanges)
      .values(rows)
      .onConflictDoUpdate({ target: [productId, retailer, observed], set: { price: sql`excluded.price` } });
  }
}

/** Oldest first. */
export function recordedChanges(db: Db, productIds: string[]): Promise<PriceChange[]> {
  return db.select().from(priceChanges).where(inArray(productId, productIds)).orderBy(observed);
}
