/*
 * Chooses where the service keeps its data: in the embedded database under DATA_DIR when
 * DATABASE_URL is empty, otherwise on that PostgreSQL server. A check goes along to the server's
 * opening and stops the start when only the embedded database has accounts.
 */
import { sql } from 'drizzle-orm';
import { people } from '../people/schema';
import { type Settings, StartError } from '../settings';
import type { Database, Db } from './database';
import { embeddedFolder, hasEmbedded, openEmbedded } from './embedded';
import { openPostgres } from './postgres';

export function openDatabase({ DATABASE_URL, DATA_DIR }: Settings): Promise<Database> {
  if (!DATABASE_URL) return openEmbedded(DATA_DIR);
  return openPostgres(DATABASE_URL, (server) => requireNobodyLeftBehind(server, DATA_DIR));
}

/** They would sign up again under new ids, and the app would wipe their diaries as somebody else's. */
async function requireNobodyLeftBehind(server: Db, dataDir: string): Promise<void> {
  // Without an embedded folder there is nobody to leave behind, and the server is not even asked.
  if (!hasEmbedded(dataDir) || (await holdsAccounts(server))) return;
  const embedded = await openEmbedded(dataDir);
  // Closing also frees the folder's lock, and happens even when the count fails.
  if (!(await holdsAccounts(embedded.db).finally(embedded.close))) return;
  throw new StartError(
    [
      'The database of DATABASE_URL has no accounts, but the embedded one in DATA_DIR has. Move them over first:',
      '  npm run db:dump -- velmaris.sql',
      '  psql "$DATABASE_URL" -f velmaris.sql    (into a database without tables)',
      `To start without them, move ${embeddedFolder(dataDir)} away.`,
    ].join('\n'),
  );
}

async function holdsAccounts(db: Db): Promise<boolean> {
  // The check runs before the migrations, so a new server has no such table yet, and counting its
  // rows would fail.
  const isMigrated = (await db.$count(sql`pg_tables`, sql`schemaname = 'public' and tablename = 'people'`)) > 0;
  return isMigrated && (await db.$count(people)) > 0;
}
