import { boolean, pgTable, text, uuid } from 'drizzle-orm/pg-core';
import { createdAt, instant } from '../db/columns';

export const admins = pgTable('admins', {
  id: uuid('id').primaryKey().defaultRandom(),
  /** Always in lower case. */
  email: text('email').notNull().unique(),
  name: text('name').notNull(),
  passwordHash: text('password_hash').notNull(),
  mustChange: boolean('must_change').notNull().default(false),
  disabled: boolean('disabled').notNull().default(false),
  createdAt: createdAt(),
  lastLoginAt: instant('last_login_at'),
});
export type Admin = typeof admins.$inferSelect;

export const adminSessions = pgTable('admin_sessions', {
  tokenHash: text('token_hash').primaryKey(),
  /** Null for the owner, who signs in with the server password. */
  adminId: uuid('admin_id').references(() => admins.id, { onDelete: 'cascade' }),
  /** Ties the session to the password that opened it, so that it ends when that password does. */
  seal: text('seal').notNull(),
  expiresAt: instant('expires_at').notNull(),
});
