import type { MonthKey } from '../../monthKeys';
import type { MealFields } from '../../records';
import { getRepository } from '../../store/openRepository';
import type { MonthSnapshot } from '../wire';
import { mergeSnapshots } from './merge';

/** One step of the repository: a meal written between the read and the replacement would be erased. */
export async function mergeMonthLocally(month: MonthKey, snapshot: MonthSnapshot): Promise<MealFields[]> {
  const { meals } = await getRepository().mergeMonth(month, (stored) => mergeSnapshots(stored, snapshot));
  return meals;
}
