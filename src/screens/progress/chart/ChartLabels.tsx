/*
 * Places the text of a chart over its drawing: one label per tick in the left gutter, and the
 * level's label inside the plot. Both use the y positions of the geometry that also drives the
 * shapes, so text and lines agree.
 */
import { StyleSheet } from 'react-native';
import { type ChartGeometry, GUTTER } from '@/lib/body/chartGeometry';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';

/**
 * Serves as line height and in the offsets, so the two must change together. For y = 100 a tick's
 * top is 92, which centres it on its line; a level's top is 83, so it ends 1 above.
 */
const LABEL_HEIGHT = 16;
const TICK_GAP = 6;

interface ChartLabelsProps {
  geometry: ChartGeometry;
  formatTick: (value: number) => string;
}

export function ChartLabels({ geometry: { ticks, level }, formatTick }: ChartLabelsProps) {
  return (
    <>
      {ticks.map(({ value, y }) => (
        <Text key={value} numberOfLines={1} style={[styles.tick, { top: y - LABEL_HEIGHT / 2 }]}>
          {formatTick(value)}
        </Text>
      ))}
      {level ? <Text style={[styles.level, { top: level.y - LABEL_HEIGHT - 1 }]}>{level.label}</Text> : null}
    </>
  );
}

/**
 * Without the const assertion, position would widen to string and no longer fit the style type.
 */
const label = { position: 'absolute', lineHeight: LABEL_HEIGHT } as const;

const styles = StyleSheet.create({
  tick: {
    ...sans(11),
    ...label,
    ...tabular,
    left: 0,
    width: GUTTER - TICK_GAP,
    textAlign: 'right',
    color: colors.muted,
  },
  // On a ground of its own, for bars may rise behind it.
  level: {
    ...sans(11, 'bold'),
    ...label,
    left: GUTTER,
    paddingHorizontal: space.xxs,
    borderRadius: space.xxs,
    color: colors.oliveMid,
    backgroundColor: colors.paperElevated,
  },
});
