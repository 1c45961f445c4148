import { DrizzleQueryError } from 'drizzle-orm';
import { drizzle } from 'drizzle-orm/node-postgres';
import { migrate } from 'drizzle-orm/node-postgres/migrator';
import pg from 'pg';
import { logProblem, reasonOf } from '../log';
import { StartError } from '../settings';
import { type Database, type Db, MIGRATIONS } from './database';

const CONNECT_TIMEOUT_MS = 10_000;
const QUERY_TIMEOUT_MS = 30_000;
/** Any number will do, as long as every instance takes the same one. */
const MIGRATION_LOCK = 8787;

/** `check` sees the database as it was found, and may stop the start before anything is written. */
export async function openPostgres(connectionString: string, check?: (db: Db) => Promise<void>): Promise<Database> {
  const connection = { connectionString, connectionTimeoutMillis: CONNECT_TIMEOUT_MS };
  await migrateAlone(new pg.Client(connection), check);

  // The second time-out is our own, for a server that has vanished without closing the connection.
  const pool = new pg.Pool({ ...connection, statement_timeout: QUERY_TIMEOUT_MS, query_timeout: QUERY_TIMEOUT_MS });
  // A lost connection fails its own query and is replaced. Unheard, its error event would end the process.
  pool.on('connect', (client) => client.on('error', () => {}));
  pool.on('error', (error) => logProblem(`A database connection was lost: ${error.message}`));
  return { db: Object.assign(drizzle(pool), { transaction: transactionsOn(pool) }), close: () => pool.end() };
}

/** Drizzle's own never returns a connection on which `begin` has failed, and so drains the pool. */
function transactionsOn(pool: pg.Pool): Db['transaction'] {
  return async (work, config) => {
    const client = await pool.connect().catch((error: Error) => {
      throw new DrizzleQueryError('begin', [], error);
    });
    const db: Db = drizzle(client);
    let mayBeBroken = false;
    try {
      return await db.transaction(work, config);
    } catch (error) {
      mayBeBroken = error instanceof DrizzleQueryError;
      throw error;
    } finally {
      client.release(mayBeBroken);
    }
  };
}

/** Instances that start together take turns. The lock ends with the connection. */
async function migrateAlone(client: pg.Client, check?: (db: Db) => Promise<void>): Promise<void> {
  await client.connect().catch((error: Error) => {
    throw new StartError(`The database of DATABASE_URL cannot be reached: ${reasonOf(error)}`);
  });
  try {
    await client.query('select pg_advisory_lock($1)', [MIGRATION_LOCK]);
    const db = drizzle(client);
    await check?.(db);
    await migrate(db, MIGRATIONS);
  } finally {
    await client.end();
  }
}
