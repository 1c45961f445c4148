import { useEffect } from 'react';
import { Animated, type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, radius, themed } from '../theme/tokens';
import { joinPulse, pulseOpacity } from './skeletonPulse';

interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export function Skeleton({ width = '100%', height = 14, style }: SkeletonProps) {
  useEffect(joinPulse, []);
  return <Animated.View style={[styles.block, { width, height, opacity: pulseOpacity }, style]} />;
}

const styles = StyleSheet.create({
  block: { borderRadius: radius.sm, backgroundColor: themed(colors.paperSunken, colors.line) },
});
