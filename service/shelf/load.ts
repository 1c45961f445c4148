/*
 * Provides the shelf at the start: the sample when no file is set, otherwise the catalog from the
 * file together with its barcodes and pages. The file's text is read once but parsed twice, first
 * for the catalog and then for the extras. Each check that fails throws a `StartError` that names
 * the setting.
 */
import { readFile } from 'node:fs/promises';
import * as v from 'valibot';
import { isBarcode } from '@/lib/barcode/isBarcode';
import { parseCatalog } from '@/lib/catalog/shelf/parseCatalog';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import { today } from '../clock';
import { Day } from '../http/fields';
import { type Settings, StartError } from '../settings';
import type { CatalogExtras } from './products';
import { sampleBarcodes } from './sample/barcodes';
import { sampleCatalog } from './sample/sampleCatalog';

interface LoadedShelf {
  catalog: ShelfCatalog;
  extras: CatalogExtras;
}

/** The stamp travels in headers, between quotes. */
const STAMP = /^[\w.:+-]+$/;

/**
 * Absent parts become empty objects. Keys of barcodes are checked, but not whether the ids they
 * lead to exist.
 */
const Extras = v.object({
  barcodes: v.optional(v.record(v.custom<string>(isBarcode), v.string()), {}),
  pages: v.optional(v.record(v.string(), v.record(v.string(), v.string())), {}),
});

/** A file that cannot be served stops the start: samples must never stand in for the real prices unnoticed. */
export async function loadShelf({ SHELF_CATALOG_FILE }: Settings): Promise<LoadedShelf> {
  // Only an unset path leads to the sample; a path that fails never does.
  if (!SHELF_CATALOG_FILE) return sampleShelf();

  const text = await readFile(SHELF_CATALOG_FILE, 'utf8').catch((error: Error) => {
    throw refusal(`cannot be read: ${error.message}`);
  });
  const catalog = parseCatalog(text);
  if (!catalog) throw refusal('must hold a JSON object with a "version" and a list of "products"');
  if (catalog.products.length === 0) throw refusal('holds no usable product');
  if (!v.is(Day, catalog.version)) throw refusal('must give the day of its prices as its "version", as yyyy-MM-dd');
  // Tests the stamp as `catalogStamp` gives it, since that is what devices receive.
  if (!STAMP.test(catalogStamp(catalog))) throw refusal('may have only letters, digits and _ . : + - in its "stamp"');

  // One malformed entry is enough to refuse the file, so the search ends there.
  const extras = v.safeParse(Extras, JSON.parse(text), { abortEarly: true });
  if (!extras.success) throw refusal(`has a malformed entry at ${v.getDotPath(extras.issues[0])}`);
  return { catalog, extras: extras.output };
}

function sampleShelf(): LoadedShelf {
  // The barcodes are made from this very catalog, so both must come from the same call.
  const catalog = sampleCatalog(today());
  return { catalog, extras: { barcodes: sampleBarcodes(catalog), pages: {} } };
}

function refusal(fault: string): StartError {
  return new StartError(`SHELF_CATALOG_FILE ${fault}.`);
}
