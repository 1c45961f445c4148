import { drizzle } from 'drizzle-orm/node-postgres';
import { migrate } from 'drizzle-orm/node-postgres/migrator';
import pg from 'pg';
import { StartError } from '../settings';
import { type Database, MIGRATIONS } from './database';

const CONNECT_TIMEOUT_MS = 10_000;
const QUERY_TIMEOUT_MS = 30_000;
/** Any number will do, as long as every instance takes the same one. */
const MIGRATION_LOCK = 8787;

export async function openPostgres(connectionString: string): Promise<Database> {
  const connection = { connectionString, connectionTimeoutMillis: CONNECT_TIMEOUT_MS };
  await migrateAlone(new pg.Client(connection));

  const pool = new pg.Pool({ ...connection, statement_timeout: QUERY_TIMEOUT_MS });
  // A lost connection fails its own query and is replaced. Unheard, its error event would end the process.
  pool.on('connect', (client) => client.on('error', () => {}));
  pool.on('error', (error) => console.warn('A database connection was lost:', error.message));
  return { db: drizzle(pool), close: () => pool.end() };
}

/** Instances that start together take turns. The lock ends with the connection. */
async function migrateAlone(client: pg.Client): Promise<void> {
  await client.connect().catch((error: NodeJS.ErrnoException) => {
    throw new StartError(`The database of DATABASE_URL cannot be reached: ${error.message || error.code}`);
  });
  try {
    await client.query('select pg_advisory_lock($1)', [MIGRATION_LOCK]);
    await migrate(drizzle(client), MIGRATIONS);
  } finally {
    await client.end();
  }
}
