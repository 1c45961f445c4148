import { pgTable, primaryKey, text } from 'drizzle-orm/pg-core';
import { bytes, createdAt } from '../db/columns';
import { owner } from '../people/schema';

export const photos = pgTable(
  'photos',
  {
    personId: owner(),
    /** The id of its meal, which may not have arrived yet: a device uploads photos first. */
    id: text('id').notNull(),
    jpeg: bytes('jpeg').notNull(),
    createdAt: createdAt(),
  },
  (table) => [primaryKey({ columns: [table.personId, table.id] })],
);
