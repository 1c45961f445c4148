/*
 * Tells the user that a label is being looked up, with a spinner beside a title and a hint. The
 * status role lets a screen reader announce the text without moving focus, and the spinner is
 * hidden from it because the title says the same.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { Note } from '../Note';

export function LookingNotice() {
  const t = useT();
  return (
    <View role="status" style={styles.notice}>
      <ActivityIndicator aria-hidden color={colors.olive} />
      <View style={styles.texts}>
        <Text style={sans(15, 'semibold')}>{t.labelLooking}</Text>
        <Note>{t.labelLookingHint}</Note>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  texts: { flex: 1 },
});
