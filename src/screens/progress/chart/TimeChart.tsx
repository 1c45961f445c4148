import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import {
  axisDates,
  type ChartData,
  chartGeometry,
  GUTTER,
  type Mark,
  nearestMark,
  PLOT_HEIGHT,
  RIGHT_MARGIN,
} from '@/lib/body/chartGeometry';
import { formatDay } from '@/lib/time/format';
import { dotted } from '@/lib/values/text/dotted';
import { gestures } from '@/platform/input/gestures';
import { usePointedX } from '@/ui/chart/usePointedX';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular, touches } from '@/ui/theme/tokens';
import { ChartLabels } from './ChartLabels';
import { ChartShapes } from './ChartShapes';

interface TimeChartProps {
  data: ChartData;
  formatValue: (value: number) => string;
  formatTick?: (value: number) => string;
  unit: string;
  /** What a screen reader says in place of the drawing. */
  describe: string;
}

/** A day series as a line or as bars. Its footer names the day under the finger or the mouse. */
export function TimeChart({ data, formatValue, formatTick = formatValue, unit, describe }: TimeChartProps) {
  const locale = useUiLocale();
  const [width, measure] = useMeasuredWidth();
  const [pointedX, pointing] = usePointedX();
  const geometry = useMemo(() => chartGeometry(data, width), [data, width]);
  const picked = pointedX === null ? undefined : nearestMark(geometry.marks, pointedX);
  const { dates, pattern } = axisDates(data);

  function caption({ date, value }: Mark): string {
    return dotted(formatDay(date, 'd MMM yyyy', locale), `${formatValue(value)} ${unit}`.trimEnd());
  }

  return (
    <View style={styles.chart}>
      <View
        accessible
        role="img"
        aria-label={describe}
        onLayout={measure}
        {...pointing}
        style={[styles.plot, gestures.sideDragSurface]}
      >
        {width > 0 ? (
          // Nothing inside takes the pointer, so its position is always measured from the plot.
          <View style={[StyleSheet.absoluteFill, touches.none]}>
            <ChartShapes kind={data.kind} geometry={geometry} width={width} picked={picked} />
            <ChartLabels geometry={geometry} formatTick={formatTick} />
          </View>
        ) : null}
      </View>
      <View style={styles.footer}>
        {picked ? (
          <Text style={styles.caption}>{caption(picked)}</Text>
        ) : (
          dates.map((date) => (
            <Text key={date} style={styles.date}>
              {formatDay(date, pattern, locale)}
            </Text>
          ))
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The top tick's label, and a level's on it, reach above the plot.
  chart: { gap: 6, marginTop: space.sm },
  plot: { height: PLOT_HEIGHT },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 20,
    marginLeft: GUTTER,
    marginRight: RIGHT_MARGIN,
  },
  caption: { ...sans(14, 'semibold'), ...tabular, lineHeight: 20 },
  date: { ...sans(12), color: colors.muted },
});
