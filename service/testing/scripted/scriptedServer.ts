import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';

/** What can go wrong with any server outside. */
export interface Troubles {
  /** Every request fails with this status and body, until `recover`. */
  goDown(status?: number, body?: string): void;
  /** Every request waits, until `recover` lets it through. */
  stall(): void;
  recover(): void;
  close(): Promise<void>;
}

/** Serves the routes on a free port of the loopback interface. */
export async function startScriptedServer(routes: Hono): Promise<Troubles & { url: string }> {
  let outage: (() => Response) | undefined;
  let stalled: Promise<void> | undefined;
  let resume = () => {};

  const app = new Hono()
    .use(async (_, next) => {
      await stalled;
      return outage ? outage() : next();
    })
    .route('/', routes);
  const server = createServer(getRequestListener(app.fetch, { overrideGlobalObjects: false }));
  await once(server.listen(0, '127.0.0.1'), 'listening');

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    goDown(status = 503, body = 'Down') {
      outage = () => new Response(body, { status });
    },
    stall() {
      stalled ??= new Promise((resolve) => {
        resume = resolve;
      });
    },
    recover() {
      outage = undefined;
      stalled = undefined;
      resume();
    },
    async close() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
