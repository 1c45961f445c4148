/*
 * Plays a one-finger drag against bare responder handlers, without a rendered view. Each spot
 * becomes an event with the touch history that `PanResponder` reads. The handlers are asked about
 * each move until they take the touch; from then on they receive the moves and finally the
 * release.
 */
import { act } from '@testing-library/react-native';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

type Spot = [dx: number, dy: number];

/** Slow enough that no drag is a flick. */
const STEP_MS = 1000;

function touchAt([x, y]: Spot, [previousX, previousY]: Spot, step: number): GestureResponderEvent {
  // `PanResponder` ignores touch data no newer than what it has already counted, so the time has
  // to grow with each step.
  const time = step * STEP_MS;
  const touch = {
    touchActive: true,
    currentPageX: x,
    currentPageY: y,
    currentTimeStamp: time,
    previousPageX: previousX,
    previousPageY: previousY,
  };
  const touchHistory = {
    touchBank: [touch],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
  };
  return Object.assign(Object.create(null), { touchHistory, nativeEvent: { touches: [touch] } });
}

/** Moves a finger through the spots and lifts it, offering each move to a view's handlers as React Native does. */
export function dragThrough(handlers: GestureResponderHandlers, ...path: Spot[]): void {
  act(() => {
    let event = touchAt([0, 0], [0, 0], 0);
    let taken = false;
    handlers.onStartShouldSetResponderCapture?.(event);

    for (const [step, spot] of path.entries()) {
      event = touchAt(spot, path[step - 1] ?? [0, 0], step + 1);
      if (!taken) {
        // In `PanResponder` this call updates `dx` and `dy`, so it has to come before the question
        // that judges them.
        handlers.onMoveShouldSetResponderCapture?.(event);
        taken = handlers.onMoveShouldSetResponder?.(event) ?? false;
        if (taken) handlers.onResponderGrant?.(event);
      }
      if (taken) handlers.onResponderMove?.(event);
    }
    // A drag that was never taken ends without a release.
    if (taken) handlers.onResponderRelease?.(event);
  });
}
