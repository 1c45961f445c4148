/*
 * Draws a row of chips for the goal's date: the spans in HORIZONS, one for no date, and whatever
 * the caller adds. A press writes through setGoalDate, and the selected chip is worked out again
 * from the stored date.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { HORIZONS, horizonOf, setGoalDate } from '@/lib/body/goal/goalDate';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { Chip } from '@/ui/controls/Chip';
import { space } from '@/ui/theme/tokens';

interface HorizonChipsProps {
  today: LocalDate;
  /** Further chips, at the row's end. */
  children?: ReactNode;
}

/** Shows and writes the goal's date. */
export function HorizonChips({ today, children }: HorizonChipsProps) {
  const t = useT();
  const date = useSettings((settings) => settings.goalTargetDate);
  // A date is stored and not a span. On 1 March a span of 30 days would store 31 March, and
  // horizonOf has to lead back to 30 for that chip to show as selected.
  const horizon = horizonOf(date, today);

  return (
    <View role="group" aria-label={t.goalWhen} style={styles.chips}>
      {HORIZONS.map((days) => (
        <Chip
          key={days}
          label={t.goalInDays(days)}
          selected={days === horizon}
          onPress={() => setGoalDate(shiftLocalDate(today, days), today)}
        />
      ))}
      <Chip label={t.goalNoDate} selected={date === null} onPress={() => setGoalDate(null, today)} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
