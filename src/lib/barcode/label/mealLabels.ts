import type { QueryClient } from '@tanstack/react-query';
import type { Food } from '@/lib/catalog/food';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { pkIdOf } from '@/lib/catalog/shelf/pkId';
import { isTypicalTable } from '@/lib/catalog/shelf/typicalTable';
import { announceChange } from '@/lib/diary/actions/announce';
import { logFoodAsMeal } from '@/lib/diary/actions/logFoods';
import type { LoggedMeal } from '@/lib/diary/actions/newMeal';
import { noteLabelFound } from '@/lib/diary/items/foundLabels';
import type { NutritionTable } from '@/lib/diary/items/nutritionTable';
import { tableOfFood } from '@/lib/diary/items/nutritionTable';
import { getRepository } from '@/lib/diary/store/openRepository';
import { adoptLabel } from '@/lib/prices/label/adoptLabel';
import { fetchRealLabel } from '@/lib/prices/label/fetchRealLabel';
import { withRealLabel } from '@/lib/prices/label/realLabel';

/** Changes the meal's items of this food that still carry the table `from`, and answers whether there were any. */
async function relabel(mealId: string, from: NutritionTable, labelled: Food, queryClient: QueryClient) {
  const to = { ...tableOfFood(labelled), fiberGPer100g: labelled.micros.fiberG, micros: labelled.micros };
  noteLabelFound(mealId, labelled.id, from, to);
  try {
    const changed = await getRepository().relabelItem(mealId, labelled.id, from, to);
    if (changed) await announceChange(mealId, queryClient);
    return changed;
  } catch (failure) {
    console.warn('label not put on the meal', failure);
    return false;
  }
}

/** Gives a shelf product that was logged with typical values its real label, if the service has one. Never rejects. */
export async function fillInRealLabel(mealId: string, food: Food, queryClient: QueryClient): Promise<void> {
  const rowId = pkIdOf(food);
  if (!rowId || !isTypicalTable(food)) return;

  // Taken now, because adopting the label changes the catalog's record in place.
  const typical = tableOfFood(food);
  const label = await fetchRealLabel(rowId).catch(() => null);
  if (label?.status !== 'found') return;
  await relabel(mealId, typical, adoptLabel(queryClient, rowId, food, label.t), queryClient);
}

/** Logs a food that may be a shelf product. Its real label follows in the background. */
export async function logProduct(food: Food, queryClient: QueryClient, grams?: number): Promise<LoggedMeal> {
  const logged = await logFoodAsMeal(food, queryClient, grams);
  void fillInRealLabel(logged.mealId, food, queryClient);
  return logged;
}

/** Answers whether the meal held the food. */
export async function putTableOnMeal(
  mealId: string,
  food: Food,
  table: LabelTable,
  queryClient: QueryClient,
): Promise<boolean> {
  const meal = await getRepository()
    .getMeal(mealId)
    .catch(() => null);
  const item = meal?.items.find(({ foodId }) => foodId === food.id);
  return item ? relabel(mealId, item, withRealLabel(food, table), queryClient) : false;
}
