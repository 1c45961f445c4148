import type { User } from '@/lib/cloud/user';

export interface Reply<Body> {
  status: number;
  body: Body;
}

type Send = <Body = Record<string, unknown>>(path: string, body?: unknown) => Promise<Reply<Body>>;

/** Talks JSON to a running service. The type of a reply is the test's claim; nothing checks it. */
export interface Client extends Record<'get' | 'post' | 'put' | 'delete', Send> {
  /** For what is not JSON. It adds only the token. */
  fetch(path: string, init?: RequestInit): Promise<Response>;
}

export interface SignedIn extends Client, Required<User> {
  token: string;
}

export function clientAt(url: string, token?: string): Client {
  function authorized(path: string, init: RequestInit = {}): Promise<Response> {
    const headers = new Headers(init.headers);
    if (token) headers.set('Authorization', `Bearer ${token}`);
    return fetch(url + path, { ...init, headers });
  }
  function sender(method: string): Send {
    return async (path, body) => {
      const headers = { 'Content-Type': 'application/json' };
      const response = await authorized(path, { method, headers, body: JSON.stringify(body) });
      return { status: response.status, body: await response.json() };
    };
  }
  return { fetch: authorized, get: sender('GET'), post: sender('POST'), put: sender('PUT'), delete: sender('DELETE') };
}
