import { adminFetch } from '../cloud/admin';
import { cloudApiUrl, jsonRequest } from '../cloud/client';
import { LOCKED } from './errorWords';
import type { OrUnavailable } from './unavailable';

/** A parameter that is missing or empty is left out. */
function withQuery(path: string, parameters: object): string {
  const given = Object.entries(parameters).filter(([, value]) => (value ?? '') !== '');
  return `${path}?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}`;
}

/** The read behind a tab. It fails with one of the error words. */
export async function adminRead<Reply>(path: string, parameters: object = {}): Promise<OrUnavailable<Reply>> {
  return readReport(await adminFetch(withQuery(path, parameters)));
}

export async function readReport<Reply>(reply: Response): Promise<OrUnavailable<Reply>> {
  if (!reply.ok) throw new Error(reply.status === 401 ? LOCKED : `load:${reply.status}`);
  return reply.json();
}

/** A decision on a proposal or a barcode link. It fails with one of the error words. */
export async function adminAct(path: string, body: object): Promise<void> {
  const reply = await adminFetch(path, jsonRequest('POST', body));
  if (!reply.ok) throw new Error(`act:${reply.status}`);
}

/** The address of a picture that only admins may see. The token never goes into it. */
export function adminMediaUrl(path: string, parameters: object): string {
  return cloudApiUrl(withQuery(path, parameters));
}
