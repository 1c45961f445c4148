import { boolean, doublePrecision, index, integer, jsonb, pgTable, text, uuid } from 'drizzle-orm/pg-core';
import { bytes, createdAt } from '../db/columns';
import { owner, people } from '../people/schema';

export const CALL_KINDS = ['photo', 'describe', 'amend', 'voice-search', 'voice-describe', 'label', 'pack'] as const;
export type CallKind = (typeof CALL_KINDS)[number];

/** What each call to a model cost and how it went. It outlives the person, so that the costs still add up. */
export const modelCalls = pgTable(
  'model_calls',
  {
    id: uuid('id').primaryKey(),
    personId: uuid('person_id').references(() => people.id, { onDelete: 'set null' }),
    kind: text('kind').$type<CallKind>().notNull(),
    model: text('model').notNull(),
    ok: boolean('ok').notNull(),
    error: text('error'),
    ms: integer('ms').notNull(),
    inputTokens: integer('input_tokens').notNull(),
    audioTokens: integer('audio_tokens').notNull(),
    outputTokens: integer('output_tokens').notNull(),
    /** In US dollars, at the rates that were set at the time. */
    cost: doublePrecision('cost').notNull(),
    createdAt: createdAt(),
  },
  (table) => [index().on(table.createdAt), index().on(table.personId, table.createdAt)],
);

/** What was sent and answered, which is the person's own. */
export const modelCallContents = pgTable(
  'model_call_contents',
  {
    callId: uuid('call_id')
      .primaryKey()
      .references(() => modelCalls.id, { onDelete: 'cascade' }),
    personId: owner(),
    input: jsonb('input').$type<object>().notNull(),
    /** Of a failed call, the unusable answer as `text`, if there was one. */
    output: jsonb('output').$type<object>(),
    mediaType: text('media_type'),
    media: bytes('media'),
  },
  (table) => [index().on(table.personId)],
);
