/*
 * Draws a placeholder block that pulses, either through the platform's own pulse or through the
 * opacity that all blocks of the fallback share.
 */
import { useEffect, useRef } from 'react';
import { Animated, type DimensionValue, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { pulse } from '@/platform/page/pulse';
import { colors, radius, themed } from '../theme/tokens';
import { joinPulse, pulseOpacity } from './skeletonPulse';

interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export function Skeleton({ width = '100%', height = 14, style }: SkeletonProps) {
  const block = useRef<View>(null);
  // Runs after mounting, when the ref holds the view. If the platform declines, the function from
  // `joinPulse` becomes the cleanup, and the block leaves the shared loop on unmounting.
  useEffect(() => (pulse.start(block.current) ? undefined : joinPulse()), []);
  return <Animated.View ref={block} style={[styles.block, { width, height, opacity: pulseOpacity }, style]} />;
}

const styles = StyleSheet.create({
  block: { borderRadius: radius.sm, backgroundColor: themed(colors.paperSunken, colors.line) },
});
