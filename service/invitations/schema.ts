import { sql } from 'drizzle-orm';
import { index, pgTable, text, uniqueIndex, uuid } from 'drizzle-orm/pg-core';
import type { UiLocale } from '@/i18n/locale';
import { createdAt, instant } from '../db/columns';
import { people } from '../people/schema';

export const invitations = pgTable(
  'invitations',
  {
    tokenHash: text('token_hash').primaryKey(),
    /** Empty once the account that was made with it has been closed. */
    email: text('email').notNull(),
    lang: text('lang').$type<UiLocale>().notNull(),
    /** Null for an invitation from the operators. */
    inviterId: uuid('inviter_id').references(() => people.id, { onDelete: 'cascade' }),
    /** When it was last sent. */
    createdAt: createdAt(),
    expiresAt: instant('expires_at').notNull(),
    usedAt: instant('used_at'),
    /** Who used it. The address cannot tell, since an admin may give them another. */
    usedBy: uuid('used_by').references(() => people.id, { onDelete: 'set null' }),
  },
  (table) => [uniqueIndex().on(table.email).where(sql`used_at is null`), index().on(table.inviterId)],
);
export type Invitation = typeof invitations.$inferSelect;
