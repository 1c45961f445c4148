/*
 * Shows the grams eaten of one macro and, when there is a target, a bar that fills towards it. The
 * row turns grams into a fraction, `useFill` clamps and animates that fraction, and `Bar` turns it
 * into a sideways shift. The colour is chosen from the unclamped fraction, since the clamped one
 * could not tell a full bar from an overfull one.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { formatMacroG } from '@/i18n/amounts';
import { useMeasuredWidth } from '../../page/useMeasuredWidth';
import { Text } from '../../text/Text';
import { colors, radius, sans, space, TRACK_COLOR, tabular } from '../../theme/tokens';
import { useFill } from './useFill';

/** A few grams over a target are no cause for alarm. */
const OVER_FROM = 1.1;

interface MacroRowProps {
  name: string;
  grams: number;
  /**
   * Undefined means no target and no bar. Zero still shows "/0 g" with an empty bar, because the
   * fraction is then set to 0 instead of being divided.
   */
  targetG?: number;
  delayMs: number;
}

export function MacroRow({ name, grams, targetG, delayMs }: MacroRowProps) {
  const hasTarget = targetG !== undefined;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.grams}>
          {formatMacroG(grams)}
          <Text style={styles.target}>{hasTarget ? `/${formatMacroG(targetG)} g` : ' g'}</Text>
        </Text>
      </View>
      {hasTarget ? <Bar fraction={targetG ? grams / Math.max(1, targetG) : 0} delayMs={delayMs} /> : null}
    </View>
  );
}

interface BarProps {
  fraction: number;
  delayMs: number;
}

/** The fill is moved and never resized, which keeps it off the script thread. */
function Bar({ fraction, delayMs }: BarProps) {
  // The fill is drawn only once the track has been measured, as a width of 0 would give it no
  // distance to move.
  const [width, measure] = useMeasuredWidth();
  // At 0 the fill lies wholly left of the track, and at 1 it covers it. With 40 g of 100 g on a
  // track 200 wide, the shift is -120, which leaves 80 in view.
  const translateX = useFill(fraction, delayMs).interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  const backgroundColor = fraction > OVER_FROM ? colors.clay : colors.olive;
  return (
    <View style={styles.track} onLayout={measure}>
      {width > 0 ? <Animated.View style={[styles.fill, { backgroundColor, transform: [{ translateX }] }]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: space.xxs },
  name: { ...sans(14, 'semibold'), flex: 1, color: colors.inkSoft },
  grams: { ...sans(15, 'bold'), ...tabular },
  target: { ...sans(12), color: colors.muted },
  track: { height: 6, overflow: 'hidden', borderRadius: radius.pill, backgroundColor: TRACK_COLOR },
  fill: { flex: 1, borderRadius: radius.pill },
});
