import { cloudApiUrl } from '@/lib/cloud/client';
import type { ShelfCatalog } from './records';

let offered = true;

export function notePhotosOf(catalog: Pick<ShelfCatalog, 'noPhotos'>): void {
  offered = !catalog.noPhotos;
}

/** False once a catalog has said that there are none: each row would only ask, fail and flicker. */
export function productPhotosOffered(): boolean {
  return offered;
}

/** An image view fetches it by itself, so it needs no session. */
export function productPhotoUrl(id: string, large = false): string {
  return cloudApiUrl(`/api/prices/image?id=${encodeURIComponent(id)}${large ? '&size=large' : ''}`);
}
