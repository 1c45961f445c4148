import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food } from '../../food';
import { compactMicros } from '../../micros';
import { type SeedRow, type SeedTable, seed } from '../seed';

/** A product as sold, per 100 g: sodium and calcium in milligrams, the other nutrients in grams. */
export interface SupermarketRow extends SeedRow {
  sugars?: number;
  satFat?: number;
  sodium?: number;
  calcium?: number;
  fiber?: number;
}

const SUPERMARKET: SeedTable = { tags: ['greek', 'supermarket'], dataType: 'branded' };

export function supermarketFood(row: SupermarketRow): Food {
  return {
    ...seed(SUPERMARKET, row),
    // The prefixes keep a product apart from a dish of the same slug.
    id: idFromSlug(`sm-${row.slug}`),
    externalId: `sm:${row.slug}`,
    micros: compactMicros({ sugarsG: row.sugars, satFatG: row.satFat, sodiumMg: row.sodium, calciumMg: row.calcium, fiberG: row.fiber }),
  };
}

export function productsOf(rows: readonly SupermarketRow[]): readonly Food[] {
  return rows.map(supermarketFood);
}
