import { type GestureResponderHandlers, PanResponder } from 'react-native';
import { SECOND_MS } from '@/lib/time/instant';
import { gestures } from '@/platform/input/gestures';

/** A finger that has rested this long lets go without speed, however fast it moved before. */
export const AT_REST_MS = 100;

/** Distances are in points from where the touch began, positive to the right and downwards. */
export interface SideDrag {
  /** Whether the movement so far makes this a drag. */
  takes(dx: number, dy: number): boolean;
  /** Whether the touch is lost to something else, whatever it does from here on. */
  givesUp?(dx: number, dy: number): boolean;
  onStart?(): void;
  onMove?(dx: number): void;
  /** The speed is in points a second. */
  onRelease(dx: number, vx: number): void;
  onCancel?(): void;
}

/** The handlers of a view that is dragged sideways, by finger or mouse. Its style needs `gestures.sideDragSurface`. */
export function sideDrag(drag: SideDrag): GestureResponderHandlers {
  let lost = false;
  let movedAt = 0;
  // The responder counts from where it took over, not from where the touch began.
  let lead = 0;

  function follow(dx: number) {
    movedAt = Date.now();
    drag.onMove?.(lead + dx);
  }

  return PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      lost = false;
      return false;
    },
    onMoveShouldSetPanResponder(_event, { dx, dy }) {
      lead = dx;
      lost ||= drag.givesUp?.(dx, dy) ?? false;
      return !lost && drag.takes(dx, dy);
    },
    onPanResponderGrant() {
      drag.onStart?.();
      follow(0);
    },
    onPanResponderMove: (_event, { dx }) => follow(dx),
    onPanResponderRelease(_event, { dx, vx }) {
      gestures.swallowNextClick();
      const atRest = Date.now() - movedAt >= AT_REST_MS;
      drag.onRelease(lead + dx, atRest ? 0 : vx * SECOND_MS);
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderTerminate: () => drag.onCancel?.(),
  }).panHandlers;
}
