/*
 * Draws the price plot and follows the pointer over it. The measured width and the prices of the
 * visible lines make one scale, which the labels, the lines and the readout's position all depend
 * on. Pointing selects a day; that day moves the dots and opens the readout.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { niceTicks } from '@/lib/prices/chart/axes';
import { GUTTER, PLOT_HEIGHT, plotScale } from '@/lib/prices/chart/geometry';
import type { TimeSpan } from '@/lib/prices/history/priceSeries';
import { DAY_MS } from '@/lib/time/instant';
import { gestures } from '@/platform/input/gestures';
import { usePointedX } from '@/ui/chart/usePointedX';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { space, touches } from '@/ui/theme/tokens';
import { AxisLabels, MONTH_ROW_ROOM } from './AxisLabels';
import type { ChartLine } from './chartLine';
import { PlotLines } from './PlotLines';
import { Readout } from './Readout';

const READOUT_GAP = 8;

interface PlotProps {
  span: TimeSpan;
  lines: readonly ChartLine[];
  money: Intl.NumberFormat;
  formatTick: (price: number) => string;
  /** The colour behind the plot. */
  ground: string;
}

export function Plot({ span, lines, money, formatTick, ground }: PlotProps) {
  const t = useT();
  const [width, measure] = useMeasuredWidth();
  const [pointedX, pointing] = usePointedX();

  const shown = lines.filter(({ color }) => color);
  // With all chains off, the prices of all lines keep the axis in place; Math.min of an empty list
  // would be Infinity. The lines themselves must not be empty.
  const prices = (shown.length > 0 ? shown : lines).flatMap(({ low, high }) => [low, high]);
  const ticks = niceTicks(Math.min(...prices), Math.max(...prices));
  // The width is 0 until the first layout, so nothing is drawn from this scale before then.
  const scale = plotScale(span, ticks, width);

  const pointed = pointedX !== null;
  // Without a pointer, the dots rest on the day that starts 24 hours before the span ends.
  const day = pointed ? scale.dayUnder(pointedX) : span.end - DAY_MS;
  const dayX = scale.x(day + DAY_MS / 2);
  // The readout goes to the side with more room, the middle being halfway between the gutter and
  // the right edge. For a width of 340 and a day at 300 in the right half, right is 340 - 300 + 8
  // = 48.
  const beside = dayX > (GUTTER + width) / 2 ? { right: width - dayX + READOUT_GAP } : { left: dayX + READOUT_GAP };
  // Read out in place of the drawing: the lowest and highest price of each visible chain.
  const ranges = shown.map(({ name, low, high }) => t.priceChartRange(name, money.format(low), money.format(high)));

  return (
    <View
      accessible
      role="img"
      aria-label={ranges.join('. ')}
      onLayout={measure}
      {...pointing}
      style={[styles.plot, gestures.sideDragSurface]}
    >
      {width > 0 ? (
        // Nothing inside takes the pointer, so its position is always measured from the plot.
        <View style={[StyleSheet.absoluteFill, touches.none]}>
          <AxisLabels span={span} ticks={ticks} scale={scale} formatTick={formatTick} />
          <PlotLines
            lines={shown}
            ticks={ticks}
            scale={scale}
            width={width}
            day={day}
            pointed={pointed}
            ground={ground}
          />
          {pointed ? <Readout day={day} lines={shown} money={money} style={beside} /> : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Raised, for a readout of many chains reaches over the legend.
  plot: { zIndex: 1, height: PLOT_HEIGHT, marginTop: space.xxs, marginBottom: MONTH_ROW_ROOM },
});
