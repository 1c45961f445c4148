import { gramsFullOf } from '@/lib/catalog/macros';
import { visibleItems } from '@/lib/diary/items/itemList';
import type { Meal } from '@/lib/diary/records';
import { normalizeHint } from './hint';

interface AmendRequest {
  amend: { dishName: string | null; items: { name: string; grams: number }[]; note: string };
  promptVersion: string;
}

export function amendRequestBody(meal: Meal, note: string, promptVersion: string): AmendRequest {
  const items = visibleItems(meal).map((item) => ({
    name: item.label || item.labelEn || item.labelEl || 'food',
    grams: Math.round(gramsFullOf(item)),
  }));
  const dishName = meal.dishNameEl || meal.dishNameEn || null;
  return { amend: { dishName, items, note: normalizeHint(note) }, promptVersion };
}
