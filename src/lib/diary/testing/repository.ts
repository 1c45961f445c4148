import type { Meal } from '@/lib/meal/records';
import { connect } from '@/platform/database/database.fake';
import { holdRepository } from '../store/openRepository';
import type { MealRepository } from '../store/repository';
import { SqliteMealRepository } from '../store/sqlite/sqliteRepository';

/** Opens a diary on real SQLite, adds the meals to it, and makes it the one that `getRepository` gives. */
export async function openTestRepository(meals: readonly Meal[] = [], file?: string): Promise<MealRepository> {
  const repository = await SqliteMealRepository.open(connect(file));
  for (const meal of meals) await repository.createMeal(meal, meal.items);
  return holdRepository(repository);
}
