import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { dayOfParam } from '@/lib/diary/days/turning';
import { useCapture } from '@/state/capture';
import { type DayTurning, useDayTurning } from './useDayTurning';

/** The day of the `/day` route. It lives in the address, and is the app's viewed day for as long as it is open. */
export function useOpenedDay(): DayTurning {
  const day = dayOfParam(useLocalSearchParams().date);
  const [viewedBefore] = useState(() => useCapture.getState().viewedDate);

  // On every focus, since logging a photo sends the viewed day back to today.
  useFocusEffect(useCallback(() => useCapture.getState().setViewedDate(day), [day]));
  useEffect(() => () => useCapture.getState().setViewedDate(viewedBefore), [viewedBefore]);

  return useDayTurning(day, (date) => router.setParams({ date }));
}
