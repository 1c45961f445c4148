import { index, integer, json, pgTable, primaryKey, text } from 'drizzle-orm/pg-core';
import type { MealFields, MealItem } from '@/lib/diary/records';
import type { WireSettings } from '@/lib/diary/sync/wire';
import { instant } from '../db/columns';
import { owner } from '../people/schema';

/** A month is never deleted, so its version never repeats. */
export const months = pgTable(
  'months',
  {
    personId: owner(),
    month: text('month').notNull(),
    version: integer('version').notNull(),
  },
  (table) => [primaryKey({ columns: [table.personId, table.month] })],
);

/** The record is kept as the device wrote it. The columns beside it repeat what is looked up or counted. */
export const meals = pgTable(
  'meals',
  {
    personId: owner(),
    id: text('id').notNull(),
    month: text('month').notNull(),
    createdAt: instant('created_at').notNull(),
    deletedAt: instant('deleted_at'),
    record: json('record').$type<MealFields>().notNull(),
  },
  (table) => [
    primaryKey({ columns: [table.personId, table.id] }),
    index().on(table.personId, table.month),
    index().on(table.createdAt),
  ],
);

/** Rows of their own because, as on a device, an item's id must be unique in the whole diary. */
export const mealItems = pgTable(
  'meal_items',
  {
    personId: owner(),
    id: text('id').notNull(),
    month: text('month').notNull(),
    mealId: text('meal_id').notNull(),
    position: integer('position').notNull(),
    record: json('record').$type<MealItem>().notNull(),
  },
  (table) => [
    primaryKey({ columns: [table.personId, table.id] }),
    index().on(table.personId, table.month, table.mealId),
  ],
);

export const syncedSettings = pgTable('synced_settings', {
  personId: owner().primaryKey(),
  settings: json('settings').$type<WireSettings>().notNull(),
  updatedAt: instant('updated_at').notNull(),
});
