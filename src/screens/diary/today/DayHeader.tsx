/*
 * Heads the page with the day's name and full date, and with arrows to the neighbouring days. It
 * keeps no date of its own: the arrows work out the new day from `day` and hand it up, and the
 * heading changes when the parent passes that day back. Pressing the heading asks the parent for
 * the day picker.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatLocalDateHeading, formatLocalDateLong } from '@/lib/time/format';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Title } from '@/ui/text/Title';
import { colors, space } from '@/ui/theme/tokens';

interface DayHeaderProps {
  day: LocalDate;
  /**
   * Receives the day to go to, not a step: on 1 March 2024 the back arrow passes 29 February.
   * Neither arrow is held back at today, so a limit would be up to the caller.
   */
  onTurn: (date: LocalDate) => void;
  onPick: () => void;
}

export function DayHeader({ day, onTurn, onPick }: DayHeaderProps) {
  const t = useT();
  const locale = useUiLocale();
  // Serves as the visible second line and as the accessibility hint, since the `aria-label` names
  // only the action.
  const longDate = formatLocalDateLong(day, locale);
  return (
    <View style={styles.header}>
      <Touchable
        aria-label={t.pickADay}
        accessibilityHint={longDate}
        onPress={onPick}
        style={styles.pick}
        testID="pick-day-open"
      >
        <Title role="heading" aria-live="polite" numberOfLines={1}>
          {formatLocalDateHeading(day, locale)}
        </Title>
        <View style={styles.date}>
          <Icon name="calendar-outline" size={15} color={colors.muted} />
          <Muted numberOfLines={1} style={styles.longDate}>
            {longDate}
          </Muted>
          <Icon name="chevron-down" size={14} color={colors.muted} />
        </View>
      </Touchable>
      <IconButton
        name="chevron-back"
        accessibilityLabel={t.previousDay}
        onPress={() => onTurn(shiftLocalDate(day, -1))}
      />
      <IconButton
        name="chevron-forward"
        accessibilityLabel={t.nextDay}
        onPress={() => onTurn(shiftLocalDate(day, 1))}
      />
    </View>
  );
}

/**
 * The automatic margin pushes the arrows to the right edge. `flexShrink` lets a long heading be
 * cut to its one line before it can push them out.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pick: { flexShrink: 1, marginRight: 'auto', borderRadius: space.xs },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  longDate: { flexShrink: 1 },
});
