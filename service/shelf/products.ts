import { addMergedIds, type ShelfCatalog, type ShelfRow } from '@/lib/catalog/shelf/records';

/** What a catalog file may hold beside the catalog. It stays on the service. */
export interface CatalogExtras {
  /** The product id of each barcode. */
  barcodes: Record<string, string>;
  /** By product id and chain, the path of the product's page in that chain's web shop. */
  pages: Record<string, Record<string, string>>;
}

export interface LoadedShelf {
  catalog: ShelfCatalog;
  extras: CatalogExtras;
  /** What may be a mistake, a line each. */
  doubts: string[];
}

export interface Product {
  row: ShelfRow;
  /** Its own id, then those that were merged into it. */
  ids: string[];
  barcode?: string;
  /** By chain. */
  pages: Record<string, string>;
}

export interface Products {
  /** By any of a product's ids. */
  byId: ReadonlyMap<string, Product>;
  withBarcode(barcode: string): Product | undefined;
}

const LONGEST_BARCODE = 14;

/** Zeros in front don't make it another barcode. */
function atFullLength(barcode: string): string {
  return barcode.padStart(LONGEST_BARCODE, '0');
}

/** Takes the catalog with its listings merged, so that a product is to the service what it is to the app. */
export function indexProducts(merged: ShelfCatalog, { barcodes, pages }: CatalogExtras): Products {
  const byId = new Map<string, Product>(merged.products.map((row) => [row.id, { row, ids: [], pages: {} }]));
  addMergedIds(byId, merged);
  for (const [id, product] of byId) {
    product.ids.push(id);
    product.pages = { ...pages[id], ...product.pages };
  }

  const byBarcode = new Map<string, Product>();
  for (const [barcode, id] of Object.entries(barcodes)) {
    const product = byId.get(id);
    if (!product) continue;
    product.barcode ??= barcode;
    byBarcode.set(atFullLength(barcode), product);
  }
  return { byId, withBarcode: (barcode) => byBarcode.get(atFullLength(barcode)) };
}
