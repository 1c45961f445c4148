import { buildAddressSettings, resolveOffSearchUrl } from '@/lib/analysis/client/address';
import { sessionHeaders } from '@/lib/cloud/session';
import { isRecord } from '@/lib/values/json';

export function offSearchUrl(): string {
  return resolveOffSearchUrl(buildAddressSettings());
}

/** Rejects when either the service or the open food database behind it could not be asked. */
export async function askOffSearch(query: Record<string, string>): Promise<Record<string, unknown>> {
  const url = offSearchUrl();
  const parameters = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const reply = await fetch(`${url}${url.includes('?') ? '&' : '?'}${parameters.join('&')}`, {
    headers: await sessionHeaders(),
    credentials: 'same-origin',
  });
  const body: unknown = reply.ok ? await reply.json() : null;
  if (!isRecord(body) || body.reachable === false) throw new Error('The open food database could not be asked');
  return body;
}
