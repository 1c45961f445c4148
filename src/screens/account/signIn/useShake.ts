/*
 * Shakes a view sideways by driving an offset that the caller puts into its transform. With
 * reduced motion nothing moves.
 */
import { Animated } from 'react-native';
import { timing } from '@/ui/motion/animate';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';

/**
 * The last step is 0, so the view comes to rest where it began. Six steps of 55 ms take 330 ms.
 */
const OFFSETS = [10, -10, 7, -7, 3, 0];
const STEP_MS = 55;

export function useShake(): { offset: Animated.Value; start(): void } {
  const offset = useAnimatedValue(0);
  const reducedMotion = useReducedMotion();

  function start() {
    if (reducedMotion) return;
    offset.setValue(0);
    Animated.sequence(OFFSETS.map((to) => timing(offset, to, STEP_MS))).start();
  }

  return { offset, start };
}
