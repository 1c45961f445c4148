/*
 * Settles which catalog the service runs on, one from a file or the made-up sample, and readies it
 * for the rest of the service. The catalog is loaded first and its listings are merged once; the
 * merged form goes to the price history and the product index, while the shelf that is handed out
 * keeps the listings as loaded. Notes for the operator gather along the way, with the loader's
 * doubts last.
 */
import { existsSync } from 'node:fs';
import { counted } from '@/i18n/grammar';
import { mergeListings } from '@/lib/catalog/shelf/listings/mergeListings';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import { today } from '../clock';
import type { Db } from '../db/database';
import { recordPrices } from '../prices/priceChanges';
import type { Services } from '../services';
import { type Settings, StartError } from '../settings';
import { coverageNotes } from './file/coverage';
import { readCatalogFile } from './file/read';
import { indexProducts, type LoadedShelf } from './products';
import { sampleBarcodes } from './sample/barcodes';
import { sampleCatalog } from './sample/sampleCatalog';

interface OpenShelf extends Pick<Services, 'shelf' | 'products'> {
  /** What the operator should know about the catalog, a line each. */
  shelfNotes: string[];
}

const SAMPLE_NOTE = "The shop's products and prices are made-up samples. docs/prices.md says how to serve real ones.";

function sampleShelf(): LoadedShelf {
  const catalog = sampleCatalog(today());
  // The barcodes are worked out from this very catalog, so each leads to an id that it holds.
  return { catalog, extras: { barcodes: sampleBarcodes(catalog), pages: {} }, doubts: [] };
}

/** Under a stamp of its own, so that devices hear of photos that are added later. */
function withoutPhotos(catalog: ShelfCatalog): ShelfCatalog {
  return { ...catalog, noPhotos: true, stamp: `${catalogStamp(catalog)}+no-photos` };
}

async function recordAndDescribe(db: Db, catalog: ShelfCatalog): Promise<string[]> {
  const { version, products } = catalog;
  // A day comes back only when the history is already ahead of this catalog; no day means that the
  // prices went in.
  const laterDay = await recordPrices(db, catalog);
  const history = laterDay
    ? `Its prices are too old to be recorded: the price history already reaches ${laterDay}.`
    : 'Its prices are in the price history.';
  return [
    `The shop has ${counted(products.length, 'product', 'products')} from SHELF_CATALOG_FILE, priced on ${version}.`,
    history,
    ...coverageNotes(products),
  ];
}

/** Loads the catalog, and adds a real one's prices to their history. */
export async function openShelf(settings: Settings, db: Db): Promise<OpenShelf> {
  const { SHELF_CATALOG_FILE, PRODUCT_PHOTO_DIR } = settings;
  // Checked before anything is loaded, so a wrong folder stops the start before any price is
  // recorded.
  if (PRODUCT_PHOTO_DIR && !existsSync(PRODUCT_PHOTO_DIR)) throw new StartError('PRODUCT_PHOTO_DIR does not exist.');

  const { catalog, extras, doubts } = SHELF_CATALOG_FILE ? await readCatalogFile(SHELF_CATALOG_FILE) : sampleShelf();
  const merged = mergeListings(catalog);
  // The catalog's own flag decides here, not the setting, and it keeps made-up prices out of the
  // history.
  const notes = catalog.sample ? [SAMPLE_NOTE] : await recordAndDescribe(db, merged);
  return {
    shelf: PRODUCT_PHOTO_DIR ? catalog : withoutPhotos(catalog),
    products: indexProducts(merged, extras),
    shelfNotes: [...notes, ...doubts],
  };
}
