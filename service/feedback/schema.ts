/*
 * The table of feedback messages, where photo and version may be missing. Its index on the sender
 * finds one person's messages without reading the whole table.
 */
import { index, pgTable, text, uuid } from 'drizzle-orm/pg-core';
import { bytes, createdAt } from '../db/columns';
import { owner } from '../people/schema';

export const feedback = pgTable(
  'feedback',
  {
    id: uuid('id').primaryKey().defaultRandom(),
    personId: owner(),
    text: text('text').notNull(),
    image: bytes('image'),
    platform: text('platform').notNull(),
    shell: text('shell').notNull(),
    version: text('version'),
    createdAt: createdAt(),
  },
  (table) => [index().on(table.personId)],
);
