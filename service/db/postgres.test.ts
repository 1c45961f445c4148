/*
 * Opens a real PostgreSQL database through a relay that can cut its connections, to see that the
 * service survives the loss. A test sets `faults.cutAt` to start the trouble and clears it to end
 * it, then expects the same database object to work again. Without DATABASE_URL in the
 * environment, the tests are skipped.
 */
import { once } from 'node:events';
import { type AddressInfo, connect, createServer } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { startService } from '../server';
import { parseSettings } from '../settings';
import { clientAt } from '../testing/client';
import { scratchDatabase } from '../testing/database';
import { openPostgres } from './postgres';

const { DATABASE_URL = '' } = process.env;

/** A database behind a relay, which hangs up on whatever is sent that matches `cutAt`. */
async function relayedDatabase() {
  const scratch = await scratchDatabase(DATABASE_URL);
  const { hostname, port } = new URL(scratch.url);
  const faults: { cutAt?: RegExp } = {};
  const relay = createServer((client) => {
    const server = connect(Number(port || 5432), hostname);
    // The pattern is looked up for each chunk, so a test can change it while connections are open.
    client.on('data', (sent) => (faults.cutAt?.test(String(sent)) ? client.destroy() : server.write(sent)));
    // A socket error that nobody listens for would be thrown and end the test run.
    client.on('error', () => {}).on('close', () => server.destroy());
    server.on('error', () => {}).pipe(client);
  });
  await once(relay.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => scratch.drop().finally(() => relay.close()));

  const host = `127.0.0.1:${(relay.address() as AddressInfo).port}`;
  // Only host and port change, so the user, password and database name remain those of the scratch
  // database.
  return { faults, database: await openPostgres(Object.assign(new URL(scratch.url), { host }).href) };
}

test.runIf(DATABASE_URL).each([/begin/, /commit/])(
  'connections that are lost at %s leave the pool whole',
  async (at) => {
    const { faults, database } = await relayedDatabase();
    const transaction = () => database.db.transaction(async () => 'done');

    faults.cutAt = at;
    // A pg pool holds ten connections by default. If lost ones were never given back, 24 losses
    // would use it up, and the transaction after them would fail too.
    for (let lost = 0; lost < 24; lost++) await expect(transaction()).rejects.toThrow();
    faults.cutAt = undefined;
    expect(await transaction()).toBe('done');
    // This waits for every connection that was handed out.
    await database.close();
  },
);

test.runIf(DATABASE_URL)('an outage fails the health check, logs a line a request, and ends by itself', async () => {
  const { faults, database } = await relayedDatabase();
  const service = await startService(parseSettings({ PORT: '0', WEB_DIR: 'public' }), database);
  onTestFinished(service.close);
  const visitor = clientAt(service.url);
  const logged = vi.spyOn(console, 'error');

  faults.cutAt = /./;
  expect((await visitor.get('/api/health')).status).toBe(503);
  expect((await visitor.post('/api/auth', { action: 'join', token: 'secret', name: 'Eleni' })).status).toBe(500);
  // One line for each of the two requests. The dot matches no line break, so an error that spreads
  // over several lines would fail here.
  expect(logged.mock.calls.map((words) => words.join(' '))).toEqual(
    Array(2).fill(expect.stringMatching(/^\d{4}-\S+Z .+ failed: database: .+$/)),
  );
  faults.cutAt = undefined;
  expect((await visitor.get('/api/health')).status).toBe(200);
});
