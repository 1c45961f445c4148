/*
 * Shows a count in a filled pill of at least 20 by 20, which longer text widens. A zero is drawn
 * too, so a caller that wants none must leave the badge out, as Segmented does.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans } from '@/ui/theme/tokens';

interface CountBadgeProps {
  count: string | number;
}

export function CountBadge({ count }: CountBadgeProps) {
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    minHeight: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.clayFill,
  },
  count: { ...sans(12, 'bold'), color: colors.onAccent },
});
