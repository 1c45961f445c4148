import { dataUrlOf } from '@/lib/values/text/dataUrl';
import { cloudFetch, jsonRequest } from './client';
import { requireSession } from './failure';

const UPLOAD_TIMEOUT_MS = 90_000;

export async function putPhoto(id: string, dataUrl: string): Promise<void> {
  const reply = await cloudFetch('/api/photo', jsonRequest('PUT', { id, dataUrl }), UPLOAD_TIMEOUT_MS);
  await requireSession(reply, 'Could not upload photo');
}

/** Null when the service doesn't give the photo. */
export async function fetchPhotoDataUrl(id: string): Promise<string | null> {
  const reply = await cloudFetch(`/api/photo?id=${encodeURIComponent(id)}`);
  if (!reply.ok) return null;
  return dataUrlOf(new Uint8Array(await reply.arrayBuffer()), reply.headers.get('Content-Type') ?? 'image/jpeg');
}
