/*
 * Draws the grid, the price lines and a dot on each line for one day, as a single SVG. The canvas
 * is larger than the plot, so that dots on its edge aren't cut off. Its shift up and the group's
 * shift down cancel out, which keeps the coordinates those of the shared scale.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Line, Path } from 'react-native-svg';
import { GUTTER, PLOT_HEIGHT, type PlotScale, stepPath } from '@/lib/prices/chart/geometry';
import { priceOn } from '@/lib/prices/history/priceSeries';
import { DAY_MS } from '@/lib/time/instant';
import { colors } from '@/ui/theme/tokens';
import type { ChartLine } from './chartLine';

const STROKE = 2;
const DOT_RADIUS = 5;
/** Room around the plot for a dot that sits on its edge. */
const BLEED = DOT_RADIUS + STROKE;

interface PlotLinesProps {
  lines: readonly ChartLine[];
  ticks: readonly number[];
  scale: PlotScale;
  width: number;
  /** The day that carries the dots. */
  day: number;
  /**
   * Adds the upright line through the day; the dots are drawn either way.
   */
  pointed: boolean;
  /**
   * Rings each dot in the background's colour, which sets it off from the lines it covers.
   */
  ground: string;
}

export function PlotLines({ lines, ticks, scale, width, day, pointed, ground }: PlotLinesProps) {
  const { x, y } = scale;
  const dayX = x(day + DAY_MS / 2);
  // SVG paints later shapes over earlier ones, so reversing puts the first chain on top. The copy
  // is needed because reverse changes its array in place.
  const firstOnTop = [...lines].reverse();

  return (
    <Svg width={width + BLEED} height={PLOT_HEIGHT + 2 * BLEED} style={styles.canvas}>
      <G transform={`translate(0 ${BLEED})`}>
        {ticks.map((tick) => (
          <Line key={tick} x1={GUTTER} x2={width} y1={y(tick)} y2={y(tick)} stroke={colors.line} />
        ))}
        {pointed ? <Line x1={dayX} x2={dayX} y1={0} y2={PLOT_HEIGHT} stroke={colors.muted} /> : null}
        <G fill="none" strokeWidth={STROKE} strokeLinejoin="round">
          {firstOnTop.map(({ retailer, steps, color }) => (
            <Path key={retailer} d={stepPath(steps, scale)} stroke={color} />
          ))}
        </G>
        <G stroke={ground} strokeWidth={STROKE}>
          {firstOnTop.map((line) => {
            // A chain without a price on this day gets no dot, though its path stays. The test is
            // for null, so a price of 0 would still count.
            const price = priceOn(line, day);
            if (price === null) return null;
            return <Circle key={line.retailer} cx={dayX} cy={y(price)} r={DOT_RADIUS} fill={line.color} />;
          })}
        </G>
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: -BLEED, left: 0 },
});
