import type { PressableProps } from 'react-native';
import { lightPressFeedback } from '@/platform/device/haptics';
import { gestures } from '@/platform/input/gestures';

const HOLD_MS = 450;

/** Gives a pressable the app's long press, or none without a handler. */
export function longPressProps(handler?: () => void): Pick<PressableProps, 'delayLongPress' | 'onLongPress'> {
  if (!handler) return {};
  return {
    delayLongPress: HOLD_MS,
    onLongPress() {
      gestures.clearBrowserSelection();
      gestures.swallowNextClick();
      lightPressFeedback();
      handler();
    },
  };
}
