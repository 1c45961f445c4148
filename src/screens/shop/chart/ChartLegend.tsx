/*
 * Draws a chip for each chain of the chart, which names its line and switches it on or off. It
 * holds no state: a press is reported upwards, and the new lines come back with or without a
 * colour.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans } from '@/ui/theme/tokens';
import type { ChartLine } from './chartLine';

interface ChartLegendProps {
  /**
   * Includes the chains that are off, for their chips are the way to switch them on again.
   */
  lines: readonly ChartLine[];
  onToggle: (retailer: string) => void;
}

/**
 * The colour alone decides whether a chip is on. Without one, the box is unchecked, the border
 * dashed, the mark grey and the name muted.
 */
export function ChartLegend({ lines, onToggle }: ChartLegendProps) {
  return (
    <View style={styles.legend}>
      {lines.map(({ retailer, name, color }) => (
        <Touchable
          key={retailer}
          role="checkbox"
          aria-checked={color !== undefined}
          onPress={() => onToggle(retailer)}
          hitSlop={3}
          style={[styles.chip, color ? raised : styles.offChip]}
        >
          <View style={[styles.mark, { backgroundColor: color ?? colors.lineStrong }]} />
          <Text style={[styles.name, !color && styles.offName]}>{name}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: radius.pill,
  },
  offChip: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.lineStrong },
  mark: { width: 12, height: 3, borderRadius: radius.pill },
  name: { ...sans(13, 'semibold'), color: colors.inkSoft },
  offName: { color: colors.muted },
});
