/*
 * Draws a figure with its label below and, when given, a smaller line under that. `align` applies
 * to all three texts, while `tone` colours the value alone. The value keeps to one line, so a long
 * one is cut short and does not push the label down.
 */
import { StyleSheet, View } from 'react-native';
import { CapsText } from '../text/CapsText';
import { Text } from '../text/Text';
import { colors, sans, serif, tabular } from '../theme/tokens';

interface StatProps {
  label: string;
  value: string;
  sub?: string;
  align?: 'left' | 'center';
  tone?: 'ink' | 'accent';
}

export function Stat({ label, value, sub, align = 'left', tone = 'ink' }: StatProps) {
  const aligned = { textAlign: align };
  return (
    <View style={styles.stat}>
      <Text numberOfLines={1} style={[styles.value, aligned, tone === 'accent' && styles.accent]}>
        {value}
      </Text>
      <CapsText style={[styles.label, aligned]}>{label}</CapsText>
      {sub ? <Text style={[styles.sub, aligned]}>{sub}</Text> : null}
    </View>
  );
}

/**
 * `flex: 1` gives stats placed side by side in a row equal widths, whatever their texts.
 */
const styles = StyleSheet.create({
  stat: { flex: 1, gap: 1 },
  value: { ...serif(26), ...tabular, letterSpacing: -0.5 },
  accent: { color: colors.olive },
  label: { ...sans(11, 'bold'), marginTop: 2, letterSpacing: 1.1, color: colors.muted },
  sub: { ...sans(13), ...tabular, color: colors.muted },
});
