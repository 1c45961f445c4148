/*
 * Draws a label above a meter, with a text on the right that the caller has already formatted.
 */
import { StyleSheet, View } from 'react-native';
import { Meter } from '@/ui/figures/Meter';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';

interface ShareRowProps {
  label: string;
  /** From 0 to 1. */
  share: number;
  right: string;
}

export function ShareRow({ label, share, right }: ShareRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.share}>
        <Text style={sans(14)}>{label}</Text>
        <Meter value={share} height={5} color={colors.oliveMid} />
      </View>
      <Text style={styles.right}>{right}</Text>
    </View>
  );
}

/**
 * The least width of 110 lets the meters of successive rows end at the same place while their
 * texts are short; the limit of 55% keeps room for the meter beside a long one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  share: { flex: 1, gap: space.xxs },
  right: { ...sans(14), ...tabular, minWidth: 110, maxWidth: '55%', textAlign: 'right', color: colors.inkSoft },
});
