import { queryOptions } from '@tanstack/react-query';
import { analysisProgress, isStuckAnalyzing } from '@/lib/analysis/progress/analyzing';
import { canRetryAnalysis, settledStatus } from '@/lib/analysis/status';
import type { Meal } from '@/lib/meal/records';
import { SECOND_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { statusStamp } from '../stamps';
import { getRepository } from '../store/openRepository';
import { diaryKeys } from './cache';

/** Long enough that a screen doesn't read again what was read for it as it opened. Any change cuts it short. */
const FRESH_MS = 2 * SECOND_MS;

/** The diary is on the device. By default, a query would wait for a network. */
function diaryQuery<Data>(queryKey: readonly unknown[], queryFn: () => Promise<Data>) {
  return queryOptions({ queryKey, queryFn, networkMode: 'always', staleTime: FRESH_MS });
}

/** Shows a retry, which is not stored, and ends the wait of a meal whose reading was lost. */
async function settled(meal: Meal): Promise<Meal> {
  if (analysisProgress(meal.id) && canRetryAnalysis(meal)) return { ...meal, status: 'analyzing' };
  if (!isStuckAnalyzing(meal)) return meal;
  const stored = await getRepository().editMeal(
    meal.id,
    (current) => (isStuckAnalyzing(current) ? { status: settledStatus(current.items.length > 0) } : null),
    { stamp: statusStamp },
  );
  return stored ?? meal;
}

export function dayQuery(date: LocalDate) {
  return diaryQuery(diaryKeys.day(date), async () => {
    const meals = await getRepository().listMealsByDate(date);
    return Promise.all(meals.map(settled));
  });
}

export function mealQuery(id: string) {
  return diaryQuery(diaryKeys.meal(id), async () => {
    const meal = await getRepository().getMeal(id);
    return meal && settled(meal);
  });
}

export function rangeQuery(start: LocalDate, end: LocalDate) {
  return diaryQuery(diaryKeys.range(start, end), () => getRepository().listMealsInRange(start, end));
}

export function recentDaysQuery(limit: number) {
  return diaryQuery(diaryKeys.recentDays(limit), () => getRepository().listRecentDays(limit));
}

export function historyQuery(days: number) {
  return diaryQuery(diaryKeys.history(days), () => getRepository().listLoggedMeals(days));
}

export async function queuedMealIds(): Promise<string[]> {
  return getRepository().listQueuedMealIds();
}
