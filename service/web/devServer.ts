import type { Server } from 'node:http';
import { connect } from 'node:net';
import { pipeline } from 'node:stream';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';

const LOCAL_PAGE = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Metro obeys only pages of its own origin. Ours count as such; a page of any other site must still be refused. */
function originForMetro(pageOrigin: string | undefined, metroOrigin: string): string {
  return !pageOrigin || LOCAL_PAGE.test(pageOrigin) ? metroOrigin : pageOrigin;
}

/** In development the pages come from Metro, through this service, so that they still share its origin. */
export function devServerRoutes(origin: string): Hono {
  return new Hono().all('*', (c) => {
    const { pathname, search } = new URL(c.req.url);
    const target = Object.assign(new URL(origin), { pathname, search });
    const headers = { ...c.req.header(), origin: originForMetro(c.req.header('Origin'), target.origin) };
    return proxy(target, { raw: c.req.raw, headers }).catch(() =>
      c.text(`Metro does not answer at ${origin} yet.`, 502),
    );
  });
}

/** Hot reload talks over web sockets. */
export function forwardSockets(server: Server, origin: string): void {
  const { host, hostname, port } = new URL(origin);
  server.on('upgrade', (request, socket, head) => {
    const forwarded = { ...request.headers, host, origin: originForMetro(request.headers.origin, origin) };
    const headers = Object.entries(forwarded).map(([name, value]) => `${name}: ${value}`);
    const metro = connect(Number(port), hostname);
    metro.write([`GET ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
    metro.write(head);
    pipeline(socket, metro, socket, () => metro.destroy());
  });
}
