import { index, integer, pgTable, text } from 'drizzle-orm/pg-core';
import { instant } from '../db/columns';
import { owner } from '../people/schema';

/** One an address: asking again replaces the earlier code. */
export const signInCodes = pgTable('sign_in_codes', {
  email: text('email').primaryKey(),
  codeHash: text('code_hash').notNull(),
  tries: integer('tries').notNull(),
  expiresAt: instant('expires_at').notNull(),
});

/** Proof that somebody without an account has read the code sent to an address, while they choose a name. */
export const signUpTickets = pgTable('sign_up_tickets', {
  tokenHash: text('token_hash').primaryKey(),
  email: text('email').notNull(),
  expiresAt: instant('expires_at').notNull(),
});

export const sessions = pgTable(
  'sessions',
  {
    tokenHash: text('token_hash').primaryKey(),
    personId: owner(),
    expiresAt: instant('expires_at').notNull(),
  },
  (table) => [index().on(table.personId)],
);
