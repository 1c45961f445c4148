/*
 * Sends one query to the food search service and returns its reply as an unchecked record, leaving
 * the products in it for the caller to validate.
 */
import { buildAddressSettings, resolveOffSearchUrl } from '@/lib/analysis/client/address';
import { sessionHeaders } from '@/lib/cloud/session';
import { withTimeout } from '@/lib/cloud/timeout';
import { isRecord } from '@/lib/values/json';

const TIMEOUT_MS = 30_000;

export function offSearchUrl(): string {
  return resolveOffSearchUrl(buildAddressSettings());
}

/** Rejects when either the service or the open food database behind it could not be asked. */
export async function askOffSearch(query: Record<string, string>): Promise<Record<string, unknown>> {
  const url = offSearchUrl();
  const parameters = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  // The resolved address may already carry a query of its own.
  const address = `${url}${url.includes('?') ? '&' : '?'}${parameters.join('&')}`;
  const headers = await sessionHeaders();
  const body: unknown = await withTimeout(TIMEOUT_MS, async (signal) => {
    const reply = await fetch(address, { headers, credentials: 'same-origin', signal });
    // The time limit covers reading the body too. A refused request becomes null, which the record
    // check below turns into the same error as `reachable: false`.
    return reply.ok ? reply.json() : null;
  });
  if (!isRecord(body) || body.reachable === false) throw new Error('The open food database could not be asked');
  return body;
}
