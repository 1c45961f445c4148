import type { StringTable } from '@/i18n/strings';
import type { Meal } from '@/lib/diary/records';

/** A dish goes by its Greek name in both languages. */
export function mealName(t: StringTable, { dishNameEl, dishNameEn, mealSlot }: Meal): string {
  return dishNameEl || dishNameEn || t.slot(mealSlot);
}
