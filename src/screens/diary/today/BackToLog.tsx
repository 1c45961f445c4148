/*
 * Draws the link from a day's page back to the log and leaves the way there to `useGoBack`.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

export function BackToLog() {
  const t = useT();
  const goBack = useGoBack();
  return (
    <Touchable hitSlop={10} onPress={goBack} style={styles.link} testID="day-back">
      <Icon name="chevron-back" size={20} color={colors.olive} />
      <Text style={styles.label}>{t.tabLog}</Text>
    </Touchable>
  );
}

/**
 * `alignSelf` keeps the link as wide as its content, so the rest of the row does not react to a
 * press. The negative margins draw it towards the left edge and the header below.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    marginLeft: -space.xxs,
    marginBottom: -space.xs,
  },
  label: { ...sans(16, 'bold'), color: colors.olive },
});
