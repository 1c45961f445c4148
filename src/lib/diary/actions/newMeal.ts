/*
 * Builds the record a meal starts with before its foods are known: status "analyzing", no names,
 * no confidence and an empty photo uri. The day comes from the caller, else from the capture
 * store's viewed day, else from now, and the meal belongs to the signed-in user or, without one,
 * to the local id.
 */
import { addDays } from 'date-fns/addDays';
import { guessSlotFromClock } from '@/lib/analysis/mealSlot';
import { ANALYSIS_VERSION, MODEL_ID } from '@/lib/config/constants';
import { createId } from '@/lib/ids/createId';
import type { MealFields } from '@/lib/meal/records';
import { LOCAL_USER_ID } from '@/lib/meal/records';
import { deviceTimeZone } from '@/lib/time/instant';
import { daysBetween, localDateOf } from '@/lib/time/localDate';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';

export interface LoggedMeal {
  mealId: string;
}

/** A meal of which nothing is known yet. On another day than today, it takes the present time of day. */
export function unreadMeal(
  now = new Date(),
  localDate = useCapture.getState().viewedDate || localDateOf(now),
): MealFields {
  // One stamp serves createdAt and updatedAt, and loggedAt alone is moved by whole calendar days.
  // With now at 14:20 on 10 March and a localDate of 8 March, it becomes 14:20 on 8 March.
  const stamp = now.toISOString();
  return {
    id: createId(),
    userId: useAccount.getState().user?.id ?? LOCAL_USER_ID,
    loggedAt: addDays(now, daysBetween(localDateOf(now), localDate)).toISOString(),
    localDate,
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
