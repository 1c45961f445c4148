/*
 * Builds what diary tests start from: a throwaway database path, meals with their items, and the
 * same meals split into separate rows.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import type { DiaryRows, Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';

/** A path for a database file that lasts for one test. */
export function temporaryDatabaseFile(): string {
  const folder = mkdtempSync(join(tmpdir(), 'velmaris-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  return join(folder, 'velmaris.db');
}

/** A meal with one item for each food id. */
export function mealOf(id: string, foodIds: readonly string[], fields: Partial<Meal> = {}): Meal {
  // Meal `lunch` with food `feta` gets item `lunch-feta`, so a food id given twice would make two
  // items with one id.
  const items = foodIds.map((foodId, sortOrder) => anItem({ id: `${id}-${foodId}`, mealId: id, foodId, sortOrder }));
  // `fields` comes last, so it can replace even the items made above.
  return aMeal({ id, items, ...fields });
}

export function rowsOf(...meals: Meal[]): DiaryRows {
  return { meals: meals.map(({ items: _items, ...fields }) => fields), items: meals.flatMap((meal) => meal.items) };
}

export function idsOf(records: readonly { id: string }[]): string[] {
  return records.map((record) => record.id);
}
