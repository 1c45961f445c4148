/*
 * Takes a snapshot of the `public` schema as plain data; tables in other schemas are left out.
 */
import { sql } from 'drizzle-orm';
import type { Db } from '../db/database';

/** Every row of every table as text, by table. */
export async function databaseContents(db: Db): Promise<Record<string, string[]>> {
  const tables = await db
    .select({ name: sql<string>`tablename` })
    .from(sql`pg_tables`)
    .where(sql`schemaname = 'public'`);
  const contents: Record<string, string[]> = {};
  for (const { name } of tables) {
    const rows = await db.select({ text: sql<string>`stored::text` }).from(sql`${sql.identifier(name)} stored`);
    // Without an `order by`, rows may come back in any order, so sorting keeps equal contents
    // equal.
    contents[name] = rows.map((row) => row.text).sort();
  }
  return contents;
}
