import type { Server } from 'node:http';
import { connect } from 'node:net';
import { pipeline } from 'node:stream';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';

/** In development the pages come from Metro, through this service, so that they still share its origin. */
export function devServerRoutes(origin: string): Hono {
  return new Hono().all('*', (c) => {
    const { pathname, search } = new URL(c.req.url);
    const target = Object.assign(new URL(origin), { pathname, search });
    const headers = { ...c.req.header(), origin: target.origin };
    return proxy(target, { raw: c.req.raw, headers }).catch(() =>
      c.text(`Metro does not answer at ${origin} yet.`, 502),
    );
  });
}

/** Hot reload talks over web sockets. Metro accepts only those that come from its own origin. */
export function forwardSockets(server: Server, origin: string): void {
  const { host, hostname, port } = new URL(origin);
  server.on('upgrade', (request, socket, head) => {
    const headers = Object.entries({ ...request.headers, host, origin }).map(([name, value]) => `${name}: ${value}`);
    const metro = connect(Number(port), hostname);
    metro.write([`GET ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
    metro.write(head);
    pipeline(socket, metro, socket, () => metro.destroy());
  });
}
