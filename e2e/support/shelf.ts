/*
 * Finds products in the sample catalog, built once for the day on which the module loads.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { localDateOf } from '@/lib/time/localDate';
import { sampleCatalog } from '../../service/shelf/sample/sampleCatalog';

const SHELF = sampleCatalog(localDateOf()).products;

/** By its English name. */
export function sampleProduct(name: string): ShelfRow {
  const row = SHELF.find(({ e }) => e === name);
  // A misspelt name stops the test here, not later at an undefined product.
  if (!row) throw new Error(`The sample catalog has no ${name}`);
  return row;
}
