import type { Food } from '@/lib/catalog/food';
import type { SqlDatabase } from '@/platform/database/database.port';
import { isStoredFood } from '../foodList';
import { foodFromSqlite } from './rows';
import { ADDED_COLUMNS, ADDED_INDEX_SQL, foods, SCHEMA_SQL } from './schema';

// A vacuum rewrites the whole file, which is worth it only for a megabyte and a fifth of the file.
const MIN_FREE_PAGES = 256;
const MIN_FREE_SHARE = 1 / 5;

async function addMissingColumns(db: SqlDatabase): Promise<void> {
  const columns = await db.all<{ path: string }>(
    `SELECT tables.name || '.' || columns.name AS path
     FROM sqlite_master AS tables JOIN pragma_table_info(tables.name) AS columns WHERE tables.type = 'table'`,
  );
  const present = new Set(columns.map(({ path }) => path));
  for (const [table, column, type] of ADDED_COLUMNS) {
    if (!present.has(`${table}.${column}`)) await db.exec(`ALTER TABLE ${table} ADD COLUMN ${column} ${type}`);
  }
}

export async function setUpFile(db: SqlDatabase): Promise<void> {
  await db.exec('PRAGMA journal_mode = WAL').catch((error) => console.warn('diary journal unchanged', error));
  await db.exec(SCHEMA_SQL);
  await addMissingColumns(db);
  await db.exec(ADDED_INDEX_SQL);
}

/** Also deletes the catalog's foods from the file: this build's catalog has the say on them. */
export async function loadStoredFoods(db: SqlDatabase): Promise<Food[]> {
  const found = (await foods.select(db)).map(foodFromSqlite);
  if (!found.every(isStoredFood)) await foods.delete(db, "source NOT IN ('user', 'off')");
  return found.filter(isStoredFood);
}

export async function vacuumIfSparse(db: SqlDatabase): Promise<void> {
  const [all] = await db.all<{ page_count: number }>('PRAGMA page_count');
  const [free] = await db.all<{ freelist_count: number }>('PRAGMA freelist_count');
  if (!all || !free) return;
  if (free.freelist_count >= Math.max(MIN_FREE_PAGES, all.page_count * MIN_FREE_SHARE)) await db.exec('VACUUM');
}
