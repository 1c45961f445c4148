import { gramsUserOf } from '@/lib/catalog/macros';
import { visibleItems } from '@/lib/diary/items/itemList';
import type { Meal } from '@/lib/diary/records';
import { normalizeHint } from './hint';

interface AmendRequest {
  amend: { dishName: string | null; items: { name: string; grams: number }[]; note: string };
  promptVersion: string;
}

/** The grams are those that were eaten, since a note speaks of these and not of the whole table. */
export function amendRequestBody(meal: Meal, note: string, promptVersion: string): AmendRequest {
  const items = visibleItems(meal).map((item) => ({
    name: item.label || item.labelEn || item.labelEl || 'food',
    grams: Math.round(gramsUserOf(item, meal.userPortion)),
  }));
  const dishName = meal.dishNameEl || meal.dishNameEn || null;
  return { amend: { dishName, items, note: normalizeHint(note) }, promptVersion };
}
