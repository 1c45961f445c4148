import { date, integer, pgTable } from 'drizzle-orm/pg-core';
import { owner } from '../people/schema';

/** The readings that a person used on the last day on which they used any. */
export const readingCounts = pgTable('reading_counts', {
  personId: owner().primaryKey(),
  day: date('day').notNull(),
  used: integer('used').notNull(),
});
