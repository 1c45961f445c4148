import { useNavigation } from 'expo-router';
import type { BottomTabNavigationProp } from 'expo-router/js-tabs';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { localDateOf } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { foreground } from '@/platform/app/foreground';
import { useCapture } from '@/state/capture';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import { type DayTurning, useDayTurning } from './useDayTurning';

/** Someone who comes back on a new day finds today, unless they have chosen another day since midnight. */
function checkReturn(): void {
  const { turned, turnToday } = useCapture.getState();
  if (turned && turned.on !== localDateOf()) turnToday();
}

/** The Today tab's day, which comes back to today on a new day and at a press on the tab. */
export function useTabDay(): DayTurning {
  const navigation = useNavigation<BottomTabNavigationProp<Record<string, undefined>>>();
  const today = useToday();
  const turnedTo = useCapture((capture) => capture.turned?.to);
  const turning = useDayTurning(turnedTo ?? today, useCapture.getState().turnToday);

  const onTabPress = useEffectEvent(() => navigation.isFocused() && turning.turnTo(today));
  useEffect(() => navigation.addListener('tabPress', () => onTabPress()), [navigation]);

  useWhileFocused(
    useCallback(() => {
      checkReturn();
      return foreground.watch((active) => active && checkReturn());
    }, []),
  );

  return turning;
}
