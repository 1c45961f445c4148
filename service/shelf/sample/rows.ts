/*
 * Builds the catalog rows of the sample by putting each listing's names, size, food facts and
 * offers together. The Greek name comes first, because the id is made from it and the offers and
 * the kind of table are then drawn by that id.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { chance, sampleId } from './chance';
import { type Listing, listingsOf } from './listings';
import { offersOf } from './offers';
import { PRODUCTS } from './tables/products';

const TYPICAL_TABLE_SHARE = 0.15;

/** Every listing of every product. A product line, such as "Premium", makes them all anew under sister brands. */
export function sampleRows(line = ''): ShelfRow[] {
  return PRODUCTS.flatMap(listingsOf).map((listing) => rowOf(listing, line));
}

function rowOf(listing: Listing, line: string): ShelfRow {
  const { product, brand, pack } = listing;
  const name = joinWords(brand.el, line, product.el, pack.el);
  // Any change to the brand, line, product or pack in Greek gives another id, and with it other
  // prices.
  const id = sampleId(name);
  return {
    id,
    n: name,
    e: joinWords(brand.en, line, product.en, pack.en),
    b: joinWords(brand.el, line),
    c: product.aisle.el,
    ce: product.aisle.en,
    ...pack.size,
    ...(product.section ? { nf: 1, r: product.section, t: [] } : foodFacts(listing, id)),
    pl: listing.ownLabel ? 1 : undefined,
    p: offersOf(listing, id),
  };
}

/**
 * About 15 in 100 foods are marked "typical", drawn by id; the figures themselves are the
 * product's either way.
 */
function foodFacts({ product }: Listing, id: string): Pick<ShelfRow, 'k' | 'v' | 't' | 'nv' | 'g' | 'vs'> {
  return {
    k: product.kind,
    v: chance('table', id) < TYPICAL_TABLE_SHARE ? 'typical' : 'label',
    t: product.table ?? [],
    nv: product.nova,
    g: product.group,
    vs: product.vegShare,
  };
}

function joinWords(...words: string[]): string {
  // Without the filter, the plain range's empty line would leave two spaces in each name, and
  // change every id.
  return words.filter(Boolean).join(' ');
}
