import { boolean, integer, pgTable, text, uuid } from 'drizzle-orm/pg-core';
import { createdAt, instant } from '../db/columns';

export const people = pgTable('people', {
  id: uuid('id').primaryKey().defaultRandom(),
  /** Always in lower case. */
  email: text('email').notNull().unique(),
  name: text('name').notNull(),
  trusted: boolean('trusted').notNull().default(false),
  inactive: boolean('inactive').notNull().default(false),
  /** Invitations of their own. For somebody at an open domain, the domain's number holds instead. */
  invites: integer('invites').notNull().default(0),
  createdAt: createdAt(),
  lastSeenAt: instant('last_seen_at'),
});
export type Person = typeof people.$inferSelect;

/** The column of a row that belongs to a person, and is deleted with them. */
export function owner() {
  return uuid('person_id')
    .notNull()
    .references(() => people.id, { onDelete: 'cascade' });
}

/** Who deleted their own account may come back without an invitation. Only a hash of the address is kept for that. */
export const formerPeople = pgTable('former_people', {
  emailHash: text('email_hash').primaryKey(),
});

/** Anyone with an address at one of these may make an account. */
export const openDomains = pgTable('open_domains', {
  domain: text('domain').primaryKey(),
  invitesPerPerson: integer('invites_per_person').notNull(),
});
