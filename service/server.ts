import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createApp } from './app';
import { type Settings, StartError } from './settings';
import { forwardSockets } from './web/devServer';

const LOOPBACK = '127.0.0.1';
const SHUTDOWN_GRACE_MS = 5000;

export interface RunningService {
  url: string;
  /** Lets running requests finish first. Calling it again waits for the same shutdown. */
  close(): Promise<void>;
}

export async function startService(settings: Settings): Promise<RunningService> {
  const server = createServer(getRequestListener(createApp(settings).fetch));
  if (settings.WEB_DEV_SERVER) forwardSockets(server, settings.WEB_DEV_SERVER);
  const port = await listen(server, settings.PORT, LOOPBACK);

  let closing: Promise<void> | undefined;
  return { url: `http://localhost:${port}`, close: () => (closing ??= drain(server)) };
}

async function listen(server: Server, port: number, host: string): Promise<number> {
  await once(server.listen(port, host), 'listening').catch((error: Error) => {
    throw new StartError(`Set PORT to another port: ${error.message}`);
  });
  const address = server.address();
  return typeof address === 'object' && address ? address.port : port;
}

function drain(server: Server): Promise<void> {
  return new Promise<void>((resolve) => {
    server.close(() => resolve());
    setTimeout(resolve, SHUTDOWN_GRACE_MS).unref();
  }).then(() => server.closeAllConnections());
}
