/*
 * Fills in the gesture port for the phone, where the browser workarounds do nothing and only stray
 * taps need handling. Press-in judges a tap against the last accepted one, and the press that
 * follows is dropped if it was stray. Both variables are shared by all wrapped controls, since the
 * two taps land on different ones.
 */
import type { GestureResponderEvent } from 'react-native';
import { isStrayTap, NO_TAP } from './doubleTap';
import type { Gestures } from './gestures.port';

let pressed = NO_TAP;
let isStray = false;

function noteTap({ currentTarget, nativeEvent }: GestureResponderEvent): void {
  const tap = { control: currentTarget, at: nativeEvent.timestamp, x: nativeEvent.pageX, y: nativeEvent.pageY };
  isStray = isStrayTap(pressed, tap);
  // A stray tap does not become the new reference, so further quick taps are still measured from
  // the first one.
  if (!isStray) pressed = tap;
}

export const gestures: Gestures = {
  clearBrowserSelection() {},
  preventGestureDefault() {},
  swallowNextClick() {},
  ignoreStrayTap: ({ onPress, onPressIn }) => ({
    onPressIn(event) {
      noteTap(event);
      onPressIn?.(event);
    },
    onPress(event) {
      if (!isStray) onPress?.(event);
      // What a screen reader presses next has no tap.
      isStray = false;
    },
  }),
  lockBackgroundScroll: () => () => {},
  arrowKeys: () => ({}),
  selectsTextOnFocus: { selectTextOnFocus: true },
  focusStaysIn: () => false,
  ignoresHitSlop: false,
};
