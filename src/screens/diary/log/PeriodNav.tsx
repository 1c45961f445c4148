/*
 * Shows the label of the current period between a back and a forward button. It keeps no state: a
 * press only reports the direction, and the label changes once the parent passes a new anchor.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatPeriodLabel } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import type { Period } from '@/lib/time/period';
import { IconButton } from '@/ui/controls/IconButton';
import type { Direction } from '@/ui/motion/useSlideIn';
import { Text } from '@/ui/text/Text';
import { serif, space } from '@/ui/theme/tokens';

interface PeriodNavProps {
  anchor: LocalDate;
  period: Period;
  /**
   * Called with -1 for the previous period and 1 for the next; how far a step goes is up to the
   * caller.
   */
  onTurn: (direction: Direction) => void;
}

export function PeriodNav({ anchor, period, onTurn }: PeriodNavProps) {
  const t = useT();
  const locale = useUiLocale();
  return (
    <View style={styles.nav}>
      <IconButton name="chevron-back" accessibilityLabel={t.previousPeriod} onPress={() => onTurn(-1)} />
      <Text aria-live="polite" style={styles.label}>
        {formatPeriodLabel(anchor, period, locale)}
      </Text>
      <IconButton name="chevron-forward" accessibilityLabel={t.nextPeriod} onPress={() => onTurn(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  nav: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  label: { ...serif(20), flex: 1, textAlign: 'center' },
});
