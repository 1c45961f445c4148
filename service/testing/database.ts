import { randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import pg from 'pg';
import { hashFiles } from '../../scripts/support/hashFiles';
import { type Database, MIGRATIONS } from '../db/database';
import { migrated, startPglite } from '../db/embedded';
import { openPostgres } from '../db/postgres';

/** A migrated, empty database: on the server of `DATABASE_URL` when that is set, else PGlite in memory. */
export async function freshDatabase(): Promise<Database> {
  const { DATABASE_URL } = process.env;
  if (!DATABASE_URL) return migrated(await startPglite({ loadDataDir: await template() }));

  const scratch = await scratchDatabase(DATABASE_URL);
  const database = await openPostgres(scratch.url);
  return { ...database, close: () => database.close().then(scratch.drop) };
}

/** A new database beside the one that the address names, which is left untouched. */
export async function scratchDatabase(serverUrl: string): Promise<{ url: string; drop(): Promise<void> }> {
  async function run(statement: string): Promise<void> {
    const client = new pg.Client(serverUrl);
    await client.connect();
    await client.query(statement).finally(() => client.end());
  }
  const name = `velmaris_test_${randomUUID().replaceAll('-', '')}`;
  await run(`create database ${name} template template0 encoding 'UTF8'`);
  const url = Object.assign(new URL(serverUrl), { pathname: name }).href;
  return { url, drop: () => run(`drop database ${name} with (force)`) };
}

/** Loading a dump takes a tenth of the time that creating a database does. */
async function template(): Promise<Blob> {
  const file = `.cache/pglite-${hashFiles([MIGRATIONS.migrationsFolder, 'package-lock.json'])}.tar`;
  if (!existsSync(file)) {
    const client = await startPglite();
    await migrated(client);
    const dump = await client.dumpDataDir('none');
    await client.close();
    // Test files start side by side, and none may load half a file.
    const draft = `${file}.${randomUUID()}`;
    await mkdir('.cache', { recursive: true });
    await writeFile(draft, Buffer.from(await dump.arrayBuffer()));
    await rename(draft, file);
  }
  return new Blob([await readFile(file)]);
}
