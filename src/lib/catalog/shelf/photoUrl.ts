import { cloudApiUrl } from '@/lib/cloud/client';

/** An image view fetches it by itself, so it needs no session. */
export function productPhotoUrl(id: string, large = false): string {
  return cloudApiUrl(`/api/prices/image?id=${encodeURIComponent(id)}${large ? '&size=large' : ''}`);
}
