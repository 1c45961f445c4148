import { cloudApiUrl } from '@/lib/cloud/client';
import { withTimeout } from '@/lib/cloud/timeout';
import { HOUR_MS } from '@/lib/time/instant';
import { waitAtMost } from '@/lib/values/promises';
import { keyValue } from '@/platform/storage/keyValue';
import { runSliced } from '../runSliced';
import { parseCatalogSlices } from './parseCatalog';
import { notePhotosOf } from './photoUrl';
import { catalogEntityTag, catalogStamp, type ShelfCatalog, type Stamped } from './records';

const STORAGE_KEY = 'velmaris.catalog.posokanei';
/** The stored catalog's stamp once more, so that a launch need not read the whole catalog for it. */
const STAMP_KEY = 'velmaris.catalog.stamp';
const DOWNLOAD_TIMEOUT_MS = 60_000;
const FIRST_LAUNCH_WAIT_MS = 8000;
const ANSWER_LIFETIME_MS = 6 * HOUR_MS;

interface SharedDownload {
  startedAt: number;
  inFlight: boolean;
  catalog: Promise<ShelfCatalog | null>;
}

let storedCopy: Promise<ShelfCatalog | null> | null = null;
let shared: SharedDownload | null = null;

async function parseInSlices(text: string | null): Promise<ShelfCatalog | null> {
  const catalog = await runSliced(parseCatalogSlices(text));
  if (catalog) notePhotosOf(catalog);
  return catalog;
}

/** The last good download. It is read from the device once. */
export function readCachedCatalog(): Promise<ShelfCatalog | null> {
  storedCopy ??= keyValue.get(STORAGE_KEY).then(parseInSlices, () => null);
  return storedCopy;
}

export async function readStoredStamp(): Promise<string | null> {
  const stored = await keyValue.get(STAMP_KEY).catch(() => null);
  if (stored) return stored;
  // An older app stored no stamp beside the catalog.
  const stamp = catalogStamp(await readCachedCatalog());
  if (stamp) await keyValue.set(STAMP_KEY, stamp).catch(() => undefined);
  return stamp;
}

/** Null when the current catalog is up to date. */
async function download(current: Stamped | null, signal: AbortSignal): Promise<ShelfCatalog | null> {
  const headers = current ? { 'If-None-Match': catalogEntityTag(current) } : undefined;
  const reply = await fetch(cloudApiUrl('/api/catalog/products'), { headers, signal });
  if (reply.status === 304) return null;
  if (reply.status !== 200) throw new Error(`The shelf catalog was refused with status ${reply.status}`);

  const text = await reply.text();
  const catalog = await parseInSlices(text);
  if (!catalog?.products.length) throw new Error('The shelf catalog has no products');

  await keyValue
    .set(STORAGE_KEY, text)
    .then(() => keyValue.set(STAMP_KEY, catalogStamp(catalog)))
    .catch(() => undefined);
  storedCopy = Promise.resolve(catalog);
  return catalog;
}

function startDownload(current: Stamped | null, timeoutMs: number): SharedDownload {
  const started: SharedDownload = {
    startedAt: Date.now(),
    inFlight: true,
    catalog: withTimeout(timeoutMs, (signal) => download(current, signal))
      .catch(() => {
        // An answer serves every caller for hours, but after a failure the next one tries again.
        if (shared === started) shared = null;
        return null;
      })
      .finally(() => {
        started.inFlight = false;
      }),
  };
  return started;
}

/** A catalog other than the caller's own, or null when there is none or it can't be had. All callers share one download. */
export async function fetchNewerCatalog(
  current: Stamped | null,
  timeoutMs = DOWNLOAD_TIMEOUT_MS,
): Promise<ShelfCatalog | null> {
  if (!shared || Date.now() - shared.startedAt > ANSWER_LIFETIME_MS) shared = startDownload(current, timeoutMs);
  const catalog = await shared.catalog;
  return catalogStamp(catalog) === catalogStamp(current) ? null : catalog;
}

/** Asks the service anew, unless a download is under way. */
export function fetchNewerCatalogNow(current: Stamped | null): Promise<ShelfCatalog | null> {
  if (!shared?.inFlight) shared = null;
  return fetchNewerCatalog(current);
}

/** The catalog to start with. A download that isn't waited for goes on, and serves the next launch. */
export async function loadPkCatalog(): Promise<ShelfCatalog | null> {
  const stored = await readCachedCatalog();
  const newer = fetchNewerCatalog(stored);
  return stored ?? waitAtMost(FIRST_LAUNCH_WAIT_MS, newer);
}
