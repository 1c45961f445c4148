import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food } from '../../food';
import { compactMicros } from '../../micros';
import { withClass } from '../../quality/withClass';
import { foodBySlug } from '../greek/greekCatalog';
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

// The prefixes keep a product apart from a dish of the same slug.
function idsOf(slug: string): Pick<Food, 'id' | 'externalId'> {
  return { id: idFromSlug(`sm-${slug}`), externalId: `sm:${slug}` };
}

export function supermarketFood(row: SupermarketRow): Food {
  return {
    ...seed(SUPERMARKET, row),
    ...idsOf(row.slug),
    micros: compactMicros({ sugarsG: row.sugars, satFatG: row.satFat, sodiumMg: row.sodium, calciumMg: row.calcium, fiberG: row.fiber }),
  };
}

/** A food of the Greek tables under the id of a product, by which diaries hold it too. The search shows it once. */
export function sameAsGreek(slug: string): Food {
  return { ...withClass(foodBySlug(slug)), ...idsOf(slug) };
}

export function productsOf(rows: readonly SupermarketRow[]): readonly Food[] {
  return rows.map(supermarketFood);
}
