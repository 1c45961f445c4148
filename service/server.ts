import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { setTimeout } from 'node:timers/promises';
import { getRequestListener } from '@hono/node-server';
import { createApp } from './app';
import type { Database } from './db/database';
import { startHousekeeping } from './housekeeping';
import { oneAtATime } from './limits/pipelining';
import { connectChatModel, connectTranscriber } from './outside/connectModels';
import { openFoodFacts } from './outside/foodDatabase';
import { smtpMail } from './outside/mail';
import { outboxMail } from './outside/outbox';
import type { Services } from './services';
import { type Settings, StartError } from './settings';
import { openShelf } from './shelf/open';
import { forwardSockets } from './web/devServer';

const LOOPBACK = '127.0.0.1';
const SHUTDOWN_GRACE_MS = 5000;
/**
 * After this a connection is closed, so that a device that lost its signal frees its person's lane. A model may take
 * nearly a minute, and Node's five seconds between requests would cut off one that arrives while the process is busy.
 */
const SILENCE_MS = 70_000;

export interface RunningService {
  url: string;
  services: Services;
  shelfNotes: string[];
  /** Lets running requests finish, then closes the database. Calling it again waits for the same shutdown. */
  close(): Promise<void>;
}

/** Takes the database over: it is closed with the service, and when the service cannot start. */
export async function startService(settings: Settings, database: Database): Promise<RunningService> {
  const { SMTP_URL, MAIL_FROM, DATA_DIR, WEB_DEV_SERVER } = settings;
  async function giveUp(error: unknown): Promise<never> {
    await database.close();
    throw error;
  }
  const { shelf, products, shelfNotes } = await openShelf(settings, database.db).catch(giveUp);
  const model = await connectChatModel(settings).catch(giveUp);
  const server = createServer({ keepAliveTimeout: SILENCE_MS }).setTimeout(SILENCE_MS);
  // In local mode nobody has to prove an address to the outside, so nobody outside may reach the service.
  const port = await listen(server, settings.PORT, SMTP_URL ? settings.HOST : LOOPBACK).catch(giveUp);

  const url = `http://localhost:${port}`;
  const publicUrl = settings.PUBLIC_URL ?? url;
  const services: Services = {
    settings,
    db: database.db,
    sendMail: SMTP_URL && MAIL_FROM ? smtpMail(SMTP_URL, MAIL_FROM) : outboxMail(DATA_DIR),
    model,
    transcriber: connectTranscriber(settings),
    foodDatabase: settings.FOOD_DATABASE === 'on' ? openFoodFacts(settings, publicUrl) : null,
    publicUrl,
    shelf,
    products,
  };
  server.on('request', oneAtATime(getRequestListener(createApp(services).fetch)));
  if (WEB_DEV_SERVER) forwardSockets(server, WEB_DEV_SERVER);
  const stopHousekeeping = await startHousekeeping(database);

  async function shutDown(): Promise<void> {
    stopHousekeeping();
    await drain(server);
    await database.close();
  }
  let closing: Promise<void> | undefined;
  return { url, services, shelfNotes, close: () => (closing ??= shutDown()) };
}

async function listen(server: Server, port: number, host: string): Promise<number> {
  await once(server.listen(port, host), 'listening').catch((error: Error) => {
    throw new StartError(`Check PORT and HOST: ${error.message}`);
  });
  const address = server.address();
  return typeof address === 'object' && address ? address.port : port;
}

async function drain(server: Server): Promise<void> {
  const closed = new Promise((resolve) => server.close(resolve));
  // A kept-alive connection stays open after its last reply.
  const hangUp = setInterval(() => server.closeIdleConnections(), 50);
  await Promise.race([closed, setTimeout(SHUTDOWN_GRACE_MS, null, { ref: false })]);
  clearInterval(hangUp);
  server.closeAllConnections();
}
