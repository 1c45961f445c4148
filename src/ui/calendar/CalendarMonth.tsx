/*
 * Shows one month as a grid of day cells under a row of weekday names, with an optional title and
 * arrows. The caller owns the month and the selection: a press on a day or an arrow only calls
 * back, and the view changes when new props arrive. The measured width of the grid sets the height
 * of the cells, and that in turn sets the space reserved for the weeks.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { HeatLevel } from '@/lib/diary/summary';
import { formatPeriodLabel } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { monthGrid } from '@/lib/time/period';
import { useToday } from '@/lib/time/useToday';
import { IconButton } from '../controls/IconButton';
import { type Direction, SLIDE_PART, useSlideIn } from '../motion/useSlideIn';
import { useMeasuredWidth } from '../page/useMeasuredWidth';
import { TEXT_MAX_SCALE } from '../text/fontScale';
import { Text } from '../text/Text';
import { colors, sans, serif, space } from '../theme/tokens';
import { DayCell } from './DayCell';

const WEEKDAYS = [
  'weekdayMon',
  'weekdayTue',
  'weekdayWed',
  'weekdayThu',
  'weekdayFri',
  'weekdaySat',
  'weekdaySun',
] as const;

/** Just under a seventh, so that rounding never pushes Sunday onto the next line. */
const CELL_PERCENT = 14.28;
/**
 * Reached at a grid width of about 672; beyond that the cells grow wider but no taller.
 */
const MAX_CELL_HEIGHT = 96;
/**
 * A month of 31 days that starts on a Sunday needs 6 blanks and 31 cells, 37 in all, which is more
 * than five weeks hold.
 */
const MOST_WEEKS = 6;
/**
 * Shared by the title's style and the height reserved for its row, which must agree.
 */
const TITLE_LINE_HEIGHT = 22;

interface CalendarMonthProps {
  /** Any day of the month to show. */
  monthAnchor: LocalDate;
  /**
   * Without a date here, no day is drawn as selected.
   */
  selected?: LocalDate | null;
  /** The days that get a dot. */
  marked: ReadonlySet<LocalDate>;
  /** Shown instead of the dots. */
  intensities?: ReadonlyMap<LocalDate, HeatLevel>;
  /**
   * Also called for the day that is already selected; the caller decides what that means.
   */
  onSelectDate: (date: LocalDate) => void;
  /** Adds the month's title and its arrows. */
  onShiftMonth?: (direction: Direction) => void;
  testIDPrefix?: string;
}

/**
 * Passing `intensities` turns off every dot, even for marked days, and a day missing from the map
 * gets level 0.
 */
export function CalendarMonth(props: CalendarMonthProps) {
  const { monthAnchor, selected, marked, intensities, onSelectDate, onShiftMonth, testIDPrefix = 'cal' } = props;
  const t = useT();
  const locale = useUiLocale();
  const slide = useSlideIn(monthAnchor, SLIDE_PART);
  const [gridWidth, measureGrid] = useMeasuredWidth();

  const today = useToday();
  const cells = monthGrid(monthAnchor);
  // The blanks before the first day become one spacer: with three of them it is 42.84% wide, and
  // the first day lands under the fourth weekday.
  const leadingBlanks = cells.findIndex((cell) => cell.inMonth);
  // A cell without a date yields an empty array, which flatMap drops, so only real days reach
  // DayCell.
  const days = cells.flatMap(({ date }) => date ?? []);
  // A grid 350 wide gives cells of 49.98, close to square.
  const cellHeight = Math.min((gridWidth * CELL_PERCENT) / 100, MAX_CELL_HEIGHT);
  // Until the grid is measured the computed height is 0, which would flatten the cells, so they
  // take their height from their width instead.
  const cellStyle = [styles.column, gridWidth > 0 ? { height: cellHeight } : styles.square];
  // In a dialog, a longer month would move the arrows from under the finger.
  const steady = onShiftMonth && { minHeight: MOST_WEEKS * cellHeight };

  // The slide learns the direction before the caller is told to change the month, so that it is
  // known by the time the new month is rendered.
  function turn(direction: Direction) {
    slide.arriveFrom(direction);
    onShiftMonth?.(direction);
  }

  return (
    <View style={styles.calendar}>
      {onShiftMonth ? (
        <View style={styles.titleRow}>
          <IconButton name="chevron-back" accessibilityLabel={t.previousMonth} onPress={() => turn(-1)} />
          <Text aria-live="polite" style={styles.title}>
            {formatPeriodLabel(monthAnchor, 'month', locale)}
          </Text>
          <IconButton name="chevron-forward" accessibilityLabel={t.nextMonth} onPress={() => turn(1)} />
        </View>
      ) : null}
      <View aria-hidden style={styles.columns}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} style={[styles.column, styles.weekday]}>
            {t[weekday]}
          </Text>
        ))}
      </View>
      <Animated.View style={[styles.columns, steady, slide.style]} onLayout={measureGrid}>
        <View style={{ width: `${leadingBlanks * CELL_PERCENT}%` }} />
        {days.map((date) => (
          <DayCell
            key={date}
            date={date}
            today={date === today}
            selected={date === selected}
            dotted={!intensities && marked.has(date)}
            intensity={intensities?.get(date) ?? 0}
            onPress={() => onSelectDate(date)}
            style={cellStyle}
            testID={`${testIDPrefix}-${date}`}
          />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * The header and the day cells share the column width, which keeps each weekday above its days.
 * The grid relies on wrapping to start a new week after seven columns.
 */
const styles = StyleSheet.create({
  calendar: { gap: space.xs },
  titleRow: {
    // A long month may take two lines, which must not move the arrows either.
    minHeight: 2 * TITLE_LINE_HEIGHT * TEXT_MAX_SCALE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
  },
  title: { ...serif(20), flex: 1, lineHeight: TITLE_LINE_HEIGHT, textAlign: 'center' },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: `${CELL_PERCENT}%` },
  square: { aspectRatio: 1 },
  weekday: { ...sans(12, 'bold'), letterSpacing: 0.6, textAlign: 'center', color: colors.muted },
});
