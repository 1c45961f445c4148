import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { Meal } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';

export const diaryKeys = {
  day: (date: LocalDate) => ['meals', date] as const,
  meal: (id: string) => ['meal', id] as const,
  range: (start: LocalDate, end: LocalDate) => ['meals-range', start, end] as const,
  recentDays: (limit: number) => ['days', limit] as const,
  history: (days: number) => ['history', days] as const,
};

const SINGLE_MEALS = ['meal'];
const DAY_LISTS = ['meals'];
const MEAL_LISTS = [DAY_LISTS, ['meals-range'], ['history']];
const ALL_LISTS = [...MEAL_LISTS, ['days']];

/** An invalidation restarts a later read, but joins a first one, which may have looked before the change. */
async function cancelFirstReads(queryClient: QueryClient, keys: readonly QueryKey[]): Promise<void> {
  await Promise.all(
    keys.map((queryKey) => queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data === undefined })),
  );
}

async function invalidateKeys(queryClient: QueryClient, keys: readonly QueryKey[]): Promise<void> {
  await cancelFirstReads(queryClient, keys);
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}

/** Resolves when the queries in use have been read again. */
export function invalidateDiary(queryClient: QueryClient, mealId?: string): Promise<void> {
  return invalidateKeys(queryClient, mealId ? [...ALL_LISTS, diaryKeys.meal(mealId)] : ALL_LISTS);
}

/** For what a sync has brought. A meal that is open may be among it, and an edit of its old copy would undo that. */
export function invalidateSynced(queryClient: QueryClient): Promise<void> {
  return invalidateKeys(queryClient, [...ALL_LISTS, SINGLE_MEALS]);
}

/** For a change that may have touched any meal. A download that is under way, such as the shelf's, is left to finish. */
export async function invalidateEverything(queryClient: QueryClient): Promise<void> {
  await cancelFirstReads(queryClient, [...ALL_LISTS, SINGLE_MEALS]);
  await queryClient.invalidateQueries();
}

export function mealInDayLists(queryClient: QueryClient, id: string): Meal | undefined {
  return queryClient
    .getQueriesData<Meal[]>({ queryKey: DAY_LISTS })
    .flatMap(([, meals = []]) => meals)
    .find((meal) => meal.id === id);
}

/** The meal as its screen has it. */
export function cachedMeal(queryClient: QueryClient, id: string): Meal | undefined {
  return queryClient.getQueryData<Meal | null>(diaryKeys.meal(id)) ?? mealInDayLists(queryClient, id);
}

/** Writing to a list marks it as fresh, so a list without the meal is left alone. */
function changeListsWith(
  queryClient: QueryClient,
  queryKey: string[],
  id: string,
  change: (meals: Meal[]) => Meal[],
): void {
  queryClient.setQueriesData<Meal[]>({ queryKey }, (meals) =>
    meals?.some((meal) => meal.id === id) ? change(meals) : undefined,
  );
}

/** Shows an edit at once, ahead of its write. */
export function patchMealInCache(queryClient: QueryClient, id: string, patch: Partial<Meal>): void {
  const patched = (meal: Meal) => (meal.id === id ? { ...meal, ...patch } : meal);
  queryClient.setQueryData<Meal | null>(diaryKeys.meal(id), (meal) => (meal ? patched(meal) : undefined));
  for (const queryKey of MEAL_LISTS) changeListsWith(queryClient, queryKey, id, (meals) => meals.map(patched));
}

export function dropMealFromCache(queryClient: QueryClient, id: string): void {
  changeListsWith(queryClient, DAY_LISTS, id, (meals) => meals.filter((meal) => meal.id !== id));
  // Removing a query tells its screens nothing, so they hear first that the meal is gone.
  queryClient.setQueryData(diaryKeys.meal(id), null);
  queryClient.removeQueries({ queryKey: diaryKeys.meal(id) });
}
