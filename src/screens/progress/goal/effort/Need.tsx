/*
 * Shows one need of the goal as a tile: a marked label, a value and, when there is one, a smaller
 * line below.
 */
import { StyleSheet, View } from 'react-native';
import type { EffortNeed } from '@/lib/body/effort/words/needs';
import { RoundMark } from '@/ui/figures/RoundMark';
import type { IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular, type } from '@/ui/theme/tokens';

/**
 * Keyed by every kind of need, so a new kind doesn't compile until it has an icon.
 */
const ICONS: Record<EffortNeed['kind'], IconName> = {
  food: 'restaurant-outline',
  protein: 'fish-outline',
  strength: 'barbell-outline',
  time: 'hourglass-outline',
};

export function Need({ kind, label, value, sub }: EffortNeed) {
  return (
    <View style={styles.tile}>
      <View style={styles.head}>
        <RoundMark icon={ICONS[kind]} size={28} />
        <Text style={type.label}>{label}</Text>
      </View>
      <Text style={styles.value}>{value}</Text>
      {sub ? <Text style={styles.sub}>{sub}</Text> : null}
    </View>
  );
}

/**
 * The tiles sit in a wrapping row. Two at 46% take 92% and leave 8% for the gap, while a third
 * would not fit. Because they grow, a pair fills the row and a tile left alone takes its full
 * width.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '46%',
    flexGrow: 1,
    gap: 2,
    padding: space.sm,
    borderRadius: radius.sm,
    backgroundColor: colors.paper,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginBottom: space.xxs },
  value: { ...serif(20), ...tabular, lineHeight: 26 },
  sub: { ...sans(13), lineHeight: 18, color: colors.muted },
});
