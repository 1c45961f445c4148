/*
 * Draws a chart's lines, bars and dot as SVG from a finished geometry. Later elements cover
 * earlier ones, so the order is tick lines, guide, series, level, pointer line and dot. The series
 * is memoized apart from the rest, so moving the pointer redraws only the cheap parts.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Line, Path } from 'react-native-svg';
import {
  areaPath,
  barsPath,
  type ChartData,
  type ChartGeometry,
  GUTTER,
  linePath,
  type Mark,
  PLOT_HEIGHT,
  RIGHT_MARGIN,
} from '@/lib/body/chartGeometry';
import { colors } from '@/ui/theme/tokens';

const STROKE = 2;
const DOT_RADIUS = 5;
/** Room above and below the plot for a dot that sits on its edge. */
const BLEED = DOT_RADIUS + STROKE;

interface ChartShapesProps {
  kind: ChartData['kind'];
  geometry: ChartGeometry;
  width: number;
  /**
   * The mark under the pointer, or undefined while nothing is pointed at.
   */
  picked?: Mark;
}

export function ChartShapes({ kind, geometry, width, picked }: ChartShapesProps) {
  const { ticks, marks, guide, level } = geometry;
  // Tick lines and the level share these ends, so they run from the gutter to the right margin.
  const across = { x1: GUTTER, x2: width - RIGHT_MARGIN };
  // A line chart always marks a point if it has one: the picked mark, or else the last. Bars get
  // no dot, and at(-1) on an empty list gives undefined, so none is drawn there either.
  const dot = kind === 'line' ? (picked ?? marks.at(-1)) : undefined;
  // A year has hundreds of bars, and the pointer redraws this with every move.
  const series = useMemo(
    () =>
      kind === 'bars' ? (
        <Path d={barsPath(geometry)} fill={colors.olive} />
      ) : (
        <>
          <Path d={areaPath(geometry.marks)} fill={colors.olive} opacity={0.1} />
          <Path d={linePath(geometry.marks)} stroke={colors.olive} strokeWidth={STROKE} />
        </>
      ),
    [kind, geometry],
  );

  // BLEED is 5 + 2 = 7, so the canvas is 14 taller than the plot. The group moves down by 7 and
  // the canvas style moves up by 7; the two cancel out, and y = 0 stays at the top of the plot.
  // Changing only one would shift the shapes against the labels.
  return (
    <Svg width={width} height={PLOT_HEIGHT + 2 * BLEED} style={styles.canvas}>
      <G transform={`translate(0 ${BLEED})`} fill="none" strokeLinecap="round" strokeLinejoin="round">
        {ticks.map(({ value, y }) => (
          <Line key={value} {...across} y1={y} y2={y} stroke={colors.line} />
        ))}
        {guide.length > 0 ? <Path d={linePath(guide)} stroke={colors.lineStrong} strokeWidth={STROKE} /> : null}
        {series}
        {level ? (
          <>
            {/* Cuts through the bars, against which a thin line would be lost. */}
            {kind === 'bars' ? (
              <Line {...across} y1={level.y} y2={level.y} stroke={colors.paperElevated} strokeWidth={3} />
            ) : null}
            <Line {...across} y1={level.y} y2={level.y} stroke={colors.oliveMid} />
          </>
        ) : null}
        {picked ? <Line x1={picked.x} x2={picked.x} y1={0} y2={PLOT_HEIGHT} stroke={colors.muted} /> : null}
        {dot ? (
          <Circle
            cx={dot.x}
            cy={dot.y}
            r={DOT_RADIUS}
            fill={colors.olive}
            stroke={colors.paperElevated}
            strokeWidth={STROKE}
          />
        ) : null}
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: -BLEED, left: 0 },
});
