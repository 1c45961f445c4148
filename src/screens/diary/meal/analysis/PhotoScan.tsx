/*
 * Draws four corner brackets over a photo and sweeps a band of light down it, over and over. The
 * overlay measures itself first, because the band needs the height to know how far to travel. With
 * reduced motion the brackets stay and the band is left out.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { timing } from '@/ui/motion/animate';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { EdgeFade } from '@/ui/scroll/EdgeFade';
import { colors, touches } from '@/ui/theme/tokens';

const BAND_HEIGHT = 56;
const SWEEP_MS = 1900;
const PAUSE_MS = 250;
const BRACKET_LINE = 3;

/**
 * Built once, outside the component, as name and style pairs: the name is the key, and the style
 * draws lines on the two outer sides of its corner.
 */
const CORNERS = Object.entries({
  topLeft: { top: 0, left: 0, borderTopWidth: BRACKET_LINE, borderLeftWidth: BRACKET_LINE },
  topRight: { top: 0, right: 0, borderTopWidth: BRACKET_LINE, borderRightWidth: BRACKET_LINE },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: BRACKET_LINE, borderLeftWidth: BRACKET_LINE },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: BRACKET_LINE, borderRightWidth: BRACKET_LINE },
});

/** Lies over a photo while it is read. */
export function PhotoScan() {
  // Zero until the first layout, which holds the band back until there is a distance to cover.
  const [height, setHeight] = useState(0);
  const still = useReducedMotion();

  return (
    <View style={[styles.overlay, touches.none]} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View style={styles.frame}>
        {CORNERS.map(([name, corner]) => (
          <View key={name} style={[styles.bracket, corner]} />
        ))}
      </View>
      {height > 0 && !still ? <Band distance={height} /> : null}
    </View>
  );
}

function Band({ distance }: { distance: number }) {
  // Runs from 0 to 1 for one pass; both the place and the opacity are read from it.
  const sweep = useAnimatedValue(0);

  // One round is a pass of 1900 ms, a jump back in no time and a pause of 250 ms, 2150 ms in all.
  // The loop has no end of its own, so it must be stopped on unmount. The distance is no
  // dependency, because a new height only changes the mapping below and not the 0 to 1 run.
  useEffect(() => {
    const down = timing(sweep, 1, SWEEP_MS, { easing: Easing.inOut(Easing.quad) });
    const sweeping = Animated.loop(Animated.sequence([down, timing(sweep, 0, 0), Animated.delay(PAUSE_MS)]));
    sweeping.start();
    return () => sweeping.stop();
  }, [sweep]);

  // Fades in over the first 8 percent and out over the last 15, so at 0.04 the band is half
  // visible. It is clear at both ends, which hides the jump back to the top.
  const opacity = sweep.interpolate({ inputRange: [0, 0.08, 0.85, 1], outputRange: [0, 1, 1, 0] });
  // Starts a full band above the photo and ends just below it. At a height of 300 it goes from -56
  // to 300 and is at 122 halfway.
  const translateY = sweep.interpolate({ inputRange: [0, 1], outputRange: [-BAND_HEIGHT, distance] });
  return (
    <Animated.View style={[styles.band, { opacity, transform: [{ translateY }] }]}>
      <EdgeFade edge="bottom" size={BAND_HEIGHT} color={colors.white} strength={0.3} />
      <View style={styles.line} />
    </Animated.View>
  );
}

/**
 * The frame's insets leave it 68 percent of the width and 40 percent of the height, nearer the top
 * than the bottom.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, overflow: 'hidden' },
  frame: { position: 'absolute', top: '16%', right: '16%', bottom: '44%', left: '16%' },
  bracket: { position: 'absolute', width: 28, height: 28, borderColor: colors.white },
  band: { height: BAND_HEIGHT, justifyContent: 'flex-end' },
  line: { height: 2, backgroundColor: colors.white, boxShadow: '0px 0px 10px rgba(255, 255, 255, 0.8)' },
});
