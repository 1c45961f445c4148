import { cloudApiUrl, jsonRequest } from './client';
import { requireOk } from './failure';
import { bearerHeaders } from './session';

// Never stored: after a restart only the service's cookie can carry the session on.
let adminToken: string | null = null;

export function setAdminToken(token: string | null): void {
  adminToken = token;
}

export function adminAuthHeaders(): Record<string, string> {
  return bearerHeaders(adminToken);
}

/** Sends a request as the admin. The user's own session never goes with it, and there is no time-out. */
export function adminFetch(path: string, options: Omit<RequestInit, 'headers'> = {}): Promise<Response> {
  const headers = { 'Content-Type': 'application/json', ...adminAuthHeaders() };
  return fetch(cloudApiUrl(path), { ...options, headers, credentials: 'include' });
}

/** A POST when there is a body. A refusal is thrown in the service's own words, else as the fallback. */
export async function adminRequest<Reply>(path: string, fallback: string, body?: object): Promise<Reply> {
  const reply = await requireOk(await adminFetch(path, body && jsonRequest('POST', body)), fallback);
  return reply.json();
}

/** An action on people, invitations or sign-up domains. */
export function adminAction<Reply>(body: { action: string; [field: string]: unknown }, fallback: string) {
  return adminRequest<Reply>('/api/admin', fallback, body);
}
