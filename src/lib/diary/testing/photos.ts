/*
 * Gives tests a fake plate photo with its thumbnail, and looks in the fake photo store for the
 * files of a meal.
 */
import { fakeJpeg } from '@/platform/photos/images.fake';
import { photoStore, storedPhotos } from '@/platform/photos/store/photoStore.fake';
import type { PhotoFolder } from '@/platform/photos/store/photoStore.port';

export const PLATE_SIZE = { width: 1280, height: 960 };
export const PLATE_PHOTO = fakeJpeg(PLATE_SIZE);
/**
 * The same 4:3 shape as the plate: 1280 / 960 = 220 / 165.
 */
export const PLATE_THUMB = fakeJpeg({ width: 220, height: 165 });

export function photoFile(folder: PhotoFolder, mealId: string): string {
  return photoStore.uriOf(folder, `${mealId}.jpg`);
}

/** The folders that hold a file of the meal. */
export function foldersOf(mealId: string): PhotoFolder[] {
  // The answer keeps this order, whichever file was stored first.
  return (['thumbs', 'kept', 'cached'] as const).filter((folder) => storedPhotos.has(photoFile(folder, mealId)));
}
