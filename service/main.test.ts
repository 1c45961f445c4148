/*
 * Starts the service as real processes and talks to them over HTTP, to test what shows only there:
 * who holds the data folder, how a process stops, and how several share a database. The processes
 * use one temporary folder, so each is stopped when its test ends. Two tests run only without
 * DATABASE_URL, on the embedded database, and two only with it.
 */
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { afterAll, expect, onTestFinished, test, vi } from 'vitest';
import { clientAt } from './testing/client';
import { scratchDatabase } from './testing/database';
import { spawnService } from './testing/process';
import { aJpeg, dataUrlOf, mealOf, pushOf } from './testing/records';
import { newEmail } from './testing/service';
import { signInByMail } from './testing/signIn';

// Starting processes, and running npm and psql, can take far longer than the default timeout.
vi.setConfig({ testTimeout: 120_000 });

const { DATABASE_URL = '' } = process.env;
const DATA_DIR = mkdtempSync(join(tmpdir(), 'velmaris-'));
afterAll(() => rmSync(DATA_DIR, { recursive: true }));

async function start(env = {}) {
  const service = await spawnService({ DATA_DIR, WEB_DIR: 'public', ...env });
  // Registered at the start, so that the process is stopped even when an expectation fails. The
  // empty `then` drops the exit code.
  onTestFinished(() => service.stop().then(() => {}));
  return service;
}

test.skipIf(DATABASE_URL)('one process holds the data folder, and a killed one loses nothing', async () => {
  const first = await start();
  const person = await signInByMail(first, newEmail());
  await person.put('/api/sync', pushOf(mealOf('lunch', ['rice'])));
  await expect(start()).rejects.toThrow(new RegExp(`code 1: .* DATA_DIR is in use by process ${first.pid}`));

  // SIGKILL cannot be caught, so no closing code runs. The meal is found again only if it was
  // stored before the kill.
  await first.stop('SIGKILL');
  const again = clientAt((await start()).url, person.token);
  expect((await again.get('/api/account')).body.meals).toMatchObject([{ id: 'lunch' }]);
});

test.skipIf(DATABASE_URL)('told to stop, it first answers the request that is under way', async () => {
  const service = await start();
  const headers = { 'Content-Type': 'application/json', Expect: '100-continue' };
  const slow = request(`${service.url}/api/auth`, { method: 'POST', headers });
  // The server has the headers and waits for the body, so the request is surely under way when the
  // stop comes.
  await once(slow, 'continue');

  const stopped = service.stop();
  // Leaves time for the signal to arrive while the body is still missing. Sent at once, the body
  // could be answered before the stop began.
  await setTimeout(200);
  const [reply] = await once(slow.end(JSON.stringify({ action: 'signout' })), 'response');
  expect([reply.statusCode, await stopped]).toEqual([200, 0]);
});

test.runIf(DATABASE_URL)('instances that start together on an empty database serve it as one', async () => {
  const scratch = await scratchDatabase(DATABASE_URL);
  onTestFinished(scratch.drop);
  const [one, other] = await Promise.all([start({ DATABASE_URL: scratch.url }), start({ DATABASE_URL: scratch.url })]);

  const person = await signInByMail(one, newEmail());
  expect((await clientAt(other.url, person.token).get('/api/auth')).status).toBe(200);
  // The first send goes to one instance and the second to the other, so a 429 shows that they
  // count in the same database.
  const send = { action: 'send', email: newEmail() };
  await clientAt(one.url).post('/api/auth', send);
  expect((await clientAt(other.url).post('/api/auth', send)).status).toBe(429);
});

test.runIf(DATABASE_URL)(
  'the embedded database moves to PostgreSQL whole, and is not left behind unnoticed',
  async () => {
    const scratch = await scratchDatabase(DATABASE_URL);
    onTestFinished(scratch.drop);
    const embedded = await start();
    const person = await signInByMail(embedded, newEmail());
    const visit = { device: 'd', platform: 'web', events: [{ name: 'search', at: new Date() }] };
    // In PostgreSQL's COPY text a tab separates columns, `\N` is null and `\.` alone on a line
    // ends the data. Notes with all three survive only if the dump escapes them.
    await person.put('/api/sync', pushOf(mealOf('lunch', ['rice'], { notes: "Φακές 🍲\t'\\N\r\n\\.\n" })));
    await person.put('/api/photo', { id: 'lunch', dataUrl: dataUrlOf(aJpeg()) });
    await person.post('/api/feedback', { text: 'One\n\\.\n\ttwo', app: { platform: 'web', shell: 'browser' } });
    await person.post('/api/events', visit);
    const before = (await person.get('/api/account')).body;
    // The folder belongs to one process at a time, so this one has to go before the next steps use
    // it.
    await embedded.stop();

    // The new database is still empty while the folder holds data, so the start fails and names
    // the command to run.
    await expect(start({ DATABASE_URL: scratch.url })).rejects.toThrow('npm run db:dump');
    const file = join(DATA_DIR, 'velmaris.sql');
    execFileSync('npm', ['run', 'db:dump', '--', file], { env: { ...process.env, DATA_DIR } });
    execFileSync('psql', [scratch.url, '-f', file]);

    const moved = clientAt((await start({ DATABASE_URL: scratch.url })).url, person.token);
    // `exportedAt` is the one field allowed to differ, as the two exports are made at different
    // times.
    expect((await moved.get('/api/account')).body).toEqual({ ...before, exportedAt: expect.any(String) });
    expect(Buffer.from(await (await moved.fetch('/api/photo?id=lunch')).arrayBuffer())).toEqual(aJpeg());
    // Writing has to work after the move too, not only reading what was copied.
    expect((await moved.post('/api/events', visit)).status).toBe(200);
  },
);
