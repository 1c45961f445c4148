/*
 * Finds the picture kind of a food or of a plain text. For a food, the most exact source is asked
 * first and each miss falls through to a vaguer one, ending at 'plate', so a kind always comes
 * out. Plain text goes through the word table only, with the same last resort.
 */
import type { Food, FoodDataType } from '../food';
import { foldSearchText } from '../search/fold';
import { isKind, type PictureKind } from './pictureKind';
import { KIND_WORDS } from './tables/kindWords';
import { SLUG_KINDS } from './tables/slugKinds';
import { EARLY_TAG_KINDS, LATE_TAG_KINDS, type TagKinds } from './tables/tagKinds';

type NamedFood = Pick<Food, 'externalId' | 'kind' | 'cuisineTags' | 'nameEn' | 'nameEl' | 'aliases' | 'dataType'>;

const ORIGIN_PREFIX = /^[a-z]+:/;

const FALLBACK_KINDS: Partial<Record<FoodDataType, PictureKind>> = { branded: 'pack', ingredient: 'pantry' };

function fromSlug(externalId: string): PictureKind | undefined {
  // The full id is tried first, then the id without its origin: "staple:apple-raw" is also looked
  // up as "apple-raw".
  return SLUG_KINDS.get(externalId) ?? SLUG_KINDS.get(externalId.replace(ORIGIN_PREFIX, ''));
}

export function kindFromRecord({ kind }: { kind?: unknown }): PictureKind | undefined {
  // The value may be anything, such as a kind this build doesn't know; that counts as none, and
  // the search goes on.
  return isKind(kind) ? kind : undefined;
}

function fromTags(table: TagKinds, tags: readonly string[]): PictureKind | undefined {
  // The table's order decides between several tags, not the order in which the food lists them.
  return table.find(([tag]) => tags.includes(tag))?.[1];
}

export function kindFromWords(names: readonly (string | null)[]): PictureKind | undefined {
  // A null name joins as empty text. The patterns are written for folded text, so unfolded names
  // would miss.
  const folded = foldSearchText(names.join(' '));
  return KIND_WORDS.find(([, pattern]) => pattern.test(folded))?.[0];
}

export function pictureKindFromText(text: string): PictureKind {
  return kindFromWords([text]) ?? 'plate';
}

/** Not remembered: a caller that goes through a whole catalog keeps the answers itself. */
export function pictureKindFromFood(food: NamedFood): PictureKind {
  // Broad tags come after the names, so that a frozen food with the alias "tuna" is drawn as fish.
  return (
    fromSlug(food.externalId) ??
    kindFromRecord(food) ??
    fromTags(EARLY_TAG_KINDS, food.cuisineTags) ??
    kindFromWords([food.nameEn, food.nameEl, ...food.aliases]) ??
    fromTags(LATE_TAG_KINDS, food.cuisineTags) ??
    FALLBACK_KINDS[food.dataType] ??
    'plate'
  );
}

export function mealHasUserPhoto(photoUri: string | null | undefined): boolean {
  return Boolean(photoUri?.trim());
}
