/*
 * Chooses a picture kind from the most certain source to the least: an item's record before the
 * words of its labels, a meal's dish names before its first item. Each step runs only when the one
 * before gives nothing, and "plate" ends the chain.
 */
import { kindFromRecord, kindFromWords } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { Meal, MealItem } from './records';

type NamedItem = Pick<MealItem, 'kind' | 'label' | 'labelEl' | 'labelEn' | 'rawModelLabel'>;

export function pictureKindFromItem(item: NamedItem): PictureKind {
  return kindFromRecord(item) ?? kindFromWords([item.label, item.labelEl, item.labelEn, item.rawModelLabel]) ?? 'plate';
}

export function pictureKindFromMeal(meal: Pick<Meal, 'dishNameEn' | 'dishNameEl' | 'items'>): PictureKind {
  const [firstItem] = meal.items;
  return kindFromWords([meal.dishNameEn, meal.dishNameEl]) ?? (firstItem ? pictureKindFromItem(firstItem) : 'plate');
}
