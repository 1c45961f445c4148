/*
 * Tells whether a meal names a photo, locally or remotely; a blank local uri doesn't count.
 */
import type { PhotoFields } from '../store/repository';

export function mealHasPhoto(meal: PhotoFields | null | undefined): boolean {
  return Boolean(meal?.photoLocalUri.trim() || meal?.photoRemotePath);
}
