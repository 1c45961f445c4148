import { eq } from 'drizzle-orm';
import type { Db } from '../../service/db/database';
import { photos } from '../../service/photos/schema';
import { mealItems, meals, months, syncedSettings } from '../../service/sync/schema';

/** Copies what the service holds of one person's diary, and gives the step that puts the copy back. */
export async function backUp(db: Db, personId: string): Promise<() => Promise<void>> {
  const copies = await Promise.all(
    [months, meals, mealItems, syncedSettings, photos].map(async (table) => ({
      table,
      rows: await db.select().from(table).where(eq(table.personId, personId)),
    })),
  );
  return async () => {
    for (const { table, rows } of copies) {
      await db.delete(table).where(eq(table.personId, personId));
      if (rows.length > 0) await db.insert(table).values(rows);
    }
  };
}
