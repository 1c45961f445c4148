import { existsSync } from 'node:fs';
import { mkdir, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { PGlite, type PGliteOptions, types } from '@electric-sql/pglite';
import { drizzle } from 'drizzle-orm/pglite';
import { migrate } from 'drizzle-orm/pglite/migrator';
import { type Database, MIGRATIONS } from './database';
import { lockFolder } from './folderLock';

export function embeddedFolder(dataDir: string): string {
  return join(dataDir, 'database');
}

export function hasEmbedded(dataDir: string): boolean {
  return existsSync(embeddedFolder(dataDir));
}

export async function openEmbedded(dataDir: string): Promise<Database & { client: PGlite }> {
  await mkdir(dataDir, { recursive: true, mode: 0o700 });
  const unlock = lockFolder(dataDir);
  try {
    const folder = embeddedFolder(dataDir);
    if (!hasEmbedded(dataDir)) await create(folder);
    const client = await startPglite({ dataDir: folder });
    const database = await migrated(client);
    return { ...database, client, close: () => database.close().finally(unlock) };
  } catch (error) {
    unlock();
    throw error;
  }
}

/** Creating takes seconds. It happens beside the final place, so that an interrupted start leaves no half database. */
async function create(folder: string): Promise<void> {
  const draft = `${folder}.new`;
  await rm(draft, { recursive: true, force: true });
  await (await startPglite({ dataDir: draft })).close();
  await rename(draft, folder);
}

export function startPglite(options: PGliteOptions = {}): Promise<PGlite> {
  return PGlite.create({
    ...options,
    // PGlite's own conversion goes byte by byte, and holds up every request for seconds over a large photo.
    serializers: { [types.BYTEA]: (bytes: Uint8Array) => `\\x${Buffer.from(bytes).toString('hex')}` },
    parsers: { [types.BYTEA]: (hex: string) => Buffer.from(hex.slice(2), 'hex') },
  });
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
