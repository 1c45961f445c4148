import { fetchPhotoDataUrl } from '@/lib/cloud/photos';
import type { MealFields, PhotoFields } from '@/lib/meal/records';
import { isDataUrl } from '@/lib/values/text/dataUrl';
import { photoStore } from '@/platform/photos/store/photoStore';
import { getRepository } from '../store/openRepository';
import { currentGeneration } from '../sync/generation';
import { cacheFull, fullFile, thumbFile } from './files';
import { cacheRemotePhoto } from './mealPhotos';

// Everything here answers an address for an image view, which is not a uri to record.

export type PhotoMeal = PhotoFields & Pick<MealFields, 'id'>;

const thumbDownloads = new Map<string, Promise<string | null>>();

async function addressOf(uri: string | null): Promise<string | null> {
  return uri ? photoStore.address(uri).catch(() => null) : null;
}

/** A photo that arrives after a sign-out or an erasure must not be stored, so it counts as none. */
async function download(remotePath: string): Promise<string | null> {
  const generation = currentGeneration();
  const dataUrl = await fetchPhotoDataUrl(remotePath);
  return generation.hasEnded() ? null : dataUrl;
}

/** The thumbnail, when it can be shown without waiting. */
export function immediateThumb({ photoLocalUri }: Pick<MealFields, 'photoLocalUri'>): string | null {
  const uri = photoLocalUri.trim();
  return uri ? photoStore.addressAtHand(uri) : null;
}

async function downloadThumb(mealId: string, remotePath: string): Promise<string | null> {
  const dataUrl = await download(remotePath).catch(() => null);
  const photoLocalUri = dataUrl && (await cacheRemotePhoto(mealId, dataUrl));
  if (!photoLocalUri) return dataUrl;
  await getRepository()
    .setMealPhoto(mealId, { photoLocalUri })
    .catch(() => undefined);
  return addressOf(photoLocalUri);
}

/** The thumbnail, downloaded when the device has none. However many cards ask at once, it is downloaded once. */
export async function resolveMealThumb({ id, photoLocalUri, photoRemotePath }: PhotoMeal): Promise<string | null> {
  // A list that was read before the download still shows the meal without its thumbnail.
  const local = await addressOf(photoLocalUri.trim() || (photoRemotePath && (await thumbFile(id))));
  if (local || !photoRemotePath) return local;

  const thumb = thumbDownloads.get(id) ?? downloadThumb(id, photoRemotePath).finally(() => thumbDownloads.delete(id));
  thumbDownloads.set(id, thumb);
  return thumb;
}

/** The full photo, when the device has it. */
export async function fullPhotoFile(mealId: string): Promise<string | null> {
  return addressOf(await fullFile(mealId));
}

/** The full photo, downloaded when the device doesn't have it. Rejects when the download fails. */
export async function fullPhotoUri({ id, photoLocalUri, photoRemotePath }: PhotoMeal): Promise<string | null> {
  const onDevice = await fullPhotoFile(id);
  if (onDevice) return onDevice;

  const dataUrl = await download(photoRemotePath || id);
  if (dataUrl) return (await addressOf(await cacheFull(id, dataUrl))) ?? dataUrl;
  return isDataUrl(photoLocalUri) ? photoLocalUri : null;
}
