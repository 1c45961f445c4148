/*
 * Folds its children away and back by animating one value between 1 (shown) and 0 (collapsed),
 * which drives both the opacity and a clipping height limit. The children stay mounted throughout,
 * so their state survives a collapse.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { timing } from '@/ui/motion/animate';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';

const DURATION_MS = 180;

interface CollapsingProps {
  collapsed: boolean;
  /** At least the content's height. */
  maxHeight: number;
  children: ReactNode;
}

export function Collapsing({ collapsed, maxHeight, children }: CollapsingProps) {
  const shown = useAnimatedValue(1);
  const duration = useReducedMotion() ? 0 : DURATION_MS;

  useEffect(() => {
    // The native driver can't animate maxHeight, a layout property, so this has to run in
    // JavaScript.
    const motion = timing(shown, collapsed ? 0 : 1, duration, { useNativeDriver: false });
    motion.start();
    return () => motion.stop();
  }, [shown, collapsed, duration]);

  // With a maxHeight of 200, a value of 0.5 limits the height to 100. Content taller than
  // maxHeight would stay cut off even when shown.
  const height = shown.interpolate({ inputRange: [0, 1], outputRange: [0, maxHeight] });
  return <Animated.View style={[styles.clip, { opacity: shown, maxHeight: height }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
});
