import { dataUrlOf } from '@/lib/values/text/dataUrl';
import { cloudFetch, jsonRequest } from './client';
import { requireSession } from './failure';
import { bodyInTime } from './timeout';

const UPLOAD_TIMEOUT_MS = 90_000;

export async function putPhoto(id: string, dataUrl: string): Promise<void> {
  const reply = await cloudFetch('/api/photo', jsonRequest('PUT', { id, dataUrl }), UPLOAD_TIMEOUT_MS);
  await requireSession(reply, 'Could not upload photo');
}

/** Null when the service doesn't give the photo. */
export async function fetchPhotoDataUrl(id: string): Promise<string | null> {
  const reply = await cloudFetch(`/api/photo?id=${encodeURIComponent(id)}`);
  return reply.ok ? readPhoto(reply) : null;
}

/** As a data URL. The phone's `fetch` hands over a body that was cut off as if it were whole. */
export async function readPhoto(reply: Response): Promise<string> {
  const bytes = new Uint8Array(await bodyInTime(reply.arrayBuffer()));
  if (bytes.length < Number(reply.headers.get('Content-Length'))) throw new Error('The photo was cut off');
  return dataUrlOf(bytes, reply.headers.get('Content-Type') ?? 'image/jpeg');
}
