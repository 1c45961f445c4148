import { StyleSheet, View } from 'react-native';
import { clamp } from '@/lib/values/numbers';
import { colors, TRACK_COLOR } from '../theme/tokens';

interface MeterProps {
  /** From 0 to 1. Anything that is no number, such as a share of a zero goal, draws an empty bar. */
  value: number;
  tone?: 'accent' | 'over';
  height?: number;
  color?: string;
  /** For a bar on a tinted ground. */
  trackColor?: string;
}

export function Meter({
  value,
  tone = 'accent',
  height = 6,
  color = colors.olive,
  trackColor = TRACK_COLOR,
}: MeterProps) {
  const percent = Number.isFinite(value) ? Math.round(clamp(value, 0, 1) * 100) : 0;
  const bar = { height, borderRadius: height };
  return (
    <View style={[styles.track, bar, { backgroundColor: trackColor }]}>
      <View style={[bar, { width: `${percent}%`, backgroundColor: tone === 'over' ? colors.clay : color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden' },
});
