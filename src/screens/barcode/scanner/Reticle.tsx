/*
 * Draws the aiming frame over the camera picture: a dimmed surround, four corner marks and a line
 * that sweeps up and down. Everything is placed relative to the frame's box, so moving or resizing
 * the box carries the rest along. `found` tints the frame, while `sweeping` mounts the line,
 * unless reduced motion is on.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Box } from '@/platform/camera/barcodes/geometry';
import { cameraColors } from '@/ui/camera/cameraColors';
import { timing } from '@/ui/motion/animate';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { LIGHT } from '@/ui/theme/palettes';
import { radius, touches } from '@/ui/theme/tokens';

const SWEEP_MS = 1400;
const SWEEP_MARGIN = 6;
const SWEEP_THICKNESS = 2;
/** Past the edge of any screen. */
const FAR = 2000;
const MARK = 3;

/**
 * Four panels leave the frame itself clear. Those above and below also span the outer corners, and
 * those at the sides are only as tall as the frame, so no spot is shaded twice. They lie outside
 * the frame's bounds, so the frame must not clip its children.
 */
const SURROUND = {
  above: { left: -FAR, right: -FAR, bottom: '100%', height: FAR },
  below: { left: -FAR, right: -FAR, top: '100%', height: FAR },
  left: { top: 0, bottom: 0, right: '100%', width: FAR },
  right: { top: 0, bottom: 0, left: '100%', width: FAR },
} as const;

const CORNERS = {
  topLeft: { top: 0, left: 0, borderTopWidth: MARK, borderLeftWidth: MARK, borderTopLeftRadius: radius.xs },
  topRight: { top: 0, right: 0, borderTopWidth: MARK, borderRightWidth: MARK, borderTopRightRadius: radius.xs },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: MARK, borderLeftWidth: MARK, borderBottomLeftRadius: radius.xs },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: MARK,
    borderRightWidth: MARK,
    borderBottomRightRadius: radius.xs,
  },
} as const;

/**
 * Mounted only while sweeping, so the effect's cleanup is what ends the loop when a read pauses
 * the camera.
 */
function SweepLine({ height }: Pick<Box, 'height'>) {
  const sweep = useAnimatedValue(0);
  useEffect(() => {
    // The loop never finishes. If it counted as an interaction, work waiting on
    // `InteractionManager` would be held up.
    const to = (end: number) =>
      timing(sweep, end, SWEEP_MS, { easing: Easing.inOut(Easing.quad), isInteraction: false });
    const loop = Animated.loop(Animated.sequence([to(1), to(0)]));
    loop.start();
    return () => loop.stop();
  }, [sweep]);

  // The line's top edge stops short of the bottom by the margin and its own thickness: in a frame
  // 200 high it travels from 6 to 192 and ends at 194. In one lower than 14 the maximum keeps both
  // ends at 6, so the line rests instead of running backwards.
  const lowest = Math.max(SWEEP_MARGIN, height - SWEEP_MARGIN - SWEEP_THICKNESS);
  const translateY = sweep.interpolate({ inputRange: [0, 1], outputRange: [SWEEP_MARGIN, lowest] });
  return <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />;
}

interface ReticleProps {
  box: Box;
  found: boolean;
  sweeping: boolean;
}

/** The frame in which the barcode is held, with all around it dimmed. */
export function Reticle({ box: { x, y, width, height }, found, sweeping }: ReticleProps) {
  const isStill = useReducedMotion();
  return (
    <View style={[styles.frame, touches.none, { left: x, top: y, width, height }]}>
      {Object.entries(SURROUND).map(([side, place]) => (
        <View key={side} style={[styles.dim, place]} />
      ))}
      {found ? <View style={[StyleSheet.absoluteFill, styles.wash]} /> : null}
      {Object.entries(CORNERS).map(([corner, place]) => (
        <View key={corner} style={[styles.corner, place, found && styles.foundCorner]} />
      ))}
      {sweeping && !isStill ? <SweepLine height={height} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute' },
  dim: { position: 'absolute', backgroundColor: cameraColors.shade },
  wash: { borderRadius: radius.xs, opacity: 0.18, backgroundColor: LIGHT.sage },
  corner: { position: 'absolute', width: 26, height: 26, borderColor: cameraColors.text },
  foundCorner: { borderColor: LIGHT.sage },
  line: {
    height: SWEEP_THICKNESS,
    marginHorizontal: 10,
    opacity: 0.9,
    backgroundColor: cameraColors.text,
    boxShadow: `0px 0px 6px ${cameraColors.text}`,
  },
});
