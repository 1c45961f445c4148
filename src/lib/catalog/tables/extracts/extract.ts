import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food, FoodSource } from '../../food';
import { compactMicros, type Micros } from '../../micros';
import { type SeedRow, type SeedTable, seed } from '../seed';

interface ExtractTable<Slug extends string> extends SeedTable {
  source: FoodSource;
  micros: Record<Slug, Partial<Micros>>;
}

interface ExtractRow<Slug extends string> extends SeedRow {
  slug: Slug;
  /** The food's key in its source. */
  code: string;
  aliases: readonly string[];
}

/** Foods copied from a public source. Unlike our own, they don't repeat their names among their aliases. */
export function extractFoods<Slug extends string>(table: ExtractTable<Slug>, rows: readonly ExtractRow<Slug>[]): readonly Food[] {
  return rows.map((row) => ({
    ...seed(table, row),
    id: idFromSlug(`${table.source}-${row.slug}`),
    source: table.source,
    externalId: `${table.source}:${row.code}`,
    aliases: [...row.aliases],
    micros: compactMicros(table.micros[row.slug]),
  }));
}
