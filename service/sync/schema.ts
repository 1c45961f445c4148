import { index, integer, json, pgTable, primaryKey, text } from 'drizzle-orm/pg-core';
import type { SettingStamps, WireSettings } from '@/lib/cloud/syncedSettings';
import type { MealFields, MealItem } from '@/lib/meal/records';
import { instant } from '../db/columns';
import { owner } from '../people/schema';

/** A version is drawn at random: a count would repeat itself after a backup is restored. */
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
  /** Null in a row from before the entries had stamps of their own. */
  stamps: json('stamps').$type<SettingStamps>(),
  updatedAt: instant('updated_at').notNull(),
});
