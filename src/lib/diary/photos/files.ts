import { dataUrlByteLength, isDataUrl } from '@/lib/values/text/dataUrl';
import { photoStore } from '@/platform/photos/store/photoStore';
import type { PhotoFolder } from '@/platform/photos/store/photoStore.port';

// A meal has up to three files: a thumbnail, and the full photo, which is "kept" until it is uploaded and "cached"
// from then on. Nothing here rejects: what fails answers null, and the caller falls back on the next best copy.

const FOLDERS: PhotoFolder[] = ['thumbs', 'kept', 'cached'];

/** An id can come from the cloud, and must not lead out of its folder, spelled out or percent-encoded. */
const SAFE_ID = /^[\w-]+$/;

function fileOf(folder: PhotoFolder, mealId: string): string | null {
  return SAFE_ID.test(mealId) ? photoStore.uriOf(folder, `${mealId}.jpg`) : null;
}

async function existingFile(folder: PhotoFolder, mealId: string): Promise<string | null> {
  const uri = fileOf(folder, mealId);
  return uri && (await fileSize(uri)) ? uri : null;
}

async function store(folder: PhotoFolder, mealId: string, source: string): Promise<string | null> {
  const uri = fileOf(folder, mealId);
  if (!uri || !source) return null;
  try {
    if (source !== uri) await photoStore.copy(source, uri);
    return uri;
  } catch {
    return null;
  }
}

async function drop(uri: string | null): Promise<void> {
  if (uri && photoStore.isOnDevice(uri)) await photoStore.remove(uri).catch(() => undefined);
}

export async function fileSize(uri: string): Promise<number | null> {
  return isDataUrl(uri) ? dataUrlByteLength(uri) : photoStore.byteLength(uri).catch(() => null);
}

export function readAsDataUrl(uri: string): Promise<string | null> {
  return photoStore.readAsDataUrl(uri).catch(() => null);
}

export function keepThumb(mealId: string, source: string): Promise<string | null> {
  return store('thumbs', mealId, source);
}

export function thumbFile(mealId: string): Promise<string | null> {
  return existingFile('thumbs', mealId);
}

export function isKeptThumb(mealId: string, uri: string): boolean {
  return uri === fileOf('thumbs', mealId);
}

export function keepFullUntilUploaded(mealId: string, source: string): Promise<string | null> {
  return store('kept', mealId, source);
}

/** Only for a photo that the cloud has: the cache can be cleared at any time. */
export function cacheFull(mealId: string, dataUrl: string): Promise<string | null> {
  return store('cached', mealId, dataUrl);
}

export function keptFullFile(mealId: string): Promise<string | null> {
  return existingFile('kept', mealId);
}

export async function fullFile(mealId: string): Promise<string | null> {
  return (await keptFullFile(mealId)) ?? existingFile('cached', mealId);
}

/** Moves the full photo into the cache, now that the cloud has it. */
export async function confirmUploaded(mealId: string): Promise<void> {
  const kept = await keptFullFile(mealId);
  const cached = fileOf('cached', mealId);
  if (kept && cached) await photoStore.move(kept, cached).catch(() => undefined);
}

export function dropCachedFull(mealId: string): Promise<void> {
  return drop(fileOf('cached', mealId));
}

/** `photoLocalUri` may lie outside the three folders: it is the camera's file until the photo is stored. */
export async function dropAll(mealId: string, photoLocalUri: string): Promise<void> {
  await Promise.all([...FOLDERS.map((folder) => fileOf(folder, mealId)), photoLocalUri].map(drop));
}

/** The files of every meal, also of meals that the diary no longer holds. */
export function dropEveryPhoto(): Promise<void> {
  return photoStore.clear().catch((error) => console.warn('photos not deleted', error));
}
