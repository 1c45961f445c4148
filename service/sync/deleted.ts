import { and, eq, isNotNull, lte, type SQL, type SQLWrapper, sql } from 'drizzle-orm';
import { alias, QueryBuilder } from 'drizzle-orm/pg-core';
import type { Db } from '../db/database';
import { modelCallContents } from '../modelCalls/schema';
import { photos } from '../photos/schema';
import { events } from '../usage/schema';
import { meals } from './schema';

const tombstones = alias(meals, 'tombstones');

/** The rows elsewhere that show a meal's photo, notes or foods, each with the id of its meal. */
const TRACES = {
  photos: { table: photos, mealId: photos.id },
  readings: { table: modelCallContents, mealId: sql`${modelCallContents.input} ->> 'mealId'` },
  events: { table: events, mealId: sql`${events.props} ->> 'mealId'` },
};

function ofDeletedMeal(personId: SQLWrapper, mealId: SQLWrapper, by?: Date): SQL {
  const isDeleted = by ? lte(tombstones.deletedAt, by) : isNotNull(tombstones.deletedAt);
  const tombstone = new QueryBuilder()
    .select({ id: tombstones.id })
    .from(tombstones)
    .where(and(eq(tombstones.personId, personId), eq(tombstones.id, mealId), isDeleted));
  return sql`exists ${tombstone}`;
}

/** What belongs to a deleted meal is hidden and not yet gone, since a deletion can be undone. */
export function notHidden(trace: keyof typeof TRACES): SQL {
  const { table, mealId } = TRACES[trace];
  return sql`not ${ofDeletedMeal(table.personId, mealId)}`;
}

export async function deleteTraces(db: Db, deletedBy: Date): Promise<void> {
  for (const { table, mealId } of Object.values(TRACES)) {
    await db.delete(table).where(ofDeletedMeal(table.personId, mealId, deletedBy));
  }
}
