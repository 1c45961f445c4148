import { randomUUID } from 'node:crypto';
import { mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startSession } from '../auth/sessions';
import type { Db } from '../db/database';
import { people } from '../people/schema';
import { type RunningService, startService } from '../server';
import { parseSettings } from '../settings';
import { type Client, clientAt, type SignedIn } from './client';
import { freshDatabase } from './database';

export interface TestService extends RunningService {
  db: Db;
  dataDir: string;
  /** A client without a token. */
  visitor: Client;
  /** A new person with a session, put straight into the database. */
  signIn(person?: Partial<typeof people.$inferInsert>): Promise<SignedIn>;
}

/**
 * The real service, in this process, on a free port and a fresh database. Start one a file and keep the tests apart
 * by person:
 *
 *     const service = await startTestService();
 *     afterAll(service.close);
 */
export async function startTestService(env: Record<string, string> = {}): Promise<TestService> {
  const dataDir = await mkdtemp(join(tmpdir(), 'velmaris-'));
  const folders = { DATA_DIR: dataDir, WEB_DIR: join(dataDir, 'web') };
  await mkdir(folders.WEB_DIR);
  const settings = parseSettings({ PORT: '0', HOST: '127.0.0.1', FOOD_DATABASE: 'off', ...folders, ...env });
  const running = await startService(settings, await freshDatabase());
  const { db } = running.services;

  return {
    ...running,
    db,
    dataDir,
    visitor: clientAt(running.url),
    async signIn(fields) {
      const [person] = await db
        .insert(people)
        .values({ name: 'Eleni', email: newEmail(), ...fields })
        .returning();
      if (!person) throw new Error('The person was not stored');
      const { token } = await startSession(db, person);
      return { ...clientAt(running.url, token), id: person.id, name: person.name, email: person.email, token };
    },
    close: () => running.close().then(() => rm(dataDir, { recursive: true, force: true })),
  };
}

export function newEmail(domain = 'example.com'): string {
  return `${randomUUID().slice(0, 8)}@${domain}`;
}
