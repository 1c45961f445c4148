/*
 * Either a local path that is not blank or a remote one is enough.
 */
import type { PhotoFields } from './records';

export function mealHasPhoto(meal: PhotoFields | null | undefined): boolean {
  return Boolean(meal?.photoLocalUri.trim() || meal?.photoRemotePath);
}
