/*
 * Keeps one label for each product id, and finds a product's label under any of its listings' ids.
 */
import { eq, inArray } from 'drizzle-orm';
import type { Db } from '../db/database';
import type { Product } from '../shelf/products';
import { shelfLabels } from './schema';

export type ShelfLabel = typeof shelfLabels.$inferSelect;

/** The label stored under the product's own id, else one from before its listings were merged. */
export async function labelOf(db: Db, { ids }: Product): Promise<ShelfLabel | undefined> {
  const stored = await db.select().from(shelfLabels).where(inArray(shelfLabels.productId, ids));
  // The database returns the rows in no set order, so they are ranked by their place in ids: with
  // feta, old-feta, a label under feta wins. No rows give undefined.
  return stored.sort((a, b) => ids.indexOf(a.productId) - ids.indexOf(b.productId))[0];
}

export async function storeLabel(db: Db, label: ShelfLabel): Promise<void> {
  await db.insert(shelfLabels).values(label).onConflictDoUpdate({ target: shelfLabels.productId, set: label });
}

export async function removeLabel(db: Db, productId: string): Promise<void> {
  await db.delete(shelfLabels).where(eq(shelfLabels.productId, productId));
}
