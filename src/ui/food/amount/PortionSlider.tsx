/*
 * Draws a pill-shaped track, filled up to the thumb, and turns touches, arrow keys and screen
 * reader actions into values. Touches go through the gesture hook, while keys and actions go
 * through `step`; both end in the caller's `onChange` and `onCommit`. Nothing is stored here but
 * the measured width, so the thumb moves when the caller passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { PORTION_PRESET_VALUES } from '@/i18n/portionPresets';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { isOnStop, nextStop, SLIDER_MIN, THUMB_SIZE, thumbLeft } from '@/lib/amounts/slider';
import { clamp } from '@/lib/values/numbers';
import { gestures } from '@/platform/input/gestures';
import { Icon } from '../../icon/Icon';
import { useMeasuredWidth } from '../../page/useMeasuredWidth';
import { Text } from '../../text/Text';
import { LIGHT } from '../../theme/palettes';
import { colors, radius, sans, space, tabular, touches } from '../../theme/tokens';
import { type SliderControl, useSliderGesture } from './useSliderGesture';

const PORTION_STOPS = PORTION_PRESET_VALUES.map(({ value }) => value);
const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * Without `max` and `stops` the slider runs to 1, a whole portion, and stops at the presets.
 */
interface PortionSliderProps extends SliderControl {
  max?: number;
  stops?: readonly number[];
  labelFor?: (value: number) => string;
  testID?: string;
}

function percent(value: number): number {
  return Math.round(value * 100);
}

/**
 * A portion on a preset's stop reads as that preset's words, and another as a whole percentage,
 * such as 37% for 0.37.
 */
function portionLabel(portion: number, t: StringTable): string {
  const preset = PORTION_PRESET_VALUES.find(({ value }) => isOnStop(portion, value));
  return preset ? t[preset.key] : `${percent(portion)}%`;
}

/** Sets a share of a plate or, with its own `max` and `stops`, a multiple of an amount. The caller holds the value. */
export function PortionSlider(props: PortionSliderProps) {
  // What remains in `control` is the value and its callbacks, which is what the gesture hook
  // takes.
  const { max = 1, stops = PORTION_STOPS, labelFor, testID = 'portion-slider', ...control } = props;
  const t = useT();
  const [width, measure] = useMeasuredWidth();
  const scale = { width, max, stops };
  // The handlers need two nested views, because the outer one takes a sideways drag over from the
  // track inside it.
  const handlers = useSliderGesture(control, scale);

  // The label uses the value before it is clamped, so an amount beyond the ends is still named
  // truly.
  const label = labelFor?.(control.value) ?? portionLabel(control.value, t);
  // A typed amount may lie beyond either end.
  const value = clamp(control.value, SLIDER_MIN, max);
  const left = thumbLeft(value, scale);
  const filled = left + THUMB_SIZE;
  // The label goes to the wider side of the thumb. With a width of 300, a left edge of 200 and a
  // thumb of, say, 48, the right side has 52 and the left 200, so the label lies on the fill.
  const labelOnFill = width - filled < left;

  // Steps start from the clamped value, so an amount beyond an end moves on from that end. With no
  // further stop, neither callback runs.
  function step(direction: 1 | -1) {
    const stop = nextStop(value, stops, direction);
    if (stop === undefined) return;
    control.onChange(stop);
    control.onCommit(stop);
  }

  return (
    <View {...handlers.outer}>
      <View
        {...handlers.inner}
        {...gestures.arrowKeys(step)}
        accessible
        role="slider"
        aria-label={t.portionSliderA11y}
        aria-valuemin={0}
        aria-valuemax={percent(max)}
        aria-valuenow={percent(value)}
        aria-valuetext={label}
        accessibilityActions={STEP_ACTIONS}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
        onLayout={measure}
        style={[styles.track, gestures.sideDragSurface]}
        testID={testID}
      >
        <View style={[styles.fill, touches.none, { width: width > 0 ? filled : '100%' }]}>
          <View style={styles.thumb}>
            <Icon name="code-outline" size={18} color={LIGHT.olive} />
          </View>
        </View>
        <View style={[styles.labelRoom, touches.none, labelOnFill ? { right: width - left } : { left: filled }]}>
          <Text numberOfLines={1} style={[styles.label, labelOnFill && styles.labelOnFill]}>
            {label}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The fill takes its height from the thumb and its width from the render, and `labelRoom` spans
 * the track until the render moves one of its sides.
 */
const styles = StyleSheet.create({
  track: { height: THUMB_SIZE, borderRadius: radius.pill, backgroundColor: colors.oliveSoft, cursor: 'pointer' },
  fill: { alignItems: 'flex-end', borderRadius: radius.pill, backgroundColor: colors.oliveFill },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: colors.oliveFill,
    borderRadius: radius.pill,
    backgroundColor: LIGHT.paperElevated,
  },
  labelRoom: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    paddingHorizontal: space.xxs,
  },
  label: { ...sans(16, 'bold'), ...tabular, color: colors.oliveDark, textAlign: 'center' },
  labelOnFill: { color: colors.onAccent },
});
