/*
 * Plays one burst of confetti over its parent and then reports that it is done. Mounting the burst
 * starts it: the overlay is measured first, then a single animated value runs from 0 to 1 and
 * drives the position, spin and opacity of all pieces. With reduced motion no flight starts and
 * the end is reported at once.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Animated, Easing, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { type ConfettiPiece, confettiPieces } from '@/lib/body/journey/confettiPieces';
import { timing } from '@/ui/motion/animate';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { colors, radius, touches } from '@/ui/theme/tokens';

const FLIGHT_MS = 2400;
const TINTS = [colors.olive, colors.gold, colors.clay, colors.oliveMid, colors.goldSoft];
/**
 * Made once when the module loads, so each burst uses the same pieces and renders don't reshuffle
 * them.
 */
const PIECES = confettiPieces();

type Box = Pick<LayoutRectangle, 'width' | 'height'>;

interface ConfettiProps {
  play: boolean;
  /** At the end of the flight, or at once when motion is reduced. */
  onDone: () => void;
}

/** Bursts over the card that holds it. */
export function Confetti({ play, onDone }: ConfettiProps) {
  // Unmounting between bursts gives each one a fresh animated value and a fresh measurement.
  return play ? <Burst onDone={onDone} /> : null;
}

function Burst({ onDone }: Pick<ConfettiProps, 'onDone'>) {
  const [box, setBox] = useState<Box>({ width: 0, height: 0 });
  const flight = useAnimatedValue(0);
  // Lets the parent pass a new onDone on each render without restarting the flight.
  const finish = useEffectEvent(onDone);
  // Rebuilt only when the box changes. Frames of the flight move through the animated value and
  // need no render.
  const styled = useMemo(() => PIECES.map((piece, key) => ({ key, style: flying(piece, flight, box) })), [flight, box]);

  useEffect(() => {
    // Nothing is measured yet on the first run. The effect runs again once the layout gives a
    // width.
    if (box.width === 0) return;
    // The motion setting is answered later, so this keeps a burst that has been taken away in the
    // meantime from starting or reporting.
    let wanted = true;
    const animation = timing(flight, 1, FLIGHT_MS, { easing: Easing.out(Easing.quad) });
    void prefersReducedMotion().then((reduced) => {
      if (!wanted) return;
      if (reduced) finish();
      else animation.start(({ finished }) => finished && finish());
    });
    // Stopping ends the animation with finished false, so a flight cut short doesn't call onDone.
    return () => {
      wanted = false;
      animation.stop();
    };
  }, [flight, box.width]);

  return (
    <View
      aria-hidden
      style={[StyleSheet.absoluteFill, styles.overlay, touches.none]}
      onLayout={(event) => setBox(event.nativeEvent.layout)}
      testID="confetti"
    >
      {box.width > 0 ? styled.map(({ key, style }) => <Animated.View key={key} style={style} />) : null}
    </View>
  );
}

/**
 * Places a piece at the centre of the box, 55% down, and lets the flight move it from there. In a
 * box 300 wide, a piece of size 10 starts at left 145, and a side of 0.5 carries it 150 to the
 * right. It fades in over the first 5% of the flight value and out over the last quarter.
 */
function flying({ side, rise, fall, spin, size, tint, round }: ConfettiPiece, flight: Animated.Value, box: Box) {
  const { width, height } = box;
  // Offsets from the start, where negative is up. With a height of 200, a rise of 0.5 and a fall
  // of 0.4, the piece climbs to -100 at flight value 0.3 and ends at 80.
  const heights = [0, -rise * height, fall * height];
  return {
    position: 'absolute',
    left: (width - size) / 2,
    top: 0.55 * height,
    width: size,
    height: round ? size : size / 2,
    borderRadius: round ? radius.pill : 2,
    backgroundColor: TINTS[tint],
    opacity: flight.interpolate({ inputRange: [0, 0.05, 0.75, 1], outputRange: [0, 1, 1, 0] }),
    transform: [
      { translateX: flight.interpolate({ inputRange: [0, 1], outputRange: [0, side * width] }) },
      { translateY: flight.interpolate({ inputRange: [0, 0.3, 1], outputRange: heights }) },
      { rotate: flight.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${spin}deg`] }) },
    ],
  } as const;
}

const styles = StyleSheet.create({
  overlay: { overflow: 'hidden', borderRadius: radius.lg },
});
