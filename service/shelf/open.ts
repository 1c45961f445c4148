import { existsSync } from 'node:fs';
import { mergeListings } from '@/lib/catalog/shelf/listings/mergeListings';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import type { Db } from '../db/database';
import { recordPrices } from '../prices/priceChanges';
import type { Services } from '../services';
import { type Settings, StartError } from '../settings';
import { loadShelf } from './load';
import { indexProducts } from './products';

/** Under a stamp of its own, so that devices hear of photos that are added later. */
function withoutPhotos(catalog: ShelfCatalog): ShelfCatalog {
  return { ...catalog, noPhotos: true, stamp: `${catalogStamp(catalog)}+no-photos` };
}

/** Loads the catalog, and adds a real one's prices to their history. */
export async function openShelf(settings: Settings, db: Db): Promise<Pick<Services, 'shelf' | 'products'>> {
  const { SHELF_CATALOG_FILE, PRODUCT_PHOTO_DIR } = settings;
  if (PRODUCT_PHOTO_DIR && !existsSync(PRODUCT_PHOTO_DIR)) throw new StartError('PRODUCT_PHOTO_DIR does not exist.');

  const { catalog, extras } = await loadShelf(settings);
  const merged = mergeListings(catalog);
  if (SHELF_CATALOG_FILE) await recordPrices(db, merged);
  return { shelf: PRODUCT_PHOTO_DIR ? catalog : withoutPhotos(catalog), products: indexProducts(merged, extras) };
}
