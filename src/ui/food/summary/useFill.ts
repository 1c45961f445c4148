import { useCallback, useEffect, useRef } from 'react';
import { type Animated, Easing } from 'react-native';
import { clamp, positiveOrZero } from '@/lib/values/numbers';
import { useLatest } from '@/lib/values/useLatest';
import { timing } from '../../motion/animate';
import { prefersReducedMotion } from '../../motion/reducedMotion';
import { useAnimatedValue } from '../../motion/useAnimatedValue';
import { useWhileFocused } from '../../page/useWhileFocused';

const FIRST_FILL = { ms: 900, delayMs: 300 };
const CHANGE_MS = 380;
// As an interaction, a fill would hold back whatever waits for an idle moment.
const CURVE = { easing: Easing.out(Easing.cubic), isInteraction: false };

/** Follows a fraction from 0 to 1: slowly and after `delayMs` when it first fills, quickly from then on. */
export function useFill(fraction: number, delayMs = 0): Animated.Value {
  const fill = useAnimatedValue(0);
  const hasFilled = useRef(false);
  const target = clamp(positiveOrZero(fraction), 0, 1);
  const latestTarget = useLatest(target);

  useEffect(() => {
    let isCurrent = true;
    let animation: Animated.CompositeAnimation | undefined;

    function move(reducedMotion: boolean) {
      if (reducedMotion) return fill.setValue(target);
      // The slow first fill is saved for the first value that shows.
      if (!hasFilled.current && target === 0) return;
      animation = hasFilled.current
        ? timing(fill, target, CHANGE_MS, CURVE)
        : timing(fill, target, FIRST_FILL.ms, { ...CURVE, delay: FIRST_FILL.delayMs + delayMs });
      hasFilled.current = true;
      animation.start();
    }

    void prefersReducedMotion().then((reduced) => isCurrent && move(reduced));
    return () => {
      isCurrent = false;
      animation?.stop();
    };
  }, [fill, target, delayMs]);

  // Beneath another screen nobody sees it fill, and in a browser every frame would hold that screen up.
  useWhileFocused(useCallback(() => () => fill.setValue(latestTarget.current), [fill]));

  return fill;
}
