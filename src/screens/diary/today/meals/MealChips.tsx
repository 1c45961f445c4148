/*
 * Two small pills of one shape for a meal card: one is a button, the other only a mark. Whether a
 * retry or a check applies is decided by whoever draws them.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, touches } from '@/ui/theme/tokens';

interface RetryChipProps {
  onPress: () => void;
  testID: string;
}

/**
 * `hitSlop` adds 6 above and below the least height of 32, which gives the finger 32 + 6 + 6 = 44.
 */
export function RetryChip({ onPress, testID }: RetryChipProps) {
  const t = useT();
  return (
    <Touchable
      aria-label={t.tryAgain}
      hitSlop={6}
      onPress={onPress}
      style={[styles.chip, styles.retry]}
      testID={testID}
    >
      <Icon name="refresh" size={14} color={colors.oliveDark} />
      <Text style={styles.retryLabel}>{t.tryAgain}</Text>
    </Touchable>
  );
}

/**
 * It has no action of its own and takes no touches, so a press on it reaches what lies behind.
 */
export function CheckChip() {
  const t = useT();
  return (
    <View style={[styles.chip, styles.check, touches.none]}>
      <Icon name="help-circle-outline" size={14} color={colors.warning} />
      <CapsText style={styles.checkLabel}>{t.checkThis}</CapsText>
    </View>
  );
}

/**
 * `alignSelf` keeps a chip as wide as its content; a column would stretch it otherwise.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.xxs,
    marginTop: space.xxs,
    borderRadius: radius.pill,
  },
  retry: { minHeight: 32, paddingHorizontal: space.sm, backgroundColor: colors.oliveSoft },
  retryLabel: { ...sans(14, 'bold'), color: colors.oliveDark },
  check: { paddingHorizontal: space.xs, paddingVertical: 3, backgroundColor: colors.warningSoft },
  checkLabel: { ...sans(11, 'bold'), letterSpacing: 0.6, color: colors.warning },
});
