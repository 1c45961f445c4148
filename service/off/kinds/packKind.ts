import type { OffPack } from '@/lib/barcode/lookup/offPack';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { DRINK_KINDS } from '@/lib/catalog/quality/tables/byKind';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { isBetween } from '@/lib/values/numbers';
import { CATEGORY_KINDS, WIDE_CATEGORY_KINDS } from './tables/categoryKinds';
import { DRINK_OF, LEAST_KCAL, MOST_CARBS, MOST_KCAL, SOLD_BY_VOLUME } from './tables/kindLimits';
import { PACK_WORDS } from './tables/packWords';

/** Per 100 g: sheep's milk is about the richest thing that is drunk by the glass. */
const MOST_DRINK_KCAL = 110;
/** A spirit is dense with alcohol, and a sweet that is named after one with sugar. */
const MOST_SPIRIT_CARBS = 5;
/** The parts of a name that tell what the product lacks, comes with, or is meant for. */
const ASIDES = / (?:χωρισ \S+|(?:με|σε|για|απο|with|in|for) .*)/g;

/** What a pack is called, and the open food database's tags for it. */
export interface PackWords {
  names: string[];
  categories?: string[];
}

type Values = Pick<OffPack, 'kcal100g' | 'carb100g' | 'liquid'>;

function tagged(table: typeof CATEGORY_KINDS, { categories = [] }: PackWords): PictureKind[] {
  return table.filter(([, tags]) => tags.some((tag) => categories.includes(tag))).map(([kind]) => kind);
}

function named({ names }: PackWords): PictureKind[] {
  const heads = names.map((name) => foldSearchText(name).replace(ASIDES, ''));
  return PACK_WORDS.filter(([, pattern]) => heads.some((head) => pattern.test(head))).map(([kind]) => kind);
}

/** What the words alone suggest, likeliest first. */
export function kindsSuggestedBy(words: PackWords): PictureKind[] {
  return [...tagged(CATEGORY_KINDS, words), ...named(words)];
}

function isTooDenseToDrink(kind: PictureKind, { kcal100g, carb100g, liquid }: Values): boolean {
  const isSpirit = kind === 'wine' && (liquid || carb100g <= MOST_SPIRIT_CARBS);
  return DRINK_KINDS.includes(kind) && kcal100g > MOST_DRINK_KCAL && !isSpirit;
}

function fitsValues(kind: PictureKind, { kcal100g, carb100g, liquid }: Values): boolean {
  return (
    (!liquid || DRINK_KINDS.includes(kind) || SOLD_BY_VOLUME.includes(kind)) &&
    isBetween(kcal100g, LEAST_KCAL.get(kind) ?? 0, MOST_KCAL.get(kind) ?? Infinity) &&
    carb100g <= (MOST_CARBS.get(kind) ?? Infinity)
  );
}

/** Every pack gets one, or the app would ask again at each scan. A word is only a guess, so its values must agree. */
export function packKindOf(words: PackWords, values: Values): PictureKind {
  const guessed = named(words)
    .map((kind) => (values.liquid && DRINK_OF[kind]) || kind)
    .filter((kind) => fitsValues(kind, values));
  const kinds = [...tagged(CATEGORY_KINDS, words), ...guessed, ...tagged(WIDE_CATEGORY_KINDS, words)];
  return kinds.find((kind) => !isTooDenseToDrink(kind, values)) ?? 'pack';
}
