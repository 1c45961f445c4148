/*
 * Keeps one catalog in module state and answers price and brand questions from it by row id. Until
 * rememberPrices has run, those lookups give null; each later call replaces the catalog and its
 * index together, so a row is always paired with the retailer names and date of its own catalog. A
 * price list can also be built straight from a row, without that state.
 */
import type { Food } from '../food';
import { pkIdOf } from './pkId';
import { addMergedIds, type ShelfCatalog, type ShelfRow, unitOfRow } from './records';

export interface PriceOffer {
  retailer: string;
  /** The chain's display name. */
  name: string;
  price: number;
  /**
   * 0 when the catalog states no unit price.
   */
  perUnit: number;
  discount: boolean;
}

/** One product's prices, by chain. */
export interface PriceList extends Pick<ShelfCatalog, 'sample' | 'source'> {
  offers: PriceOffer[];
  /**
   * Null for products counted in pieces or in another unit.
   */
  unit: 'kg' | 'l' | null;
  date: string | null;
  product: string;
  id: string;
  category?: string;
}

/** What a catalog says of all its prices. */
type Origin = Partial<Pick<ShelfCatalog, 'retailers' | 'version' | 'sample' | 'source'>>;

let remembered: { catalog: ShelfCatalog; rows: ReadonlyMap<string, ShelfRow> } | null = null;

/** Makes this the catalog that answers questions by product id. A merged-away id answers as its keeper does. */
export function rememberPrices(catalog: ShelfCatalog): void {
  const rows = new Map(catalog.products.map((row) => [row.id, row]));
  // Needs the index already filled, since it looks up each keeper there.
  addMergedIds(rows, catalog);
  remembered = { catalog, rows };
}

export function arePricesRemembered(): boolean {
  return remembered !== null;
}

/**
 * Null when no chain offers the product, so a list has at least one offer.
 */
export function priceList(row: ShelfRow, { retailers, version, sample, source }: Origin): PriceList | null {
  if (row.p.length === 0) return null;

  const unit = unitOfRow(row);
  return {
    offers: row.p.map(([retailer, price, perUnit, onOffer]) => ({
      retailer,
      name: retailers?.[retailer] ?? retailer,
      price,
      perUnit,
      discount: onOffer === 1,
    })),
    unit: unit === 'kg' || unit === 'l' ? unit : null,
    date: version ?? null,
    sample,
    source,
    product: row.n,
    id: row.id,
    category: row.c || undefined,
  };
}

function rememberedRow(id: string | null): ShelfRow | undefined {
  return id ? remembered?.rows.get(id) : undefined;
}

export function shelfPrices(id: string | null): PriceList | null {
  const row = rememberedRow(id);
  return row && remembered ? priceList(row, remembered.catalog) : null;
}

export function pkBrandOf(food: Food): string | null {
  // An empty brand gives null too.
  return rememberedRow(pkIdOf(food))?.b || null;
}
