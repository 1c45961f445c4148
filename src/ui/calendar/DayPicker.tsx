/*
 * Shows one month in a sheet and hands the chosen date to the owner. The month on view follows an
 * anchor date held apart from `selected`, so paging changes the anchor and chooses nothing. A
 * pressed day and the jump to today both go through `pick`, which reports the date and then asks
 * to close.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { type LocalDate, localDateOf, shiftLocalMonth } from '@/lib/time/localDate';
import { Button } from '../controls/Button';
import { Dialog } from '../dialog/Dialog';
import { centredColumn } from '../page/columns';
import { CalendarMonth } from './CalendarMonth';

interface DayPickerProps {
  visible: boolean;
  selected?: LocalDate | null;
  marked: ReadonlySet<LocalDate>;
  title?: string;
  /** Leaves out the jump to today. */
  noToday?: boolean;
  onSelect: (date: LocalDate) => void;
  onClose: () => void;
}

export function DayPicker({ visible, selected, marked, title, noToday, onSelect, onClose }: DayPickerProps) {
  const t = useT();
  const [anchor, setAnchor] = useState(selected ?? localDateOf());

  // Reopening drops the month that was paged to last time. As a layout effect it runs before the
  // paint, so that old month does not flash up first. While hidden, the anchor is left as it was.
  useLayoutEffect(() => {
    if (visible) setAnchor(selected ?? localDateOf());
  }, [visible, selected]);

  // The anchor moves too, so a jump to today from another month also turns the calendar to
  // today's.
  function pick(date: LocalDate) {
    setAnchor(date);
    onSelect(date);
    onClose();
  }

  return (
    <Dialog visible={visible} onClose={onClose} size="sheet" title={title ?? t.pickADay} testID="day-picker">
      <ScrollView contentContainerStyle={styles.calendar}>
        <CalendarMonth
          monthAnchor={anchor}
          selected={selected}
          marked={marked}
          onSelectDate={pick}
          onShiftMonth={(direction) => setAnchor(shiftLocalMonth(anchor, direction))}
          testIDPrefix="pick-day"
        />
      </ScrollView>
      {noToday ? null : <Button label={t.jumpToToday} variant="secondary" onPress={() => pick(localDateOf())} />}
      <Button label={t.close} variant="ghost" onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // The cells are square: any wider, and six weeks would not fit a laptop's window.
  calendar: centredColumn(380),
});
