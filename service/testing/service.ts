/*
 * Gives a test file a running service with a scratch folder, and people or admins who are already
 * signed in. The sign-in helpers skip the HTTP routes: they insert a row, start a session for it
 * and return a client that carries the token, merged with the stored id, name and email. They
 * write to the running service's own database, so the next request finds what they stored.
 */
import { randomUUID } from 'node:crypto';
import { mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startAdminSession } from '../admin/accounts/sessions';
import { type Admin, admins } from '../admin/schema';
import { startSession } from '../auth/sessions';
import type { Db } from '../db/database';
import { people } from '../people/schema';
import { hashSecret } from '../secrets';
import { type RunningService, startService } from '../server';
import { parseSettings } from '../settings';
import { type Client, clientAt, type SignedIn } from './client';
import { freshDatabase } from './database';

export const ADMIN_ACCOUNT_PASSWORD = 'olives and oregano';

export interface TestService extends RunningService {
  db: Db;
  dataDir: string;
  /** A client without a token. */
  visitor: Client;
  /** A new person with a session, put straight into the database. */
  signIn(person?: Partial<typeof people.$inferInsert>): Promise<SignedIn>;
  /** The same for an admin, whose password is `ADMIN_ACCOUNT_PASSWORD`. */
  signInAdmin(admin?: Partial<Admin>): Promise<SignedIn>;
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
  // The web folder lies inside the data folder, so the one removal at the end covers both.
  const folders = { DATA_DIR: dataDir, WEB_DIR: join(dataDir, 'web') };
  await mkdir(folders.WEB_DIR);
  // The caller's values are spread last and win over these defaults. With port 0 the system picks
  // a free one, so clients must take the address from running.url.
  const settings = parseSettings({ PORT: '0', HOST: '127.0.0.1', FOOD_DATABASE: 'off', ...folders, ...env });
  const running = await startService(settings, await freshDatabase());
  const { db } = running.services;
  // Kept from the first admin on, so that later ones skip the hashing.
  let passwordHash: string | undefined;

  return {
    ...running,
    db,
    dataDir,
    visitor: clientAt(running.url),
    async signIn(fields) {
      // Fields given by the test replace the defaults; without them the random address keeps two
      // people apart.
      const [person] = await db
        .insert(people)
        .values({ name: 'Eleni', email: newEmail(), ...fields })
        .returning();
      if (!person) throw new Error('The person was not stored');
      const { token } = await startSession(db, person);
      return { ...clientAt(running.url, token), id: person.id, name: person.name, email: person.email, token };
    },
    async signInAdmin(fields) {
      passwordHash ??= await hashSecret(ADMIN_ACCOUNT_PASSWORD);
      const [admin] = await db
        .insert(admins)
        .values({ name: 'Zoe', email: newEmail(), passwordHash, ...fields })
        .returning();
      if (!admin) throw new Error('The admin was not stored');
      const token = await startAdminSession(running.services, admin);
      return { ...clientAt(running.url, token), id: admin.id, name: admin.name, email: admin.email, token };
    },
    // The server stops before its folder goes; if stopping fails, the folder stays.
    close: () => running.close().then(() => rm(dataDir, { recursive: true, force: true })),
  };
}

export function newEmail(domain = 'example.com'): string {
  return `${randomUUID().slice(0, 8)}@${domain}`;
}
