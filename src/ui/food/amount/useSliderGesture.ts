import { useNavigation } from 'expo-router';
import { type RefObject, useState } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { type SliderScale, valueAt } from '@/lib/amounts/slider';
import { useLatest } from '@/lib/values/useLatest';
import { lightPressFeedback } from '@/platform/device/haptics';
import { sideDrag } from '../../swipe/sideDrag';

const DEAD_ZONE = 4;

export interface SliderControl {
  value: number;
  /** A preview, while the finger is down. */
  onChange: (value: number) => void;
  /** The chosen value, once a gesture. */
  onCommit: (value: number) => void;
  /** In place of the commit, when a drag is taken away and its start value has been put back. */
  onCancel?: () => void;
}

/**
 * The inner view holds a touch lightly, so that the page may still scroll, and takes it for a tap.
 * Once the touch moves sideways, the outer view takes it over and keeps it.
 */
interface SliderHandlers {
  inner: GestureResponderHandlers;
  outer: GestureResponderHandlers;
}

type Slider = SliderControl & { scale: SliderScale; allowSwipeBack(allowed: boolean): void };

function sliderHandlers(latest: RefObject<Slider>): SliderHandlers {
  let drag = { x: 0, from: 0, last: 0, moved: false };

  function moveBy(dx: number) {
    const { scale, onChange } = latest.current;
    const value = valueAt(drag.x + dx, scale);
    if (value === drag.last) return;
    if (scale.stops.includes(value)) lightPressFeedback();
    drag.last = value;
    onChange(value);
  }

  function release(dx: number) {
    moveBy(dx);
    latest.current.allowSwipeBack(true);
    latest.current.onCommit(drag.last);
  }

  const inner: GestureResponderHandlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant({ nativeEvent }) {
      const { value, allowSwipeBack } = latest.current;
      drag = { x: nativeEvent.locationX, from: value, last: value, moved: false };
      allowSwipeBack(false);
    },
    onResponderRelease: () => release(0),
    onResponderTerminate() {
      if (!drag.moved) latest.current.allowSwipeBack(true);
    },
  };

  const outer = sideDrag({
    takes(dx, dy) {
      drag.moved = Math.abs(dx) >= Math.max(DEAD_ZONE, Math.abs(dy));
      return drag.moved;
    },
    onMove: moveBy,
    onRelease: release,
    onCancel() {
      const { allowSwipeBack, onChange, onCancel } = latest.current;
      allowSwipeBack(true);
      if (drag.last !== drag.from) onChange(drag.from);
      onCancel?.();
    },
  });

  return { inner, outer };
}

export function useSliderGesture(control: SliderControl, scale: SliderScale): SliderHandlers {
  const navigation = useNavigation();
  const slider: Slider = {
    ...control,
    scale,
    allowSwipeBack: (gestureEnabled) => navigation.setOptions({ gestureEnabled }),
  };
  const latest = useLatest(slider);

  return useState(() => sliderHandlers(latest))[0];
}
