/*
 * Shows a month as a calendar whose days are marked and shaded by the heat computed from the day's
 * macros, and opens a day when it is pressed.
 */
import { useIsFocused } from 'expo-router';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { dayHeat, type MacrosByDate } from '@/lib/diary/days/periodViews';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { useCapture } from '@/state/capture';
import { CalendarMonth } from '@/ui/calendar/CalendarMonth';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { openDay } from './openDay';

interface MonthHeatProps {
  anchor: LocalDate;
  byDate: MacrosByDate;
}

export function MonthHeat({ anchor, byDate }: MonthHeatProps) {
  const t = useT();
  const today = useToday();
  // Recomputed only when byDate is a new object, so a map changed in place would leave the old
  // shading.
  const heat = useMemo(() => dayHeat(byDate), [byDate]);
  // Out of sight, the calendar would be drawn again for every day that Today turns to.
  const focused = useIsFocused();
  // Undefined while out of focus, whatever day is turned to, so the selection then falls back to
  // today, as it does when no day has been turned to.
  const turnedTo = useCapture((capture) => (focused ? capture.turned?.to : undefined));

  return (
    <>
      <CalendarMonth
        monthAnchor={anchor}
        selected={turnedTo ?? today}
        marked={new Set(heat.keys())}
        intensities={heat}
        onSelectDate={openDay}
        testIDPrefix="log-day"
      />
      <Muted style={styles.note}>{t.darkerDays}</Muted>
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: space.sm },
});
