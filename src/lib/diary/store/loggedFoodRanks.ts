/*
 * Counts how many items of undeleted meals name each food and when it was last logged, finding
 * each item's meal through a map.
 */
import type { LoggedFoodRank, LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import type { MealFields, MealItem } from '@/lib/meal/records';

export function loggedFoodRanks(meals: readonly MealFields[], items: readonly MealItem[]): LoggedFoods {
  const timeOfMeal = new Map(meals.filter((meal) => !meal.deletedAt).map((meal) => [meal.id, meal.loggedAt]));
  const ranks = new Map<string, LoggedFoodRank>();
  for (const { foodId, mealId } of items) {
    const loggedAt = timeOfMeal.get(mealId);
    if (!foodId || loggedAt === undefined) continue;
    const rank = ranks.get(foodId) ?? { count: 0, lastLoggedAt: loggedAt };
    rank.count++;
    // Compared as text, which follows time only while both are written in the same ISO form.
    if (loggedAt > rank.lastLoggedAt) rank.lastLoggedAt = loggedAt;
    ranks.set(foodId, rank);
  }
  return ranks;
}
