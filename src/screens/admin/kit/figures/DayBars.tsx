/*
 * Draws one bar per day, scaled to the largest amount, with a readout above and the first and last
 * dates below. Hovering over a bar or pressing it picks its day for the readout. With no pick the
 * readout shows `summary` or, without one, the last day.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import type { LocalDate } from '@/lib/time/localDate';
import { Touchable } from '@/ui/controls/Touchable';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

/**
 * Less than the strip's height of 116, so the tallest bar still fits in it.
 */
const TALLEST = 110;
/** With less room for a day than this, the gaps would leave nothing of the bars. */
const GAPS_FROM = 2;

interface DayBarsProps {
  /**
   * In order of date, as the two ends label the axis, and each day once, as the day is both the
   * key of its bar and what a pick is found by.
   */
  days: readonly { day: LocalDate }[];
  /**
   * Called with the place in `days`, so the caller's figures must follow the same order.
   */
  value: (index: number) => number;
  format: (value: number) => string;
  color?: string;
  /** The readout while no day is picked. */
  summary?: string;
}

/**
 * With a top of 200, an amount of 100 gives 55, and an amount of 2 gives 1.1, which is raised to 3
 * to stay visible. Zero gives a line of 1. The division is reached only for a positive amount, so
 * `top` cannot be zero there.
 */
function heightOf(amount: number, top: number): number {
  return amount > 0 ? Math.max(3, (amount / top) * TALLEST) : 1;
}

export function DayBars({ days, value, format, color = colors.oliveMid, summary }: DayBarsProps) {
  const t = useT();
  const dates = useDates();
  const [width, measure] = useMeasuredWidth();
  // By its day and not its place, so that a pick never moves to another day when the period changes.
  const [pickedDay, pick] = useState<LocalDate | null>(null);

  const bars = days.map(({ day }, index) => ({ day, amount: value(index) }));
  const [first, last] = [bars[0], bars.at(-1)];
  if (!first || !last) return <Muted>{t.admNoData}</Muted>;
  const top = Math.max(...bars.map(({ amount }) => amount));
  // A picked day outside the present days is not found and counts as no pick, but it is remembered
  // and shows again if the day comes back.
  const picked = bars.find(({ day }) => day === pickedDay) ?? (summary ? undefined : last);

  // A year of 365 bars gets its gaps from a width of 730. When the pointer leaves a bar, the pick
  // is cleared only if there is a summary to return to; otherwise the last day hovered over stays.
  return (
    <View style={styles.chart}>
      <Text style={styles.readout}>
        {picked ? `${dates.day(picked.day)} · ` : summary}
        {picked ? <Text style={sans(14, 'bold')}>{format(picked.amount)}</Text> : null}
      </Text>
      <View onLayout={measure} style={[styles.strip, width >= bars.length * GAPS_FROM && styles.gaps]}>
        {bars.map(({ day, amount }) => (
          <Touchable
            key={day}
            aria-label={`${dates.day(day)}: ${format(amount)}`}
            // A year of bars would be hundreds of tab stops.
            tabIndex={-1}
            onPress={() => pick(day)}
            onHoverIn={() => pick(day)}
            onHoverOut={() => summary && pick(null)}
            style={[styles.day, day === picked?.day && styles.picked]}
          >
            <View
              style={[styles.bar, { height: heightOf(amount, top), backgroundColor: amount > 0 ? color : colors.line }]}
            />
          </Touchable>
        ))}
      </View>
      <View style={styles.axis}>
        <Text style={styles.end}>{dates.short(first.day)}</Text>
        <Text style={styles.end}>{dates.short(last.day)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: space.xxs },
  readout: { ...sans(14), color: colors.inkSoft },
  strip: { flexDirection: 'row', height: 116 },
  gaps: { gap: 1 },
  day: { flex: 1, justifyContent: 'flex-end' },
  picked: { opacity: 0.6 },
  bar: { borderTopLeftRadius: 2, borderTopRightRadius: 2 },
  axis: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { ...sans(12), color: colors.muted },
});
