import type { MealFields, MealItem } from '@/lib/diary/records';

export interface LoggedFoodRank {
  count: number;
  lastLoggedAt: string;
}

/** How often and how lately each food was logged, by food id. */
export type LoggedFoods = ReadonlyMap<string, LoggedFoodRank>;

export function loggedFoodRanks(meals: readonly MealFields[], items: readonly MealItem[]): LoggedFoods {
  const timeOfMeal = new Map(meals.filter((meal) => !meal.deletedAt).map((meal) => [meal.id, meal.loggedAt]));
  const ranks = new Map<string, LoggedFoodRank>();
  for (const { foodId, mealId } of items) {
    const loggedAt = timeOfMeal.get(mealId);
    if (!foodId || loggedAt === undefined) continue;
    const rank = ranks.get(foodId) ?? { count: 0, lastLoggedAt: loggedAt };
    rank.count++;
    if (loggedAt > rank.lastLoggedAt) rank.lastLoggedAt = loggedAt;
    ranks.set(foodId, rank);
  }
  return ranks;
}

/** A logged food before one never logged; then the later, then the more often logged. */
export function compareLogged(a: LoggedFoodRank | undefined, b: LoggedFoodRank | undefined): number {
  if (!a || !b) return Number(Boolean(b)) - Number(Boolean(a));
  if (a.lastLoggedAt === b.lastLoggedAt) return b.count - a.count;
  return a.lastLoggedAt > b.lastLoggedAt ? -1 : 1;
}
