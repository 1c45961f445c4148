import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { radius, TRACK_COLOR } from '../../theme/tokens';
import { useFill } from './useFill';

export const RING_SIZE = 128;
const HALF = RING_SIZE / 2;
const STROKE = 14;
const CAPS_SHOWN_FROM = 0.004;

interface EnergyRingProps {
  fraction: number;
  color: string;
  children: ReactNode;
}

/**
 * The arc is two half-rings, each turning into view in its own half of the square.
 * Unlike a stroke's length, a rotation can be animated off the script thread.
 */
export function EnergyRing({ fraction, color, children }: EnergyRingProps) {
  const fill = useFill(fraction);
  const between = (from: number, to: number, outputRange: string[] | number[]) =>
    fill.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' });
  const turned = (from: number, to: number, outputRange: string[]) => ({
    transform: [{ rotate: between(from, to, outputRange) }],
  });

  const halfRing = (
    <View style={styles.leftHalf}>
      <View style={[styles.ring, { borderColor: color }]} />
    </View>
  );
  const cap = <View style={[styles.cap, { backgroundColor: color }]} />;

  return (
    <View style={styles.frame}>
      <View style={styles.ring} />
      <Animated.View style={[styles.square, { opacity: between(0, CAPS_SHOWN_FROM, [0, 1]) }]}>
        <View style={[styles.leftHalf, { left: HALF }]}>
          <Animated.View style={[styles.square, { left: -HALF }, turned(0, 0.5, ['0deg', '180deg'])]}>
            {halfRing}
          </Animated.View>
        </View>
        <View style={styles.leftHalf}>
          <Animated.View style={[styles.square, turned(0.5, 1, ['180deg', '360deg'])]}>{halfRing}</Animated.View>
        </View>
        {cap}
        {/* Stops at the bottom, where the two halves leave a hairline on some screens. */}
        <Animated.View style={[styles.square, turned(0, 0.5, ['0deg', '180deg'])]}>{cap}</Animated.View>
        <Animated.View style={[styles.square, turned(0, 1, ['0deg', '360deg'])]}>{cap}</Animated.View>
      </Animated.View>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const square = { position: 'absolute', top: 0, left: 0, width: RING_SIZE, height: RING_SIZE } as const;

const styles = StyleSheet.create({
  frame: { width: RING_SIZE, height: RING_SIZE, overflow: 'hidden' },
  square,
  ring: { ...square, borderWidth: STROKE, borderRadius: HALF, borderColor: TRACK_COLOR },
  leftHalf: { ...square, width: HALF, overflow: 'hidden' },
  cap: { position: 'absolute', left: HALF - STROKE / 2, width: STROKE, height: STROKE, borderRadius: radius.pill },
  middle: { ...square, alignItems: 'center', justifyContent: 'center', paddingHorizontal: STROKE },
});
