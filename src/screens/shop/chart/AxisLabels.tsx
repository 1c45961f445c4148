/*
 * Writes the prices beside the chart's plot and the months below it. Both kinds of label are
 * placed absolutely with the scale that also places the lines, so they must share a parent whose
 * origin is the plot's top left corner.
 */
import { StyleSheet } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import { monthTicks } from '@/lib/prices/chart/axes';
import { GUTTER, PLOT_HEIGHT, type PlotScale } from '@/lib/prices/chart/geometry';
import { dayAt } from '@/lib/prices/history/pricePoint';
import type { TimeSpan } from '@/lib/prices/history/priceSeries';
import { formatMonthShort } from '@/lib/time/format';
import { Text } from '@/ui/text/Text';
import { colors, sans, tabular } from '@/ui/theme/tokens';

const LABEL_HEIGHT = 16;
const MONTH_WIDTH = 40;
const MONTH_GAP = 6;

/** What the months take below the plot. */
export const MONTH_ROW_ROOM = MONTH_GAP + LABEL_HEIGHT;

interface AxisLabelsProps {
  span: TimeSpan;
  ticks: readonly number[];
  scale: PlotScale;
  formatTick: (price: number) => string;
}

/**
 * Each label is moved back by half its own size to centre it on its tick: a price at y 100 gets
 * top 92, and a month at x 200 gets left 180.
 */
export function AxisLabels({ span, ticks, scale, formatTick }: AxisLabelsProps) {
  const locale = useUiLocale();
  return (
    <>
      {ticks.map((tick) => (
        <Text key={tick} numberOfLines={1} style={[styles.price, { top: scale.y(tick) - LABEL_HEIGHT / 2 }]}>
          {formatTick(tick)}
        </Text>
      ))}
      {monthTicks(span).map((month) => (
        <Text key={month} style={[styles.month, { left: scale.x(month) - MONTH_WIDTH / 2 }]}>
          {formatMonthShort(dayAt(month), locale)}
        </Text>
      ))}
    </>
  );
}

/**
 * The line height has to equal LABEL_HEIGHT, or the half taken off above would no longer centre
 * the text.
 */
const label = { ...sans(11), position: 'absolute', lineHeight: LABEL_HEIGHT, color: colors.muted } as const;

/**
 * Months start below the plot's own height, so the parent must keep MONTH_ROW_ROOM free under it.
 */
const styles = StyleSheet.create({
  price: { ...label, ...tabular, left: 0, width: GUTTER },
  month: { ...label, top: PLOT_HEIGHT + MONTH_GAP, width: MONTH_WIDTH, textAlign: 'center' },
});
