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

/** Turns a view with the fill, but only between these two shares of the circle. */
function turning(fill: Animated.Value, from: number, to: number) {
  const outputRange = [`${from * 360}deg`, `${to * 360}deg`];
  return { transform: [{ rotate: fill.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' }) }] };
}

/**
 * The arc is two half-rings, each turning into view in its own half of the square.
 * Unlike a stroke's length, a rotation can be animated off the script thread.
 */
export function EnergyRing({ fraction, color, children }: EnergyRingProps) {
  const fill = useFill(fraction);
  const opacity = fill.interpolate({ inputRange: [0, CAPS_SHOWN_FROM], outputRange: [0, 1], extrapolate: 'clamp' });

  const halfRing = (
    <View style={styles.leftHalf}>
      <View style={[styles.ring, { borderColor: color }]} />
    </View>
  );
  const cap = <View style={[styles.cap, { backgroundColor: color }]} />;

  return (
    <View style={styles.frame}>
      <View style={styles.ring} />
      <Animated.View style={[styles.square, { opacity }]}>
        <View style={[styles.leftHalf, { left: HALF }]}>
          <Animated.View style={[styles.square, { left: -HALF }, turning(fill, 0, 0.5)]}>{halfRing}</Animated.View>
        </View>
        <View style={styles.leftHalf}>
          <Animated.View style={[styles.square, turning(fill, 0.5, 1)]}>{halfRing}</Animated.View>
        </View>
        {cap}
        {/* Stops at the bottom, where the two halves leave a hairline on some screens. */}
        <Animated.View style={[styles.square, turning(fill, 0, 0.5)]}>{cap}</Animated.View>
        <Animated.View style={[styles.square, turning(fill, 0, 1)]}>{cap}</Animated.View>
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
