/*
 * Builds sample catalogue records for tests: complete defaults, over which the caller's fields are
 * spread last and so win.
 */
import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food } from '../food';
import { emptyMicros } from '../micros';
import type { ShelfRow } from '../shelf/records';

/** A plain dish, whose id follows its external id unless one is given. */
export function aFood(fields: Partial<Food> = {}): Food {
  // Settled before the object is built, because the id derives from it: two foods with different
  // external ids get their ids from different slugs.
  const externalId = fields.externalId ?? 'test-food';
  return {
    id: idFromSlug(externalId),
    source: 'greek_catalog',
    externalId,
    nameEn: 'Test food',
    nameEl: null,
    aliases: [],
    cuisineTags: [],
    kcal100g: 120,
    protein100g: 8,
    carb100g: 10,
    fat100g: 5,
    typicalPlatedGrams: 100,
    dataType: 'dish',
    micros: emptyMicros(),
    ...fields,
  };
}

export function aShelfRow(fields: Partial<ShelfRow> = {}): ShelfRow {
  // The arrays are made anew on each call, so one test can't alter another's row.
  return { id: 'a1', n: 'Προϊόν', t: [120, 8, 10, 5], p: [['sklavenitis', 2, 4, 0]], ...fields };
}
