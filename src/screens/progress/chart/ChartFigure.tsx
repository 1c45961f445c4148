/*
 * Sets a large figure with its smaller unit on the left and an optional remark at the right edge,
 * all on one baseline.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space, tabular } from '@/ui/theme/tokens';

interface ChartFigureProps {
  figure: string;
  /**
   * An empty string leaves the unit out, along with the space before it.
   */
  unit: string;
  aside: string | null;
}

/** The large number above a chart. */
export function ChartFigure({ figure, unit, aside }: ChartFigureProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.figure}>
        {figure}
        {unit ? <Text style={styles.unit}> {unit}</Text> : null}
      </Text>
      {aside ? <Text style={styles.aside}>{aside}</Text> : null}
    </View>
  );
}

/**
 * The aside takes the remaining width and aligns its text right, which pushes it to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: space.sm },
  figure: { ...serif(38), ...tabular, lineHeight: 44 },
  unit: { ...sans(16, 'semibold'), color: colors.muted },
  aside: { ...sans(14), flex: 1, textAlign: 'right', color: colors.inkSoft },
});
