import { useFocusEffect, useNavigation } from 'expo-router';
import type { BottomTabNavigationProp } from 'expo-router/js-tabs';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { dayOnReturn } from '@/lib/diary/days/turning';
import { type LocalDate, localDateOf } from '@/lib/time/localDate';
import { foreground } from '@/platform/app/foreground';
import { useCapture } from '@/state/capture';
import { type DayTurning, useDayTurning } from './useDayTurning';

/** The Today tab's day: the app's viewed day, which comes back to today on a new day and at a press on the tab. */
export function useTabDay(): DayTurning {
  const navigation = useNavigation<BottomTabNavigationProp<Record<string, undefined>>>();
  const viewedDate = useCapture((capture) => capture.viewedDate);
  const { setViewedDate } = useCapture.getState();
  const seenDay = useRef(localDateOf());
  const chosenOn = useRef<LocalDate | null>(null);

  const turning = useDayTurning(viewedDate || localDateOf(), (date) => {
    const today = localDateOf();
    chosenOn.current = date === today ? null : today;
    setViewedDate(date);
  });

  useEffect(() => {
    if (!viewedDate) setViewedDate(localDateOf());
  }, [viewedDate, setViewedDate]);

  const onTabPress = useEffectEvent(() => navigation.isFocused() && turning.turnTo(localDateOf()));
  useEffect(() => navigation.addListener('tabPress', () => onTabPress()), [navigation]);

  useFocusEffect(
    useCallback(() => {
      function checkReturn() {
        const today = localDateOf();
        const viewed = useCapture.getState().viewedDate;
        const day = dayOnReturn({ viewed, seenDay: seenDay.current, chosenOn: chosenOn.current, today });
        seenDay.current = today;
        if (day) setViewedDate(day);
      }
      checkReturn();
      return foreground.watch((active) => active && checkReturn());
    }, [setViewedDate]),
  );

  return turning;
}
