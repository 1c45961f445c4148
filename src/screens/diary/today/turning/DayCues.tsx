/*
 * Draws a pill at each side, with opacity and place interpolated from `cue`, so that a drag needs
 * no render. A positive `cue` brings up the day before, a negative one the day after. `shown`
 * fades the layer as a whole, whatever `cue` stands at.
 */
import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, shadows, space, touches } from '@/ui/theme/tokens';
import { SWIPE_TURN_SHIFT } from './useDaySwipe';

const TRAVEL = 28;
/**
 * The pill is half visible at 30% of the turning shift, so it shows early in a drag. The solid
 * face fades in over the last 4% only.
 */
const HALF_SHOWN_AT = SWIPE_TURN_SHIFT * 0.3;
const SOLID_FROM = SWIPE_TURN_SHIFT * 0.96;

/**
 * `sign` makes the pull positive for the side that is meant. At a `cue` of -20, `after` gets 20
 * and shows, while `before` gets -20, which is clamped to 0 and stays invisible.
 */
const SIDES = {
  before: { sign: 1, icon: 'chevron-back', place: { left: 10 }, flow: { flexDirection: 'row' } },
  after: { sign: -1, icon: 'chevron-forward', place: { right: 10 }, flow: { flexDirection: 'row-reverse' } },
} as const;

interface DayCuesProps {
  cue: Animated.Value;
  shown: Animated.Value;
  before: string;
  after: string;
}

/** Names the day that a swipe is heading for. The pill turns solid once letting go would open it. */
export const DayCues = memo(function DayCues({ cue, shown, before, after }: DayCuesProps) {
  return (
    <Animated.View aria-hidden style={[styles.layer, touches.none, { opacity: shown }]}>
      <DayCue cue={cue} side="before" heading={before} />
      <DayCue cue={cue} side="after" heading={after} />
    </Animated.View>
  );
});

interface DayCueProps {
  cue: Animated.Value;
  side: keyof typeof SIDES;
  heading: string;
}

function DayCue({ cue, side, heading }: DayCueProps) {
  const { sign, icon, place, flow } = SIDES[side];
  const pull = Animated.multiply(cue, sign);
  const over = (inputRange: number[], outputRange: number[]) =>
    pull.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const opacity = over([0, HALF_SHOWN_AT, SWIPE_TURN_SHIFT], [0, 0.5, 1]);
  // Each pill starts 28 towards its own edge, `before` at -28 and `after` at 28. Both are at 0
  // once the turning shift is reached; halfway there, `before` is at -14.
  const translateX = over([0, SWIPE_TURN_SHIFT], [-sign * TRAVEL, 0]);
  // Drawn twice, once in each colour. The solid copy fades in over the plain one, and the same
  // content keeps the two aligned.
  const face = (color: string) => (
    <>
      <Icon name={icon} size={16} color={color} />
      <Text numberOfLines={1} style={[sans(15, 'bold'), { color }]}>
        {heading}
      </Text>
    </>
  );

  return (
    <Animated.View style={[styles.pill, styles.plain, place, flow, { opacity, transform: [{ translateX }] }]}>
      {face(colors.oliveDark)}
      <Animated.View
        style={[styles.pill, styles.solid, flow, { opacity: over([SOLID_FROM, SWIPE_TURN_SHIFT], [0, 1]) }]}
      >
        {face(colors.onAccent)}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden' },
  pill: {
    position: 'absolute',
    alignItems: 'center',
    gap: space.xxs,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radius.pill,
  },
  plain: { ...shadows.lift, top: '42%', backgroundColor: colors.oliveSoft },
  solid: { inset: 0, backgroundColor: colors.oliveFill },
});
