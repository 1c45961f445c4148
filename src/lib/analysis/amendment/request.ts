import { visibleItems } from '@/lib/meal/itemList';
import { gramsUserOf } from '@/lib/meal/macros';
import type { Meal } from '@/lib/meal/records';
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
