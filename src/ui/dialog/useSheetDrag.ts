import { useMemo, useRef } from 'react';
import { type Animated, type LayoutChangeEvent, PanResponder } from 'react-native';
import { useLatest } from '@/lib/values/useLatest';
import { gestures } from '@/platform/input/gestures';
import { spring, timing } from '../motion/animate';

const DISMISS_TRAVEL = 90;
const FLICK_TRAVEL = 24;
/** In points per millisecond. */
const FLICK_SPEED = 0.8;

const SLIDE_AWAY_MS = 180;
const MIN_SLIDE_AWAY = 80;
const RETURN_SPRING = { friction: 9, tension: 110 };

/** Whether a drag, released after this much downward travel and at this speed, puts the sheet away. */
function dismissesSheet(travel: number, speed: number): boolean {
  return travel > DISMISS_TRAVEL || (travel > FLICK_TRAVEL && speed > FLICK_SPEED);
}

/** Lets a sheet be dragged down by its head. `measurePanel` is the panel's `onLayout`. */
export function useSheetDrag(drag: Animated.Value, visible: boolean, onClose: () => void) {
  const owner = useLatest({ visible, onClose });
  const panelHeight = useRef(0);

  const dragHandlers = useMemo(() => {
    const springBack = () => spring(drag, 0, RETURN_SPRING).start();

    function slideAway(travel: number) {
      const distance = Math.max(panelHeight.current, travel + MIN_SLIDE_AWAY);
      timing(drag, distance, SLIDE_AWAY_MS).start(({ finished }) => {
        // An owner that is busy may refuse to close.
        if (finished && owner.current.visible) springBack();
      });
      owner.current.onClose();
    }

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_event, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease(_event, { dy, vy }) {
        gestures.swallowNextClick();
        if (dismissesSheet(dy, vy)) slideAway(dy);
        else springBack();
      },
      onPanResponderTerminate: springBack,
    }).panHandlers;
  }, [drag]);

  function measurePanel(event: LayoutChangeEvent) {
    panelHeight.current = event.nativeEvent.layout.height;
  }

  return { dragHandlers, measurePanel };
}
