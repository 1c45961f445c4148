import { jsonb, pgTable, text } from 'drizzle-orm/pg-core';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { instant } from '../db/columns';

/** What the open food database answered. It allows only a few requests a minute, which all instances share. */
export const offAnswers = pgTable('off_answers', {
  /** A hash of the question, so that nobody's search is kept. */
  key: text('key').primaryKey(),
  packs: jsonb('packs').$type<OffPack[]>().notNull(),
  expiresAt: instant('expires_at').notNull(),
});
