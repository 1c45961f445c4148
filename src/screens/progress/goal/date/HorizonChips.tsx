import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { HORIZONS, horizonOf } from '@/lib/body/goal/goalDate';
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
  const setSettings = useSettings((settings) => settings.setSettings);
  const horizon = horizonOf(date, today);

  return (
    <View role="group" aria-label={t.goalWhen} style={styles.chips}>
      {HORIZONS.map((days) => (
        <Chip
          key={days}
          label={t.goalInDays(days)}
          selected={days === horizon}
          onPress={() => setSettings({ goalTargetDate: shiftLocalDate(today, days) })}
        />
      ))}
      <Chip label={t.goalNoDate} selected={date === null} onPress={() => setSettings({ goalTargetDate: null })} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
