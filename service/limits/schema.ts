/*
 * Holds one counter row per limit and subject, with when its window closes.
 */
import { integer, pgTable, text } from 'drizzle-orm/pg-core';
import { instant } from '../db/columns';

export const limitCounts = pgTable('limit_counts', {
  key: text('key').primaryKey(),
  count: integer('count').notNull(),
  expiresAt: instant('expires_at').notNull(),
});
