/*
 * Joins the plot and its legend into one chart and holds which chains are switched on. The history
 * and the offers become series, each series gets a name and perhaps a colour, and both children
 * draw from the same lines. A press in the legend changes the slots, and with them the colours.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { firstSlots, toggleSlot } from '@/lib/prices/chart/colorSlots';
import type { ChainPrice, PricePoint } from '@/lib/prices/history/pricePoint';
import { priceSeries } from '@/lib/prices/history/priceSeries';
import { DAY_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { Text } from '@/ui/text/Text';
import { colors, radius, space, type } from '@/ui/theme/tokens';
import { ChartLegend } from './ChartLegend';
import { Plot } from './Plot';

/**
 * The length is also the limit on chains: offers after the sixth get neither a line nor a chip.
 */
const LINE_COLORS = [colors.series1, colors.series2, colors.series3, colors.series4, colors.series5, colors.series6];
const SHORTEST_WINDOW_MS = 14 * DAY_MS;

interface PriceChartProps {
  history: readonly PricePoint[];
  /** The first three start switched on. Give the chart a key of these chains: other chains need a fresh chart. */
  offers: readonly ChainPrice[];
  /** By chain id. */
  names: Readonly<Record<string, string>>;
  today: LocalDate;
  money: Intl.NumberFormat;
  /** Null for none. */
  title?: string | null;
  days?: number;
  formatTick?: (price: number) => string;
  /**
   * Sets the chart on a padded panel instead of under a rule, and changes the ground that rings
   * the dots to match.
   */
  framed?: boolean;
}

/** Prices over time, a line for each chain. Nothing when there is too little history to show a course. */
export function PriceChart(props: PriceChartProps) {
  const t = useT();
  // The default title applies to undefined only, so null gets through and hides the heading.
  const { history, offers, names, today, money, title = t.priceChartTitle, days, formatTick, framed } = props;
  // A chain's position in the slots is its colour. They are worked out from the offers on the
  // first render alone, so later offers don't reset them.
  const [slots, setSlots] = useState(() => firstSlots(offers));

  const { series, ...span } = priceSeries(history, offers.slice(0, LINE_COLORS.length), today, days);
  // Comes after the hooks, which must run on each render. A span of 13 days draws nothing, one of
  // exactly 14 is drawn.
  if (series.length === 0 || span.end - span.start < SHORTEST_WINDOW_MS) return null;

  // A chain in slot 1 gets the second colour. For a chain in no slot, indexOf gives -1, which
  // finds no colour, and that means off. A chain without a known name shows its id.
  const lines = series.map((line) => ({
    ...line,
    name: names[line.retailer] ?? line.retailer,
    color: LINE_COLORS[slots.indexOf(line.retailer)],
  }));

  return (
    <View style={[styles.chart, framed ? styles.framed : styles.ruled]} testID="price-chart">
      {title === null ? null : <Text style={type.label}>{title}</Text>}
      <Plot
        span={span}
        lines={lines}
        money={money}
        formatTick={formatTick ?? money.format}
        ground={framed ? colors.paper : colors.paperElevated}
      />
      <ChartLegend lines={lines} onToggle={(retailer) => setSlots(toggleSlot(slots, retailer))} />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: space.sm },
  framed: { padding: 14, borderRadius: radius.sm, backgroundColor: colors.paper },
  ruled: { paddingTop: space.sm, borderTopWidth: 1, borderTopColor: colors.line },
});
