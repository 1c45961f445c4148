import { existsSync } from 'node:fs';
import { mkdir, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { PGlite } from '@electric-sql/pglite';
import { drizzle } from 'drizzle-orm/pglite';
import { migrate } from 'drizzle-orm/pglite/migrator';
import { type Database, MIGRATIONS } from './database';
import { lockFolder } from './folderLock';

export async function openEmbedded(dataDir: string): Promise<Database> {
  await mkdir(dataDir, { recursive: true, mode: 0o700 });
  const unlock = lockFolder(dataDir);
  try {
    const folder = join(dataDir, 'database');
    if (!existsSync(folder)) await create(folder);
    const database = await migrated(await PGlite.create(folder));
    return { ...database, close: () => database.close().finally(unlock) };
  } catch (error) {
    unlock();
    throw error;
  }
}

/** Creating takes seconds. It happens beside the final place, so that an interrupted start leaves no half database. */
async function create(folder: string): Promise<void> {
  const draft = `${folder}.new`;
  await rm(draft, { recursive: true, force: true });
  await (await PGlite.create(draft)).close();
  await rename(draft, folder);
}

export async function migrated(client: PGlite): Promise<Database> {
  const db = drizzle(client);
  await migrate(db, MIGRATIONS);
  return {
    db,
    // PGlite has no background workers: without this, dead rows and the write-ahead log only ever grow.
    maintain: () => client.exec('vacuum analyze').then(() => client.exec('checkpoint')),
    close: () => client.close(),
  };
}
