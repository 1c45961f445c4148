/*
 * Offers the preset periods and, where there is a pointer, two buttons for the ends of a custom
 * one. The caller owns both the key and the range, and each change reports the two together, so
 * they cannot drift apart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import { moveEnd, PERIOD_KEYS, type PeriodKey, type PeriodRange, periodFor } from '@/lib/admin/periods';
import { DayPicker } from '@/ui/calendar/DayPicker';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { usePointer } from '@/ui/scroll/mouse';
import { SideScroll } from '@/ui/scroll/SideScroll';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { QuietButton } from './QuietButton';
import { Segmented } from './Segmented';

interface PeriodPickerProps {
  value: PeriodKey;
  period: PeriodRange;
  onChange: (key: PeriodKey, range: PeriodRange) => void;
}

export function PeriodPicker({ value, period, onChange }: PeriodPickerProps) {
  const t = useT();
  const atDesk = usePointer();
  const wide = useWideLayout();
  // A preset gets its range from periodFor. `custom` has none of its own and takes over the range
  // in force, so the switch changes no dates and the user moves the ends from there.
  const presets = (
    <Segmented
      small
      options={PERIOD_KEYS.map((key) => ({ key, label: t.admPeriods[key] }))}
      value={value}
      onChange={(key) => onChange(key, key === 'custom' ? period : periodFor(key))}
    />
  );

  return (
    <View style={styles.picker}>
      {/* Wrapped, they would take up to four lines of a phone's screen. */}
      {wide ? presets : <SideScroll>{presets}</SideScroll>}
      {value === 'custom' && atDesk ? (
        <PeriodEnds period={period} onChange={(range) => onChange(value, range)} />
      ) : null}
    </View>
  );
}

interface PeriodEndsProps {
  period: PeriodRange;
  onChange: (range: PeriodRange) => void;
}

function PeriodEnds({ period, onChange }: PeriodEndsProps) {
  const { day } = useDates();
  // Names the end that is being moved and doubles as the calendar's open state: null means closed.
  const [moving, setMoving] = useState<keyof PeriodRange | null>(null);
  // One calendar serves both ends, so moveEnd must be told which of them the date is for. A pick
  // leaves `moving` as it is; only `onClose` sets it back to null. When both ends fall on one day,
  // the Set holds a single mark.
  return (
    <View style={styles.ends}>
      <QuietButton label={day(period.from)} onPress={() => setMoving('from')} />
      <Muted>–</Muted>
      <QuietButton label={day(period.to)} onPress={() => setMoving('to')} />
      <DayPicker
        visible={moving !== null}
        selected={moving && period[moving]}
        marked={new Set([period.from, period.to])}
        onSelect={(date) => moving && onChange(moveEnd(period, moving, date))}
        onClose={() => setMoving(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { flexShrink: 1, maxWidth: '100%', gap: space.xs },
  ends: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
