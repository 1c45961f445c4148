/*
 * Gathers figures on the state of the catalog: how old its prices are, how many products lack a
 * photo or a real label, and how many links lead to products that have gone. `freshnessOf` reduces
 * the catalog to one entry per product and hands that list to the helpers, which count over it.
 * The photos are read first, and if that fails the error's message replaces the whole result; a
 * failure in a later step goes on to the caller.
 */
import { min } from 'drizzle-orm';
import type { CatalogHealth, ServiceSummary } from '@/lib/admin/home/wire';
import { isNonFoodRow } from '@/lib/catalog/shelf/records';
import { daysBetween } from '@/lib/time/localDate';
import { unique } from '@/lib/values/lists';
import { today } from '../../clock';
import { photoDates } from '../../prices/photos';
import { priceChanges } from '../../prices/schema';
import type { Services } from '../../services';
import { approvedTables } from '../../shelf/labelled';
import type { Product } from '../../shelf/products';
import { servedGoneLinks } from '../review/goneLinks';

/** Yesterday's prices are the usual state until today's catalog has been put in place. */
const MOST_DAYS_BEHIND = 1;
const WEEK_DAYS = 7;

type Imported = NonNullable<CatalogHealth['imported']>;

export async function freshnessOf(services: Services): Promise<ServiceSummary['freshness']> {
  // A merged product stands in the map under more than one id, and would otherwise be counted once
  // for each.
  const listed = unique(services.products.byId.values());
  const photos = await photosOf(services, listed).catch((error: Error) => error);
  if (photos instanceof Error) return { error: photos.message };

  return {
    imported: services.shelf.sample ? null : await importOf(services, listed),
    photos,
    labels: await labelsOf(services, listed),
    goneLinks: (await servedGoneLinks(services)).length,
  };
}

function daysSince(day: string): number {
  return daysBetween(day, today());
}

async function importOf(services: Services, listed: Product[]): Promise<Imported> {
  const latestDay = services.shelf.version;
  // A catalog from yesterday gives 1 and is not late; one from the day before gives 2 and is.
  const behindDays = daysSince(latestDay);
  return { latestDay, behindDays, isLate: behindDays > MOST_DAYS_BEHIND, shelf: await shelfOf(services, listed) };
}

/** The price history knows every product that a catalog ever listed, and since when. */
async function shelfOf({ db, products }: Services, listed: Product[]): Promise<Imported['shelf']> {
  const { productId, observed } = priceChanges;
  const known = await db
    .select({ productId, since: min(observed) })
    .from(priceChanges)
    .groupBy(productId);
  // A listing first seen six days ago is recent, one first seen seven days ago is not.
  const isRecent = ({ since }: { since: string | null }) => since !== null && daysSince(since) < WEEK_DAYS;
  // Listings merged into one product end as one entry here. An id that has left the catalog gives
  // undefined, which equals no listed product.
  const productsOf = (listings: typeof known) => new Set(listings.map((each) => products.byId.get(each.productId)));
  // A product is new only if none of the listings merged into it is older.
  const newer = productsOf(known.filter(isRecent));
  const older = productsOf(known.filter((listing) => !isRecent(listing)));
  return {
    active: listed.length,
    seenLatest: listed.filter(({ row }) => row.p.length > 0).length,
    newWeek: listed.filter((product) => newer.has(product) && !older.has(product)).length,
    gone: known.filter((product) => !products.byId.has(product.productId)).length,
  };
}

async function photosOf({ settings }: Services, listed: Product[]): Promise<CatalogHealth['photos']> {
  if (!settings.PRODUCT_PHOTO_DIR) return null;
  const dates = await photoDates(settings.PRODUCT_PHOTO_DIR);
  // A photo under any of a product's ids will do. `newest` is undefined when the folder holds no
  // photos.
  return {
    without: listed.filter(({ ids }) => !ids.some((id) => dates.has(id))).length,
    newest: [...dates.values()].sort().at(-1),
  };
}

async function labelsOf(services: Services, listed: Product[]): Promise<CatalogHealth['labels']> {
  const approved = await approvedTables(services);
  const foods = listed.filter(({ row }) => !isNonFoodRow(row));
  // A sample's label was never on a pack.
  const real = foods.filter((food) => (!services.shelf.sample && food.row.v === 'label') || approved.has(food)).length;
  // Non-foods are in neither figure: a labelled food, an unlabelled one and a soap give 1 and 1.
  return { real, lacking: foods.length - real };
}
