/*
 * Turns a shelf product into what an operator sees of it, and finds the same product in other
 * sizes.
 */
import type { OtherSize, ShelfListing } from '@/lib/admin/review/wire';
import { listingKey } from '@/lib/catalog/shelf/listings/listingKey';
import { withoutSizes } from '@/lib/catalog/shelf/sizes/sizeMentions';
import { unique } from '@/lib/values/lists';
import type { Services } from '../../services';
import type { Product, Products } from '../../shelf/products';

export function listingOf({ shelf }: Services, { row }: Product): ShelfListing {
  const size = { quantity: row.q ?? null, unit: row.u ?? null };
  return { id: row.id, name: row.n, brand: row.b ?? null, ...size, lastSeen: shelf.version };
}

/**
 * The size is taken out of both the name and the quantity, so a Feta of 400g and one of 1kg share
 * a key, while a Graviera of 400g has another.
 */
function keyOfAnySize({ row }: Product): string {
  return listingKey({ ...row, n: withoutSizes(row.n), q: undefined });
}

/** An approved table goes to its one product, so each of these keeps its own. */
export function otherSizesOf({ byId }: Products, product: Product): OtherSize[] {
  const key = keyOfAnySize(product);
  // A product found under several ids is listed once. It is told from the others by identity, so
  // the one passed in must come from this same map.
  return unique(byId.values())
    .filter((other) => other !== product && other.row.b === product.row.b && keyOfAnySize(other) === key)
    .map(({ row }) => ({ id: row.id, name: row.n, receives: false }));
}
