import { buildAddressSettings, resolveOffSearchUrl } from '@/lib/analysis/client/address';
import { sessionHeaders } from '@/lib/cloud/session';
import { isRecord } from '@/lib/values/json';

export function offSearchUrl(): string {
  return resolveOffSearchUrl(buildAddressSettings());
}

/** The service's reply, or null when either it or the open food database behind it could not be asked. */
export async function askOffSearch(query: Record<string, string>): Promise<Record<string, unknown> | null> {
  const url = offSearchUrl();
  const parameters = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  try {
    const reply = await fetch(`${url}${url.includes('?') ? '&' : '?'}${parameters.join('&')}`, {
      headers: await sessionHeaders(),
      credentials: 'same-origin',
    });
    const body: unknown = reply.ok ? await reply.json() : null;
    return isRecord(body) && body.reachable !== false ? body : null;
  } catch {
    return null;
  }
}
