import { guessSlotFromClock } from '@/lib/analysis/mealSlot';
import { ANALYSIS_VERSION, MODEL_ID } from '@/lib/config/constants';
import { createId } from '@/lib/ids/createId';
import { deviceTimeZone } from '@/lib/time/instant';
import { localDateOf } from '@/lib/time/localDate';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';
import type { MealFields } from '../records';
import { LOCAL_USER_ID } from '../records';

export interface LoggedMeal {
  mealId: string;
}

/** A meal on the day that the diary shows, of which nothing is known yet. */
export function unreadMeal(now = new Date()): MealFields {
  const stamp = now.toISOString();
  return {
    id: createId(),
    userId: useAccount.getState().user?.id ?? LOCAL_USER_ID,
    loggedAt: stamp,
    localDate: useCapture.getState().viewedDate || localDateOf(now),
    timezone: deviceTimeZone(),
    mealSlot: guessSlotFromClock(now),
    status: 'analyzing',
    photoLocalUri: '',
    photoRemotePath: null,
    userPortion: 1,
    portionSource: 'assumed_full',
    notes: null,
    modelId: MODEL_ID,
    analysisVersion: ANALYSIS_VERSION,
    confidenceOverall: null,
    autoSaved: true,
    userEditedAt: null,
    deletedAt: null,
    createdAt: stamp,
    updatedAt: stamp,
    dishNameEl: null,
    dishNameEn: null,
    servingContext: null,
    portionRationale: null,
    hiddenCalorieWarnings: [],
  };
}
