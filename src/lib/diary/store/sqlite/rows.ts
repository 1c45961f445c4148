/*
 * Converts meals, items and foods between their records and the rows that SQLite stores, with one
 * function for each direction. The functions that end in `FromSqlite` serve reads, and those that
 * end in `Values` serve writes. A field whose form differs has to be handled in both directions,
 * while the others pass through the spread unchanged.
 */
import * as v from 'valibot';
import type { Food } from '@/lib/catalog/food';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { compactMicros, type Micros, parseMicros } from '@/lib/catalog/micros';
import type { MealFields, MealItem } from '@/lib/meal/records';
import { parseJson } from '@/lib/values/json';
import { validItems } from '@/lib/values/parse';
import type { MealPatch } from '../repository';

// A row is its record with booleans as 1 and 0, and with lists and micronutrients as JSON text.

export interface MealRow extends Omit<MealFields, 'autoSaved' | 'hiddenCalorieWarnings'> {
  autoSaved: number;
  hiddenCalorieWarnings: string;
}

export interface ItemRow extends Omit<MealItem, 'micros' | 'visible'> {
  microsJson: string | null;
  visible: number;
}

type ClassField = 'kind' | 'drink' | 'nova' | 'group' | 'vegShare';
type ShelfField = 'packGrams' | 'chains' | 'nonFood' | 'sample';

export interface FoodRow extends Omit<Food, 'aliases' | 'cuisineTags' | 'micros' | ClassField | ShelfField> {
  aliases: string;
  cuisineTags: string;
  microsJson: string | null;
  kind: PictureKind | null;
  drink: number | null;
  nova: number | null;
  scoreGroup: string | null;
  vegShare: number | null;
}

function parseJsonList(text: string): string[] {
  // Damaged text reads as an empty list instead of failing the whole read: '{"oil' gives [].
  return validItems(v.string(), parseJson(text));
}

export function microsText(micros: Micros): string {
  return JSON.stringify(compactMicros(micros));
}

export function mealFromSqlite(row: MealRow): MealFields {
  return { ...row, autoSaved: Boolean(row.autoSaved), hiddenCalorieWarnings: parseJsonList(row.hiddenCalorieWarnings) };
}

export function mealValues(meal: MealFields): MealRow {
  return {
    ...meal,
    autoSaved: Number(meal.autoSaved),
    hiddenCalorieWarnings: JSON.stringify(meal.hiddenCalorieWarnings),
  };
}

/**
 * A field missing from the patch has to stay undefined, to be told apart from one that is set.
 * `Number(undefined)` would give NaN, hence the check. An empty list is truthy, so clearing the
 * warnings still writes '[]'.
 */
export function patchValues({ autoSaved, hiddenCalorieWarnings, ...plain }: MealPatch): Partial<MealRow> {
  return {
    ...plain,
    autoSaved: autoSaved === undefined ? undefined : Number(autoSaved),
    hiddenCalorieWarnings: hiddenCalorieWarnings && JSON.stringify(hiddenCalorieWarnings),
  };
}

/**
 * `microsJson` is taken out of the row first, so that the record carries only the parsed `micros`.
 */
export function itemFromSqlite({ microsJson, ...row }: ItemRow): MealItem {
  return { ...row, micros: parseMicros(microsJson), visible: Boolean(row.visible) };
}

export function itemValues({ micros, ...item }: MealItem): ItemRow {
  return { ...item, microsJson: microsText(micros), visible: Number(item.visible) };
}

export function foodFromSqlite({ microsJson, scoreGroup, ...row }: FoodRow): Food {
  // The optional fields are null in a row and undefined in a record. `drink` has three states:
  // null becomes undefined (not known), 0 becomes false and 1 becomes true. A plain `Boolean`
  // would turn "not known" into false.
  return {
    ...row,
    aliases: parseJsonList(row.aliases),
    cuisineTags: parseJsonList(row.cuisineTags),
    micros: parseMicros(microsJson),
    kind: row.kind ?? undefined,
    drink: row.drink === null ? undefined : Boolean(row.drink),
    nova: row.nova ?? undefined,
    group: scoreGroup ?? undefined,
    vegShare: row.vegShare ?? undefined,
  };
}

/**
 * The reverse of `foodFromSqlite`: `group` is stored as `scoreGroup`, and what is undefined
 * becomes null.
 */
export function foodValues({ micros, group, ...food }: Food): FoodRow {
  return {
    ...food,
    aliases: JSON.stringify(food.aliases),
    cuisineTags: JSON.stringify(food.cuisineTags),
    microsJson: microsText(micros),
    kind: food.kind ?? null,
    drink: food.drink === undefined ? null : Number(food.drink),
    nova: food.nova ?? null,
    scoreGroup: group ?? null,
    vegShare: food.vegShare ?? null,
  };
}
