import { clear, del, entries, get, set } from 'idb-keyval';
import { createIdbStore } from '../../storage/browser/idbStore';
import type { PhotoFolder } from './photoStore.port';

const IDB_PHOTO_SCHEME = 'idb:';

/** A browser has no cache folder for the system to clear, so the app bounds its own. */
const CACHE_LIMIT_BYTES = 150 * 1024 * 1024;

interface CacheUse {
  bytes: number;
  usedAt: number;
}

const blobs = createIdbStore('velmaris-photos', 'photos');
/** Lists only the "cached" folder, so nothing else can be evicted. */
const cacheUses = createIdbStore('velmaris-photo-cache', 'uses');

export function idbMarker(folder: PhotoFolder, name: string): string {
  return `${IDB_PHOTO_SCHEME}${folder}/${name}`;
}

export function isIdbMarker(uri: string): boolean {
  return uri.startsWith(IDB_PHOTO_SCHEME);
}

export function liesIn(folder: PhotoFolder, marker: string): boolean {
  return marker.startsWith(idbMarker(folder, ''));
}

function noteUse(marker: string, blob: Blob): Promise<void> {
  return set(marker, { bytes: blob.size, usedAt: Date.now() } satisfies CacheUse, cacheUses);
}

async function evictUploaded(): Promise<void> {
  const uses = await entries<string, CacheUse>(cacheUses);
  let bytes = 0;
  for (const [marker, use] of uses.sort(([, a], [, b]) => b.usedAt - a.usedAt)) {
    bytes += use.bytes;
    if (bytes > CACHE_LIMIT_BYTES) await deleteBlob(marker);
  }
}

/** Reads a stored photo, or whatever a `data:` or `blob:` address holds. */
export async function findBlob(source: string): Promise<Blob | undefined> {
  return isIdbMarker(source) ? get<Blob>(source, blobs) : (await fetch(source)).blob();
}

export async function readBlob(source: string): Promise<Blob> {
  const blob = await findBlob(source);
  if (!blob) throw new Error(`No photo at ${source}`);
  // On full storage the photo is still worth reading.
  if (liesIn('cached', source)) await noteUse(source, blob).catch(() => undefined);
  return blob;
}

export async function writeBlob(marker: string, blob: Blob): Promise<void> {
  if (liesIn('cached', marker)) {
    await noteUse(marker, blob);
    await evictUploaded();
  }
  await set(marker, blob, blobs);
}

export async function deleteBlob(marker: string): Promise<void> {
  await del(marker, blobs);
  await del(marker, cacheUses);
}

export async function clearBlobs(): Promise<void> {
  await clear(blobs);
  await clear(cacheUses);
}
