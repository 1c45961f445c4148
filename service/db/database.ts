import { fileURLToPath } from 'node:url';
import type { PgDatabase, PgQueryResultHKT } from 'drizzle-orm/pg-core';

export const MIGRATIONS = { migrationsFolder: fileURLToPath(new URL('migrations', import.meta.url).href) };

/**
 * The database, or a transaction in it. The embedded one has a single connection: inside a transaction, query only
 * through that transaction and wait for nothing outside, or every other request waits too.
 */
export type Db = PgDatabase<PgQueryResultHKT>;

export interface Database {
  db: Db;
  /** The upkeep that a PostgreSQL server does by itself. */
  maintain?(): Promise<unknown>;
  close(): Promise<void>;
}

/** Runs several reads against one moment of the database. */
export function inSnapshot<Result>(db: Db, read: (tx: Db) => Promise<Result>): Promise<Result> {
  return db.transaction(read, { isolationLevel: 'repeatable read', accessMode: 'read only' });
}
