/*
 * Turns a downward drag into an offset for the viewer and an opacity for what surrounds the photo.
 * The capture check decides whether a drag is a pull, the moves write the offset, and the release
 * either slides the viewer away and closes it or springs it back. The opacity is derived from the
 * offset and needs no updates of its own.
 */
import { useMemo } from 'react';
import { PanResponder, useWindowDimensions } from 'react-native';
import { isPullDown, pullCloses } from '@/lib/diary/photos/zoom/pullToClose';
import { useLatest } from '@/lib/values/useLatest';
import { gestures } from '@/platform/input/gestures';
import { spring, timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { AT_REST_MS } from '@/ui/swipe/sideDrag';

const SLIDE_AWAY_MS = 180;
const RETURN_SPRING = { speed: 18, bounciness: 0 };
/**
 * In a window 800 high the fade is complete after a pull of 480.
 */
const FADED_AT_WINDOW_SHARE = 0.6;

/** Lets a finger or the mouse pull the viewer down. `opacity` fades with the pull. */
export function usePullToClose(enabled: boolean, onClose: () => void) {
  const { height } = useWindowDimensions();
  const offset = useAnimatedValue(0);
  // The responder is built once, so it reads the current values from this ref instead of the ones
  // it was created with.
  const owner = useLatest({ enabled, onClose, height });

  const handlers = useMemo(() => {
    // The responder counts from where it took over, not from where the touch began.
    let lead = 0;
    let movedAt = 0;

    function endPull(distance: number, speed: number) {
      if (owner.current.enabled && pullCloses(distance, speed)) {
        // `onClose` waits for the slide to end. If something interrupts the slide, `finished` is
        // false and the viewer stays open.
        timing(offset, owner.current.height, SLIDE_AWAY_MS).start(
          ({ finished }) => finished && owner.current.onClose(),
        );
      } else {
        spring(offset, 0, RETURN_SPRING).start();
      }
    }

    return PanResponder.create({
      onMoveShouldSetPanResponderCapture(_event, { dx, dy, numberActiveTouches }) {
        // Noted at each check, so it holds the distance covered before the takeover: a lead of 12
        // and a later `dy` of 30 give an offset of 42.
        lead = dy;
        return owner.current.enabled && numberActiveTouches === 1 && isPullDown(dx, dy);
      },
      onPanResponderMove(_event, { dy }) {
        movedAt = Date.now();
        // Dragging back above the starting point leaves the viewer at 0.
        offset.setValue(Math.max(0, lead + dy));
      },
      onPanResponderRelease(_event, { dy, vy }) {
        gestures.swallowNextClick();
        // `vy` keeps the speed of the last move, so a finger that rested before lifting would
        // still seem fast. After `AT_REST_MS` without a move, the speed counts as 0.
        endPull(lead + dy, Date.now() - movedAt < AT_REST_MS ? vy : 0);
      },
      onPanResponderTerminate: () => endPull(0, 0),
    }).panHandlers;
  }, [offset]);

  const opacity = useMemo(
    () =>
      offset.interpolate({
        inputRange: [0, height * FADED_AT_WINDOW_SHARE],
        outputRange: [1, 0],
        extrapolate: 'clamp',
      }),
    [offset, height],
  );

  return { handlers, offset, opacity };
}
