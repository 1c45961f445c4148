import { statusForCloud } from '@/lib/analysis/status';
import { chunk, compareText } from '@/lib/values/lists';
import { monthKeyOf, splitByMonth } from '../../monthKeys';
import type { DiaryRows, MealFields, MealItem } from '../../records';
import { dirtyMeals, expiredPushedTombstones } from '../dirty';
import { MONTHS_PER_PUT, type MonthSnapshots } from '../wire';

interface Outgoing {
  /** The months of each request, oldest first. */
  batches: MonthSnapshots[];
  /** Not sent, but their months are: the cloud's answer may yet bring one back to life. */
  tombstones: MealFields[];
}

export function gatherOutgoing({ meals, items }: DiaryRows, cursor: string | null): Outgoing {
  const tombstones = expiredPushedTombstones(meals, cursor);
  const wireMeals = settleForCloud(stripLocalPhotos(dirtyMeals(meals, cursor)), items);
  const months = splitByMonth(wireMeals, items);
  for (const key of tombstones.map(monthKeyOf)) {
    if (!months.has(key)) months.set(key, { meals: [], items: [] });
  }
  const oldestFirst = [...months].sort(([a], [b]) => compareText(a, b));
  return { batches: chunk(oldestFirst, MONTHS_PER_PUT).map((batch) => Object.fromEntries(batch)), tombstones };
}

function stripLocalPhotos(meals: MealFields[]): MealFields[] {
  return meals.map((meal) => ({ ...meal, photoLocalUri: '' }));
}

function settleForCloud(meals: MealFields[], items: MealItem[]): MealFields[] {
  const filled = new Set(items.map((item) => item.mealId));
  return meals.map((meal) => ({ ...meal, status: statusForCloud(meal, filled.has(meal.id)) }));
}
