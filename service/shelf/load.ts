import { readFile } from 'node:fs/promises';
import { parseCatalog } from '@/lib/catalog/shelf/parseCatalog';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import { today } from '../clock';
import { type Settings, StartError } from '../settings';
import { sampleCatalog } from './sample/sampleCatalog';

const DAY = /^\d{4}-\d{2}-\d{2}$/;
/** The stamp travels in headers, between quotes. */
const STAMP = /^[\w.:+-]+$/;

/** A file that cannot be served stops the start: samples must never stand in for the real prices unnoticed. */
export async function loadShelf({ SHELF_CATALOG_FILE }: Settings): Promise<ShelfCatalog> {
  if (!SHELF_CATALOG_FILE) return sampleCatalog(today());

  const text = await readFile(SHELF_CATALOG_FILE, 'utf8').catch((error: Error) => {
    throw refusal(`cannot be read: ${error.message}`);
  });
  const catalog = parseCatalog(text);
  if (!catalog) throw refusal('must hold a JSON object with a "version" and a list of "products"');
  if (catalog.products.length === 0) throw refusal('holds no usable product');
  if (!DAY.test(catalog.version)) throw refusal('must give the day of its prices as its "version", as yyyy-MM-dd');
  if (!STAMP.test(catalogStamp(catalog))) throw refusal('may have only letters, digits and _ . : + - in its "stamp"');
  return catalog;
}

function refusal(fault: string): StartError {
  return new StartError(`SHELF_CATALOG_FILE ${fault}.`);
}
