/*
 * Draws a week as one row per day, each with its date, a bar and its kcal, and opens the day on a
 * press. The rows come from weekBars, and the same rows decide whether the heading says this week
 * or names the week's dates. Today's bar has its own color.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import { type MacrosByDate, weekBars } from '@/lib/diary/days/periodViews';
import { formatLocalDateHeading, formatPeriodLabel } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { Touchable } from '@/ui/controls/Touchable';
import { Meter } from '@/ui/figures/Meter';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';
import { openDay } from './openDay';

interface WeekBarsProps {
  anchor: LocalDate;
  byDate: MacrosByDate;
}

/**
 * A null kcal shows a muted dash, while 0 is formatted as a number, so the two stay distinct. The
 * percent is divided by 100 for the meter: 50 fills half of the bar.
 */
export function WeekBars({ anchor, byDate }: WeekBarsProps) {
  const t = useT();
  const locale = useUiLocale();
  const today = useToday();
  const bars = weekBars(anchor, byDate);
  // Checked against the bars themselves, so the heading agrees with the rows shown, whichever day
  // of the week the anchor is.
  const holdsToday = bars.some(({ date }) => date === today);

  return (
    <View>
      <Kicker style={styles.kicker}>{holdsToday ? t.thisWeek : formatPeriodLabel(anchor, 'week', locale)}</Kicker>
      {bars.map(({ date, kcal, percent }) => (
        <Touchable key={date} onPress={() => openDay(date)} style={styles.row} testID={`week-day-${date}`}>
          <Text numberOfLines={1} style={styles.day}>
            {formatLocalDateHeading(date, locale)}
          </Text>
          <View style={styles.bar}>
            <Meter value={percent / 100} height={10} color={date === today ? colors.clay : colors.olive} />
          </View>
          <Text style={[styles.kcal, kcal === null && styles.none]}>{kcal === null ? '—' : formatKcal(kcal)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  kicker: { marginBottom: space.xs },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.xs },
  day: { ...sans(15, 'semibold'), width: 92 },
  bar: { flex: 1 },
  kcal: { ...sans(15, 'bold'), ...tabular, width: 44, textAlign: 'right' },
  none: { color: colors.muted },
});
