import { cloudApiUrl } from './client';
import { bearerHeaders } from './session';

// Never stored: the console asks for its password again after every restart.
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
