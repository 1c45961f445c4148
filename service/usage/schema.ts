import { bigserial, index, json, pgTable, text, uuid } from 'drizzle-orm/pg-core';
import { instant } from '../db/columns';
import { owner, people } from '../people/schema';

export const events = pgTable(
  'events',
  {
    id: bigserial('id', { mode: 'number' }).primaryKey(),
    /** Null for a visitor. A person's events hold their searches and notes, so they are deleted with them. */
    personId: uuid('person_id').references(() => people.id, { onDelete: 'cascade' }),
    device: text('device').notNull(),
    platform: text('platform').notNull(),
    appVersion: text('app_version'),
    name: text('name').notNull(),
    at: instant('at').notNull(),
    /** Not jsonb, which would lose the order of the entries. */
    props: json('props').$type<Record<string, string | number | boolean>>().notNull(),
  },
  (table) => [index().on(table.at), index().on(table.personId)],
);

export const appOpens = pgTable('app_opens', { personId: owner(), at: instant('at').notNull() }, (table) => [
  index().on(table.at),
  index().on(table.personId),
]);
