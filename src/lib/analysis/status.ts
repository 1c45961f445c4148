import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { Meal, MealFields, MealStatus } from '@/lib/meal/records';
import { DESCRIPTION_MIN } from './description';

export type AnalysisSourceKind = 'photo' | 'description';

type HasStatus = Pick<MealFields, 'status'>;
type HasSource = Pick<MealFields, 'photoLocalUri' | 'photoRemotePath' | 'notes'>;

/** A reading less confident than this asks to be checked. */
export const SURE_FROM = 0.45;

export function isQueued({ status }: HasStatus): boolean {
  return status === 'queued';
}

export function isUnidentified({ status }: HasStatus): boolean {
  return status === 'needs_manual' || status === 'failed';
}

export function needsCheck({ status, confidenceOverall }: HasStatus & Pick<MealFields, 'confidenceOverall'>): boolean {
  return status === 'logged' && (confidenceOverall ?? 1) < SURE_FROM;
}

/** What a meal could be read from again. */
export function analysisSourceKind(meal: HasSource): AnalysisSourceKind | null {
  if (mealHasPhoto(meal)) return 'photo';
  return (meal.notes ?? '').trim().length >= DESCRIPTION_MIN ? 'description' : null;
}

/** Whether its foods were taken off by hand: it was read before, or never had to be. */
export function wasEmptied(meal: HasStatus & HasSource & Pick<Meal, 'items' | 'modelId'>): boolean {
  const needsNoReading = meal.modelId !== null || analysisSourceKind(meal) === null;
  return isUnidentified(meal) && meal.items.length === 0 && needsNoReading;
}

export function canRetryAnalysis(meal: HasStatus & HasSource & Pick<Meal, 'items'>): boolean {
  return (isQueued(meal) || isUnidentified(meal)) && meal.items.length === 0 && analysisSourceKind(meal) !== null;
}

/** The status of a meal that no reading will fill any further. */
export function settledStatus(hasItems: boolean): MealStatus {
  return hasItems ? 'logged' : 'needs_manual';
}

/** A reading runs on one device only, so no other device may see a meal that waits for one. */
export function statusForCloud({ status }: HasStatus, hasItems: boolean): MealStatus {
  return status === 'analyzing' ? settledStatus(hasItems) : status;
}
