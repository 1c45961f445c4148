import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food, FoodDataType } from '../food';
import { microsForGreekSlug } from './greekMicros';

/** A food as the tables write it: energy, protein, carbohydrate and fat per 100 g, and a usual serving in grams. */
export interface SeedRow {
  /** Stored diaries hold ids made from it, so a shipped slug keeps its spelling. */
  slug: string;
  nameEn: string;
  nameEl: string;
  kcal: number;
  p: number;
  c: number;
  f: number;
  grams: number;
  dataType?: FoodDataType;
  tags?: readonly string[];
  aliases?: readonly string[];
}

/** What the rows of one table share: their first tags, and the data type of a row that names none. */
export interface SeedTable {
  tags: readonly string[];
  dataType: FoodDataType;
}

export function seed(table: SeedTable, row: SeedRow): Food {
  return {
    id: idFromSlug(row.slug),
    source: 'greek_catalog',
    externalId: row.slug,
    nameEn: row.nameEn,
    nameEl: row.nameEl,
    aliases: [row.nameEn, row.nameEl, ...(row.aliases ?? [])].map((name) => name.toLowerCase()),
    cuisineTags: [...table.tags, ...(row.tags ?? [])],
    kcal100g: row.kcal,
    protein100g: row.p,
    carb100g: row.c,
    fat100g: row.f,
    typicalPlatedGrams: row.grams,
    dataType: row.dataType ?? table.dataType,
    micros: microsForGreekSlug(row.slug),
  };
}

export function seedFoods(table: SeedTable, rows: readonly SeedRow[]): readonly Food[] {
  return rows.map((row) => seed(table, row));
}

export function requireFood(foods: readonly Food[], slug: string): Food {
  const food = foods.find(({ externalId }) => externalId === slug);
  if (!food) throw new Error(`Unknown catalog slug: ${slug}`);
  return food;
}
