import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import type { Animated } from 'react-native';
import { AT_REST, spring } from './animate';
import { useReducedMotion } from './reducedMotion';
import { useAnimatedValue } from './useAnimatedValue';

export const SLIDE = 48;
/** For a part of a page that changes while the rest stands still. */
export const SLIDE_PART = 24;

const FAINTEST_OPACITY = 0.55;
const FAINTEST_AT_DISTANCES = 1.25;

/** -1 is the left, the earlier side; 1 is the right, the later side. */
export type Direction = -1 | 1;

export function settleSlide(shift: Animated.Value): void {
  spring(shift, 0, { speed: 24, bounciness: 0, ...AT_REST }).start();
}

/** Slides content in when its key changes, from the side that `arriveFrom` announced. Without that, nothing moves. */
export function useSlideIn(key: string | number, distance = SLIDE) {
  const shift = useAnimatedValue(0);
  const reducedMotion = useReducedMotion();
  const shownKey = useRef(key);
  const announced = useRef<Direction | null>(null);

  useLayoutEffect(() => {
    if (shownKey.current === key) return;
    const direction = announced.current;
    shownKey.current = key;
    announced.current = null;
    if (direction === null) return;
    shift.setValue(reducedMotion ? 0 : direction * distance);
    if (!reducedMotion) settleSlide(shift);
  }, [key, distance, reducedMotion, shift]);

  const style = useMemo(() => {
    const reach = distance * FAINTEST_AT_DISTANCES;
    const opacity = shift.interpolate({
      inputRange: [-reach, 0, reach],
      outputRange: [FAINTEST_OPACITY, 1, FAINTEST_OPACITY],
      extrapolate: 'clamp',
    });
    return { opacity, transform: [{ translateX: shift }] };
  }, [distance, shift]);

  const arriveFrom = useCallback((direction: Direction) => {
    announced.current = direction;
  }, []);

  return { shift, style, arriveFrom };
}
