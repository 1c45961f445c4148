import type { LinkedProduct } from '@/lib/admin/review/wire';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import type { Product, Products } from '../shelf/products';
import { packOfRow } from './packs';
import type { Shown } from './schema';

export function shelfProductOf({ byId }: Products, externalId: string | null): Product | undefined {
  return externalId?.startsWith(PK_PREFIX) ? byId.get(externalId.slice(PK_PREFIX.length)) : undefined;
}

/** A product's proposals may have been made under the id of a listing that has been merged into it since. */
export function codesOfProduct({ ids }: Product): string[] {
  return ids.map((id) => PK_PREFIX + id);
}

export function linkTo({ row }: Product): LinkedProduct {
  return { target: PK_PREFIX + row.id, name: row.n };
}

export function hasLeftShelf(products: Products, externalId: string | null): boolean {
  return Boolean(externalId?.startsWith(PK_PREFIX)) && !shelfProductOf(products, externalId);
}

/** What the product shows while no table is approved for it. */
export function listedTable({ row }: Product): Shown {
  return { source: row.v === 'typical' ? 'typical' : 'shelf', pack: packOfRow(row) };
}
