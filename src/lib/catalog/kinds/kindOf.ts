import type { Meal, MealItem } from '@/lib/diary/records';
import type { Food, FoodDataType } from '../food';
import { foldSearchText } from '../search/fold';
import { isKind, type PictureKind } from './pictureKind';
import { KIND_WORDS } from './tables/kindWords';
import { SLUG_KINDS } from './tables/slugKinds';
import { EARLY_TAG_KINDS, LATE_TAG_KINDS, type TagKinds } from './tables/tagKinds';

type NamedFood = Pick<Food, 'externalId' | 'kind' | 'cuisineTags' | 'nameEn' | 'nameEl' | 'aliases' | 'dataType'>;
type NamedItem = Pick<MealItem, 'kind' | 'label' | 'labelEl' | 'labelEn' | 'rawModelLabel'>;

const ORIGIN_PREFIX = /^[a-z]+:/;

const FALLBACK_KINDS: Partial<Record<FoodDataType, PictureKind>> = { branded: 'pack', ingredient: 'pantry' };

function fromSlug(externalId: string): PictureKind | undefined {
  return SLUG_KINDS.get(externalId) ?? SLUG_KINDS.get(externalId.replace(ORIGIN_PREFIX, ''));
}

function fromRecord({ kind }: { kind?: unknown }): PictureKind | undefined {
  return isKind(kind) ? kind : undefined;
}

function fromTags(table: TagKinds, tags: readonly string[]): PictureKind | undefined {
  return table.find(([tag]) => tags.includes(tag))?.[1];
}

function fromWords(names: readonly (string | null)[]): PictureKind | undefined {
  const folded = foldSearchText(names.join(' '));
  return KIND_WORDS.find(([, pattern]) => pattern.test(folded))?.[0];
}

export function pictureKindFromText(text: string): PictureKind {
  return fromWords([text]) ?? 'plate';
}

/** Not remembered: a caller that goes through a whole catalog keeps the answers itself. */
export function pictureKindFromFood(food: NamedFood): PictureKind {
  return (
    fromSlug(food.externalId) ??
    fromRecord(food) ??
    fromTags(EARLY_TAG_KINDS, food.cuisineTags) ??
    fromWords([food.nameEn, food.nameEl, ...food.aliases]) ??
    fromTags(LATE_TAG_KINDS, food.cuisineTags) ??
    FALLBACK_KINDS[food.dataType] ??
    'plate'
  );
}

export function pictureKindFromItem(item: NamedItem): PictureKind {
  return fromRecord(item) ?? fromWords([item.label, item.labelEl, item.labelEn, item.rawModelLabel]) ?? 'plate';
}

export function pictureKindFromMeal(meal: Pick<Meal, 'dishNameEn' | 'dishNameEl' | 'items'>): PictureKind {
  const [firstItem] = meal.items;
  return fromWords([meal.dishNameEn, meal.dishNameEl]) ?? (firstItem ? pictureKindFromItem(firstItem) : 'plate');
}

export function mealHasUserPhoto(photoUri: string | null | undefined): boolean {
  return Boolean(photoUri?.trim());
}
