/*
 * Places a round box by its middle point instead of its top left corner, and centres its children
 * in it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Point } from '@/lib/body/journey/trail';

interface DiscProps {
  centre: Point;
  /** From edge to edge. */
  size: number;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A circle in a picture. */
export function Disc({ centre: { x, y }, size, style, children }: DiscProps) {
  const radius = size / 2;
  // A centre of (60, 48) and a size of 76 give left 22, top 10 and a radius of 38.
  const place = { left: x - radius, top: y - radius, width: size, height: size, borderRadius: radius };
  return <View style={[styles.disc, place, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
