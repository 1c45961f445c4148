import { desc, inArray, lte, sql } from 'drizzle-orm';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { chunk, uniqueBy } from '@/lib/values/lists';
import { today } from '../clock';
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
 * Adds the prices that differ from the last ones known. Doing it twice changes nothing, so instances may start
 * together, and a start that was cut short is made good by the next. An older catalog adds nothing, and is answered
 * with the day that the history has reached.
 */
export async function recordPrices(db: Db, catalog: ShelfCatalog): Promise<string | undefined> {
  const latest = await db
    .selectDistinctOn([productId, retailer])
    .from(priceChanges)
    // A day in the future was mistyped, and would make every catalog an older one.
    .where(lte(observed, today()))
    .orderBy(productId, retailer, desc(observed));
  const laterDays = latest.map((change) => change.observed).filter((day) => day > catalog.version);
  if (laterDays.length > 0) return laterDays.sort().at(-1);

  const lastPrices = new Map(latest.map((change) => [seriesOf(change), change.price]));
  const changes = pricesIn(catalog).filter((current) => current.price !== lastPrices.get(seriesOf(current)));
  for (const rows of chunk(changes, ROWS_A_STATEMENT)) {
    await db
      .insert(priceChanges)
      .values(rows)
      .onConflictDoUpdate({ target: [productId, retailer, observed], set: { price: sql`excluded.price` } });
  }
  return undefined;
}

/** Oldest first. */
export function recordedChanges(db: Db, productIds: string[]): Promise<PriceChange[]> {
  return db.select().from(priceChanges).where(inArray(productId, productIds)).orderBy(observed);
}
