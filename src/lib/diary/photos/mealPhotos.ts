import type { MealFields } from '@/lib/meal/records';
import { photoStore } from '@/platform/photos/store/photoStore';
import { cacheFull, dropAll, fileSize, fullFile, keepFullUntilUploaded, keepThumb, readAsDataUrl } from './files';
import { makeThumbnail, type PreparedPhoto } from './prepare';

export interface StoredPhoto {
  /** For the meal's `photoLocalUri`. */
  thumbUri: string;
  /** Whether the full photo was stored. */
  cached: boolean;
}

/** A new meal's `photoLocalUri` until its photo is stored. What a browser's camera hands over can't be recorded. */
export function provisionalPhotoUri(cameraUri: string): string {
  return photoStore.isOnDevice(cameraUri) ? cameraUri : '';
}

export async function storeCapturedPhoto(mealId: string, { uri, width, height }: PreparedPhoto): Promise<StoredPhoto> {
  const kept = await keepFullUntilUploaded(mealId, uri);
  const thumb = await makeThumbnail(uri, width, height);
  // Recorded as a data URL, a thumbnail would pass for an inline photo, and be moved over the kept one.
  return {
    thumbUri: (await keepThumb(mealId, thumb)) || provisionalPhotoUri(thumb) || kept || uri,
    cached: kept !== null,
  };
}

async function thumbOrFull(mealId: string, full: string | null): Promise<string> {
  if (!full) return '';
  return (await keepThumb(mealId, await makeThumbnail(full))) ?? full;
}

/** Stores a photo that the cloud has. Answers the meal's `photoLocalUri`, or "" when nothing could be stored. */
export async function cacheRemotePhoto(mealId: string, dataUrl: string): Promise<string> {
  return thumbOrFull(mealId, await cacheFull(mealId, dataUrl));
}

/** Like `cacheRemotePhoto`, for a photo that the cloud doesn't have under this id: it may be the only copy. */
export async function keepUnsentPhoto(mealId: string, dataUrl: string): Promise<string> {
  return thumbOrFull(mealId, await keepFullUntilUploaded(mealId, dataUrl));
}

export async function fullPhotoDataUrl(mealId: string): Promise<string | null> {
  const file = await fullFile(mealId);
  return file && readAsDataUrl(file);
}

export async function thumbDataUrl(photoLocalUri: string): Promise<string | null> {
  return hasLocalFullPhoto(photoLocalUri) ? readAsDataUrl(photoLocalUri) : null;
}

/** Whether the uri names a file on this device, which as a rule is the thumbnail. `fullFile` finds the full photo. */
export function hasLocalFullPhoto(photoLocalUri: string): boolean {
  return photoStore.isOnDevice(photoLocalUri);
}

/** Whether any copy is left. A meal can outlive the camera's file that it names. */
export async function holdsPhoto({ id, photoLocalUri }: Pick<MealFields, 'id' | 'photoLocalUri'>): Promise<boolean> {
  return Boolean((await fileSize(photoLocalUri)) || (await fullFile(id)));
}

export function discardLocalPhoto({ id, photoLocalUri }: Pick<MealFields, 'id' | 'photoLocalUri'>): Promise<void> {
  return dropAll(id, photoLocalUri);
}
