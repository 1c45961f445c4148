/*
 * Shows the chosen day as a row that can be pressed and, while open, a month calendar beneath it.
 * It keeps no state: the day, the month on show and the open flag come in as props, and the
 * callbacks only report what was pressed. The parent has to pass the new values back, or nothing
 * changes on screen.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatLocalDateLong } from '@/lib/time/format';
import { type LocalDate, shiftLocalMonth } from '@/lib/time/localDate';
import { CalendarMonth } from '@/ui/calendar/CalendarMonth';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Icon } from '@/ui/icon/Icon';
import { centredColumn } from '@/ui/page/columns';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans } from '@/ui/theme/tokens';

/**
 * One empty set for all renders, so the calendar gets the same object each time. It is shared, so
 * no day may be added to it.
 */
const NO_DAYS = new Set<LocalDate>();

interface DayChoiceProps {
  day: LocalDate;
  /** A day of the month that the calendar shows. */
  monthAnchor: LocalDate;
  open: boolean;
  onToggle: () => void;
  onShowMonth: (anchor: LocalDate) => void;
  onChoose: (day: LocalDate) => void;
}

/** A day, written out, that unfolds a calendar. */
export function DayChoice({ day, monthAnchor, open, onToggle, onShowMonth, onChoose }: DayChoiceProps) {
  const t = useT();
  const written = formatLocalDateLong(day, useUiLocale());

  // Months are stepped from monthAnchor and not from day, so a second step goes on from the month
  // last shown while the chosen day stays selected.
  return (
    <>
      <Touchable aria-label={`${t.pickADay}, ${written}`} aria-expanded={open} onPress={onToggle} style={styles.row}>
        <Icon name="calendar-outline" size={20} color={colors.oliveMid} />
        <Text style={styles.day}>{written}</Text>
        <FoldChevron open={open} />
      </Touchable>
      {open ? (
        <View style={styles.calendar}>
          <CalendarMonth
            monthAnchor={monthAnchor}
            selected={day}
            marked={NO_DAYS}
            onSelectDate={onChoose}
            onShiftMonth={(direction) => onShowMonth(shiftLocalMonth(monthAnchor, direction))}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    ...raised,
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    borderRadius: radius.sm,
  },
  day: { ...sans(17), flex: 1 },
  calendar: centredColumn(380),
});
