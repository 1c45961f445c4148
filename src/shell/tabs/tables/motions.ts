/*
 * Holds the motions that tab icons play on gaining the focus, each turning one animated value into
 * a style. The value rests at 1, and a motion sets it to 0 and runs it back, so each style has to
 * end upright, unshifted and at full size.
 */
import { type Animated, Easing, type EasingFunction, type ViewStyle } from 'react-native';

/** What an icon does as its tab gets the focus, over a run from 0 to 1. At 1 every icon is at rest. */
interface Motion {
  duration: number;
  easing: EasingFunction;
  /**
   * Called on every render, also while nothing plays, so it should only build a style.
   */
  style(run: Animated.Value): Animated.WithAnimatedValue<ViewStyle>;
}

/**
 * The eased value passes 1 before it settles, which carries a turn slightly beyond its resting
 * angle.
 */
const overshoot = (amount: number) => Easing.out(Easing.back(amount));

function through(run: Animated.Value, inputRange: number[], outputRange: number[]) {
  return run.interpolate({ inputRange, outputRange });
}

function turning(run: Animated.Value, inputRange: number[], degrees: number[]) {
  // Angles need their unit to be interpolated: -90 and 0 become "-90deg" and "0deg".
  return run.interpolate({ inputRange, outputRange: degrees.map((angle) => `${angle}deg`) });
}

export const MOTIONS = {
  sunrise: {
    duration: 700,
    easing: overshoot(1.6),
    style: (run) => ({
      transform: [{ rotate: turning(run, [0, 1], [-90, 0]) }, { scale: through(run, [0, 0.4, 1], [0.7, 1.25, 1]) }],
    }),
  },
  pageTurn: {
    duration: 620,
    easing: overshoot(1.3),
    style: (run) => ({ transform: [{ perspective: 300 }, { rotateY: turning(run, [0, 1], [-180, 0]) }] }),
  },
  barsGrow: {
    duration: 650,
    easing: Easing.linear,
    // With linear easing the bounce lies in the keyframes: the bars are tallest, at 1.2, after
    // 0.55 × 650 ms, about 358 ms.
    style: (run) => ({
      transformOrigin: 'center bottom',
      transform: [{ scaleY: through(run, [0, 0.55, 0.8, 1], [0.15, 1.2, 0.94, 1]) }],
    }),
  },
  tagSwing: {
    duration: 800,
    easing: Easing.linear,
    style: (run) => ({
      transformOrigin: 'right top',
      transform: [{ rotate: turning(run, [0, 0.25, 0.5, 0.75, 1], [0, -22, 14, -6, 0]) }],
    }),
  },
  lidLift: {
    duration: 600,
    easing: Easing.linear,
    style: (run) => ({
      transform: [{ translateY: through(run, [0, 0.4, 0.75, 1], [0, -5, 1, 0]) }, { rotate: turning(run, [0, 0.4, 1], [0, -14, 0]) }],
    }),
  },
  gearTurn: {
    duration: 900,
    easing: overshoot(1.4),
    style: (run) => ({ transform: [{ rotate: turning(run, [0, 1], [-360, 0]) }] }),
  },
} satisfies Record<string, Motion>;

/**
 * The table uses satisfies instead of a type annotation, so its exact keys survive and form this
 * union.
 */
export type MotionName = keyof typeof MOTIONS;
