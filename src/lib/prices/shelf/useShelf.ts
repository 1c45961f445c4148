import { type QueryClient, type UseQueryResult, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useUiLocale } from '@/i18n/useT';
import { loadStoredCatalog, loadStoredShelf, type PreparedCatalog, preparedFrom } from '@/lib/catalog/load/catalog';
import { PRICES_KEY } from '@/lib/catalog/packs/foodPrices';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { runSliced } from '@/lib/catalog/runSliced';
import { fetchNewerCatalog, fetchNewerCatalogNow, readCachedCatalog } from '@/lib/catalog/shelf/download';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { foreground } from '@/platform/app/foreground';
import { followShelf } from '../basket/followShelf';
import { chainNames } from './names';
import { type Shelf, shelfSlices } from './shelf';
import { withShelfLabel } from './withShelfLabel';

const SHELF_KEY = ['price-shelf'];

/** Every reader of the shelf hears of a newer catalog at the same moment, and only the first builds it. */
let stampBeingBuilt: string | null = null;

function cachedShelf(queryClient: QueryClient): Shelf | undefined {
  return queryClient.getQueryData<Shelf>(SHELF_KEY);
}

function isShelfOf(shelf: Shelf | undefined, catalog: ShelfCatalog): boolean {
  return shelf !== undefined && catalogStamp(shelf.catalog) === catalogStamp(catalog);
}

async function buildShelf({ stamp, foods, readShelf }: PreparedCatalog): Promise<Shelf> {
  const built = await readShelf();
  if (!built) throw new Error('catalog unavailable');
  const { catalog, goods } = built;
  // A newer catalog may have replaced the stored one since the diary read these foods, which lack its new products.
  const newer = catalogStamp(catalog) === stamp ? null : await readCachedCatalog();
  if (newer) return buildShelf(await preparedFrom(newer));

  const shelf = await runSliced(shelfSlices(catalog, [...foods, ...goods]));
  followShelf(shelf);
  return shelf;
}

async function loadShelf(queryClient: QueryClient): Promise<Shelf> {
  const shown = cachedShelf(queryClient);
  if (shown) return shown;

  const [stored] = await Promise.all([loadStoredCatalog(), loadStoredShelf()]);
  if (stored && (await stored.readShelf())) return buildShelf(stored);
  // A catalog that has lost its shelf is asked for anew, whatever the service has just said.
  const first = await (stored ? fetchNewerCatalogNow(null) : fetchNewerCatalog(null));
  if (!first) throw new Error('catalog unavailable');
  return buildShelf(await preparedFrom(first));
}

async function shelve(queryClient: QueryClient, catalog: ShelfCatalog): Promise<void> {
  const stamp = catalogStamp(catalog);
  if (stamp === stampBeingBuilt || isShelfOf(cachedShelf(queryClient), catalog)) return;

  stampBeingBuilt = stamp;
  try {
    queryClient.setQueryData(SHELF_KEY, await buildShelf(await preparedFrom(catalog)));
    // Or a product's own page would go on showing the old catalog's prices.
    void queryClient.invalidateQueries({ queryKey: [PRICES_KEY] });
  } finally {
    stampBeingBuilt = null;
  }
}

export function warnNotRefreshed(failure: unknown): void {
  console.warn('shelf not refreshed', failure);
}

/** Looks for a newer catalog now and on each return to the app, until the returned function is called. */
function watchForNewerCatalog(queryClient: QueryClient, shown: Shelf): () => void {
  let watching = true;

  async function look(): Promise<void> {
    const newer = await fetchNewerCatalog((cachedShelf(queryClient) ?? shown).catalog);
    if (newer && watching) await shelve(queryClient, newer).catch(warnNotRefreshed);
  }

  void look();
  const unwatch = foreground.watch((active) => active && void look());
  return () => {
    watching = false;
    unwatch();
  };
}

const inEnglish = memoizeByIdentity((shelf: Shelf): Shelf => {
  const retailers = chainNames(shelf.catalog.retailers ?? {}, 'en');
  return { ...shelf, catalog: { ...shelf.catalog, retailers } };
});

/** The one shelf that all price screens share, with its chains named in the interface's language. */
export function useShelf(enabled = true): UseQueryResult<Shelf> {
  const queryClient = useQueryClient();
  const query = useQuery({
    queryKey: SHELF_KEY,
    queryFn: () => loadShelf(queryClient),
    select: useUiLocale() === 'en' ? inEnglish : undefined,
    enabled,
    retry: 1,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    structuralSharing: false,
  });

  const shelf = query.data;
  useEffect(() => shelf && watchForNewerCatalog(queryClient, shelf), [queryClient, shelf]);
  return query;
}

/** Asks for a newer catalog at once. A shelf that nobody has opened yet stays unloaded. */
export async function refreshShelf(queryClient: QueryClient): Promise<void> {
  const shelf = cachedShelf(queryClient);
  const newer = shelf && (await fetchNewerCatalogNow(shelf.catalog));
  if (newer) await shelve(queryClient, newer);
}

export function rememberShelfLabel(queryClient: QueryClient, rowId: string, table: LabelTable): void {
  queryClient.setQueryData<Shelf>(SHELF_KEY, (shelf) => shelf && withShelfLabel(shelf, rowId, table));
}
