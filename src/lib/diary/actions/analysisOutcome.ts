import type { QueryClient } from '@tanstack/react-query';
import type { MealAnalysis } from '@/lib/analysis/mealAnalysis';
import { clearAnalyzing, markAnalyzing } from '@/lib/analysis/progress/analyzing';
import { fetchPhotoDataUrl } from '@/lib/cloud/photos';
import { ANALYSIS_VERSION } from '@/lib/config/constants';
import { renumbered } from '@/lib/meal/itemList';
import { eatenWhole } from '@/lib/meal/portioned';
import type { Meal, MealFields, MealItem, MealStatus } from '@/lib/meal/records';
import { itemsFromAnalysis } from '../items/buildItems';
import { fullPhotoDataUrl } from '../photos/mealPhotos';
import { invalidateDiary } from '../queries/cache';
import { type Stamper, statusStamp } from '../stamps';
import { getRepository } from '../store/openRepository';
import type { MealEdit } from '../store/repository';

// A reading takes seconds, and nothing locks its meal. So its outcome is worked out from the meal as it is by then.

/** Holds the meal's mark until the task has written its outcome, and then shows that outcome. */
export async function whileAnalyzing<Result>(
  mealId: string,
  queryClient: QueryClient,
  task: () => Promise<Result>,
): Promise<Result> {
  markAnalyzing(mealId);
  try {
    return await task();
  } finally {
    clearAnalyzing(mealId);
    await invalidateDiary(queryClient, mealId);
  }
}

/** The device's copy as a data URL, else the cloud's. Rejects when the download fails. */
export async function originalPhoto({ id, photoRemotePath }: MealFields): Promise<string | null> {
  return (await fullPhotoDataUrl(id)) ?? (photoRemotePath ? fetchPhotoDataUrl(photoRemotePath) : null);
}

/** A deletion can be undone, so a meal that was deleted meanwhile gets its outcome too. */
export async function writeOutcome(
  mealId: string,
  outcome: (meal: Meal) => MealEdit | null,
  stamp?: Stamper,
): Promise<void> {
  await getRepository().editMeal(mealId, outcome, { evenDeleted: true, stamp });
}

/** The answer replaces the items that the reading began with. Foods that the user chose meanwhile follow it. */
export function filledFrom(analysis: MealAnalysis, meal: Meal, itemsAtStart: readonly MealItem[] = []): MealEdit {
  const replacedIds = new Set(itemsAtStart.map((item) => item.id));
  const chosenMeanwhile = meal.items
    .filter((item) => item.rawModelLabel === null && !replacedIds.has(item.id))
    .map((item) => eatenWhole(item, analysis.suggestedUserPortion));
  return {
    items: renumbered([...itemsFromAnalysis(meal.id, analysis), ...chosenMeanwhile]),
    status: 'logged',
    userPortion: analysis.suggestedUserPortion,
    portionSource: analysis.portionSource,
    confidenceOverall: analysis.overallConfidence,
    dishNameEl: analysis.dishNameEl,
    dishNameEn: analysis.dishNameEn,
    servingContext: analysis.servingContext,
    portionRationale: analysis.portionRationale,
    hiddenCalorieWarnings: analysis.hiddenCalorieWarnings,
    analysisVersion: ANALYSIS_VERSION,
  };
}

/** Ends a reading that gave no answer. A meal with items counts towards its day all the same. */
export function endUnread(mealId: string, statusWhenEmpty: MealStatus): Promise<void> {
  function unread(meal: Meal): MealEdit | null {
    const status = meal.items.length > 0 ? 'logged' : statusWhenEmpty;
    return status === meal.status ? null : { status };
  }
  return writeOutcome(mealId, unread, statusStamp);
}
