import type { Food } from '@/lib/catalog/food';
import { compactMicros } from '@/lib/catalog/micros';
import { isBarcode } from '@/lib/catalog/packs/isBarcode';
import { PACK_SIZED_TAG, PROPOSED_TAG, SHELF_ALIAS_PREFIX } from '@/lib/catalog/packs/packFoodMarks';
import { type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { unique } from '@/lib/values/lists';
import { positiveOrZero } from '@/lib/values/numbers';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { OffPack } from './offPack';

const BRANDED_TAG = 'branded';
export const LIQUID_TAG = 'liquid';
const LONGEST_SLUG = 40;
const HASH_LENGTH = 12;
const NON_LATIN_LETTER = /(?![a-z])\p{L}/u;

export function offExternalId(code: string): string {
  return `off:${code}`;
}

/** The brand, in lower case, of a food that was made from a pack. */
export function offBrandTag({ cuisineTags }: Pick<Food, 'cuisineTags'>): string | null {
  return cuisineTags.find((tag) => ![BRANDED_TAG, LIQUID_TAG, PACK_SIZED_TAG, PROPOSED_TAG].includes(tag)) ?? null;
}

function slugOfName(name: string): string {
  const folded = foldMarks(name);
  const slug = folded
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, LONGEST_SLUG);
  // Greek letters leave no trace in a slug, so without the hash all such packs would be one food.
  if (slug && !NON_LATIN_LETTER.test(folded)) return slug;
  return `${slug || 'pack'}-${idFromSlug(folded).slice(-HASH_LENGTH)}`;
}

function gramsOfRow(row: ShelfRow | null | undefined): number {
  return row && ['kg', 'l'].includes(unitOfRow(row)) ? Math.round(positiveOrZero(row.q) * 1000) : 0;
}

function lowerCased(...texts: (string | null)[]): string[] {
  return unique(texts.flatMap((text) => (text?.trim() ? [text.toLowerCase()] : [])));
}

/** With the shelf's row of the same product, the food takes the shelf's names and is tied to its prices. */
export function foodFromOffPack(pack: OffPack, shelfRow?: ShelfRow | null): Food {
  const { kcal100g, protein100g, carb100g, fat100g, sugarsG, satFatG, sodiumMg, fiberG } = pack;
  const { kind, nova, group, vegShare, drink } = pack;
  const slug = isBarcode(pack.barcode) ? pack.barcode : slugOfName(pack.nameEn);
  const { nameEn, nameEl } = shelfRow ? { nameEn: shelfRow.e || shelfRow.n, nameEl: shelfRow.n } : pack;
  const isLiquid = pack.liquid || pack.measure === 'ml';

  return {
    id: idFromSlug(`off-cache-${slug}`),
    source: 'off',
    externalId: offExternalId(slug),
    dataType: 'branded',
    nameEn,
    nameEl,
    aliases: [
      ...lowerCased(nameEn, nameEl, pack.nameEn, pack.nameEl, pack.brand, pack.barcode),
      ...(shelfRow ? [SHELF_ALIAS_PREFIX + shelfRow.id] : []),
    ],
    cuisineTags: [
      BRANDED_TAG,
      PACK_SIZED_TAG,
      ...lowerCased(pack.brand),
      ...(isLiquid ? [LIQUID_TAG] : []),
      ...(pack.proposed ? [PROPOSED_TAG] : []),
    ],
    kcal100g,
    protein100g,
    carb100g,
    fat100g,
    typicalPlatedGrams: positiveOrZero(pack.packGrams) || gramsOfRow(shelfRow) || null,
    micros: compactMicros({ sugarsG, satFatG, sodiumMg, fiberG }),
    ...(kind ? { kind } : {}),
    ...(nova ? { nova } : {}),
    ...(group ? { group } : {}),
    ...(vegShare ? { vegShare } : {}),
    ...(drink === undefined ? {} : { drink }),
  };
}

/** The food of a pack that was asked for by a code. That code finds it again, whatever form the pack's own has. */
export function packFood(pack: OffPack, code: string, shelfRow?: ShelfRow | null): Food {
  const food = foodFromOffPack({ ...pack, barcode: pack.barcode || code }, shelfRow);
  return { ...food, aliases: unique([...food.aliases, code]) };
}
