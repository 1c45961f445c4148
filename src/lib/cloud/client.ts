import { build } from '@/platform/app/build';
import { apiPath, resolveApiOrigin } from './address';
import { requireOk } from './failure';
import { lastKnownSessionHeaders, sessionHeaders } from './session';
import { withTimeout } from './timeout';

const DEFAULT_TIMEOUT_MS = 30_000;

export function cloudApiUrl(path: string): string {
  return apiPath(resolveApiOrigin(build.apiUrl, false, build.platform), path);
}

async function headersFor({ headers, body, keepalive }: RequestInit): Promise<Headers> {
  const merged = new Headers(keepalive ? lastKnownSessionHeaders() : await sessionHeaders());
  if (body) merged.set('Content-Type', 'application/json');
  for (const [name, value] of new Headers(headers)) merged.set(name, value);
  return merged;
}

/**
 * Sends one request as the signed-in user and resolves with the reply, whatever its status. The time-out bounds the
 * wait for the reply, not the reading of its body; a caller that brings its own signal has none.
 */
export async function cloudFetch(
  path: string,
  options: RequestInit = {},
  timeoutMs = DEFAULT_TIMEOUT_MS,
): Promise<Response> {
  const headers = await headersFor(options);
  const send = (signal: AbortSignal) =>
    fetch(cloudApiUrl(path), { ...options, headers, signal, credentials: 'include' });
  return options.signal ? send(options.signal) : withTimeout(timeoutMs, send);
}

/** Reads what the service tells anybody, so no session goes with it. Rejects when it refuses. */
export function fetchPublicJson(path: string): Promise<unknown> {
  return withTimeout(DEFAULT_TIMEOUT_MS, async (signal) => {
    const reply = await requireOk(await fetch(cloudApiUrl(path), { signal }), 'refused');
    return reply.json();
  });
}

export function jsonRequest(method: 'POST' | 'PUT', body: object): RequestInit {
  return { method, body: JSON.stringify(body) };
}
