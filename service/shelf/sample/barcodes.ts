import { gtinCheckDigit } from '@/lib/barcode/barcode';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { chance } from './chance';

/** GS1 keeps this prefix for examples, so no real pack is ever taken for a sample. */
const EXAMPLE_PREFIX = '952';
const ITEM_DIGITS = 9;

export function sampleBarcode(productId: string): string {
  const item = Math.floor(chance('barcode', productId) * 10 ** ITEM_DIGITS);
  const digits = EXAMPLE_PREFIX + String(item).padStart(ITEM_DIGITS, '0');
  return digits + gtinCheckDigit(digits);
}

export function sampleBarcodes({ products }: ShelfCatalog): Record<string, string> {
  return Object.fromEntries(products.map(({ id }) => [sampleBarcode(id), id]));
}
