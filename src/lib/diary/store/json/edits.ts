import type { DiaryRows, MealFields, MealItem } from '@/lib/meal/records';
import type { MealEdit } from '../repository';

// None of these changes the diary that it is given. An edit that has nothing to do returns that same diary.

/** The meals that pass the test, with their items. */
export function selected(diary: DiaryRows, test: (meal: MealFields) => boolean): DiaryRows {
  const meals = diary.meals.filter(test);
  const ids = new Set(meals.map((meal) => meal.id));
  return { meals, items: diary.items.filter((item) => ids.has(item.mealId)) };
}

export function without(diary: DiaryRows, mealIds: readonly string[]): DiaryRows {
  const ids = new Set(mealIds);
  return ids.size > 0 ? selected(diary, (meal) => !ids.has(meal.id)) : diary;
}

/** A meal that was read has its items inside it, and they must not be stored twice. */
function ownFields({ items: _items, ...fields }: MealFields & { items?: unknown }): MealFields {
  return fields;
}

export function added(diary: DiaryRows, meals: readonly MealFields[], items: readonly MealItem[]): DiaryRows {
  return { meals: [...diary.meals, ...meals.map(ownFields)], items: [...diary.items, ...items] };
}

export function edited(diary: DiaryRows, id: string, { items, ...patch }: MealEdit & Partial<MealFields>): DiaryRows {
  if (!diary.meals.some((meal) => meal.id === id)) return diary;
  const defined = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined));
  return {
    meals: diary.meals.map((meal) => (meal.id === id ? { ...meal, ...defined } : meal)),
    items: items ? [...diary.items.filter((item) => item.mealId !== id), ...items] : diary.items,
  };
}
