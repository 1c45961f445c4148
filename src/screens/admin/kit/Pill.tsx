import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';

const TONES = {
  neutral: { fill: colors.paperSunken, color: colors.inkSoft },
  good: { fill: colors.oliveSoft, color: colors.oliveDark },
  warn: { fill: colors.warningSoft, color: colors.warning },
  bad: { fill: colors.dangerSoft, color: colors.danger },
};

export type PillTone = keyof typeof TONES;

interface PillProps {
  label: string;
  tone?: PillTone;
  /** For a label that must not be cut short. */
  wraps?: boolean;
}

export function Pill({ label, tone = 'neutral', wraps }: PillProps) {
  const { fill, color } = TONES[tone];
  return (
    <View style={styles.place}>
      <Text numberOfLines={wraps ? undefined : 1} style={[styles.pill, { backgroundColor: fill, color }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a row of its own the pill keeps its size, whether its parent is a row or a column.
  place: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  pill: {
    ...sans(12, 'bold'),
    flexShrink: 1,
    paddingHorizontal: space.xs,
    paddingVertical: 2,
    borderRadius: radius.sm,
  },
});
