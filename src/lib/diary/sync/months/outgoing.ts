import { statusForCloud } from '@/lib/analysis/status';
import type { MealFields, MealItem } from '@/lib/meal/records';
import { chunk, compareText, groupBy } from '@/lib/values/lists';
import { monthKeyOf, splitByMonth } from '../../monthKeys';
import { MONTHS_PER_PUT, type MonthSnapshots } from '../wire';

/** The meals in groups of as many months as one request may hold, oldest first. */
export function inBatches(meals: MealFields[]): MealFields[][] {
  const months = [...groupBy(meals, monthKeyOf)].sort(([a], [b]) => compareText(a, b));
  return chunk(months, MONTHS_PER_PUT).map((batch) => batch.flatMap(([, ofMonth]) => ofMonth));
}

/** The meals with their items, and without what holds on this device only. */
export function outgoingMonths(meals: MealFields[], items: MealItem[]): MonthSnapshots {
  const filled = new Set(items.map((item) => item.mealId));
  const wireMeals = meals.map((meal) => ({
    ...meal,
    photoLocalUri: '',
    status: statusForCloud(meal, filled.has(meal.id)),
  }));
  return Object.fromEntries(splitByMonth(wireMeals, items));
}
