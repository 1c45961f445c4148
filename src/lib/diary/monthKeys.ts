import type { DiaryRows, MealFields, MealItem } from '@/lib/meal/records';
import { groupBy } from '@/lib/values/lists';

/** A diary month, as "yyyy-MM". */
export type MonthKey = string;

/** Files the meals that have neither a usable day nor a usable logging time. */
const UNKNOWN_MONTH = '0000-00';

export function isMonthKey(value: unknown): value is MonthKey {
  return typeof value === 'string' && /^\d{4}-\d{2}$/.test(value);
}

export function monthKeyOf({ localDate, loggedAt }: Partial<Pick<MealFields, 'localDate' | 'loggedAt'>>): MonthKey {
  return [localDate, loggedAt].map((date) => date?.slice(0, 7)).find(isMonthKey) ?? UNKNOWN_MONTH;
}

/** An item goes with its meal, and is left out when its meal isn't given. */
export function splitByMonth(meals: readonly MealFields[], items: readonly MealItem[]): Map<MonthKey, DiaryRows> {
  const monthOfMeal = new Map(meals.map((meal) => [meal.id, monthKeyOf(meal)]));
  const itemsByMonth = groupBy(items, (item) => monthOfMeal.get(item.mealId));
  const months = new Map<MonthKey, DiaryRows>();
  for (const [month, mealsOfMonth] of groupBy(meals, monthKeyOf)) {
    months.set(month, { meals: mealsOfMonth, items: itemsByMonth.get(month) ?? [] });
  }
  return months;
}
