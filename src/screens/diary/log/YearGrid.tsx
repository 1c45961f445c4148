/*
 * Draws a year as a grid of month cells, each colored by its heat and showing its average kcal.
 * The months are derived from the anchor and the macros by date, and a press hands the month's
 * start to the parent, which decides how to open it.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import { type MacrosByDate, type YearMonth, yearMonths } from '@/lib/diary/days/periodViews';
import { formatMonthShort, formatPeriodLabel } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { HEAT_COLORS } from '@/ui/calendar/heatColors';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular } from '@/ui/theme/tokens';

interface YearGridProps {
  anchor: LocalDate;
  byDate: MacrosByDate;
  onOpenMonth: (start: LocalDate) => void;
}

export function YearGrid({ anchor, byDate, onOpenMonth }: YearGridProps) {
  return (
    <View style={styles.grid}>
      {yearMonths(anchor, byDate).map((month) => (
        <MonthCell key={month.start} month={month} onPress={() => onOpenMonth(month.start)} />
      ))}
    </View>
  );
}

interface MonthCellProps {
  month: YearMonth;
  onPress: () => void;
}

/**
 * The cell is spoken as the full month name with its average and day count, since the visible text
 * is shortened. The border takes the fill color when days were logged and the line color
 * otherwise, so an empty month keeps an outline.
 */
function MonthCell({ month: { start, daysLogged, averageKcal, heat }, onPress }: MonthCellProps) {
  const t = useT();
  const locale = useUiLocale();
  // Fill and ink come as a pair, so the text color always belongs to the background behind it.
  const { fill, ink } = HEAT_COLORS[heat];
  // Null stands for a month without logged days, and this one value then selects the dash, the
  // border and the spoken text together.
  const average = daysLogged > 0 ? formatKcal(averageKcal) : null;
  const spoken = average ? t.yearAvgDays(average, daysLogged) : t.noMeals;

  return (
    <Touchable
      aria-label={`${formatPeriodLabel(start, 'month', locale)}: ${spoken}`}
      onPress={onPress}
      style={[styles.cell, { backgroundColor: fill, borderColor: average ? fill : colors.line }]}
      testID={`year-month-${start.slice(0, 7)}`}
    >
      <Text style={[serif(17), { color: ink }]}>{formatMonthShort(start, locale)}</Text>
      <Text style={[styles.average, { color: ink }]}>{average ? `${average} ${t.kcalUnit}` : '—'}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  cell: {
    flexGrow: 1,
    width: '31%',
    minWidth: 84,
    gap: space.xxs,
    padding: space.sm,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  average: { ...sans(14), ...tabular },
});
