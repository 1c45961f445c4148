import type { StringTable } from '@/i18n/strings';
import type { Meal } from '@/lib/meal/records';
import { formatTime } from '@/lib/time/format';
import { dotted } from '@/lib/values/text/dotted';

/** A dish goes by its Greek name in both languages. */
export function mealName(t: StringTable, { dishNameEl, dishNameEn, mealSlot }: Meal): string {
  return dishNameEl || dishNameEn || t.slot(mealSlot);
}

/** "Lunch · 14:05" */
export function slotAndTime(t: StringTable, { mealSlot, loggedAt }: Meal): string {
  return dotted(t.slot(mealSlot), formatTime(loggedAt));
}
