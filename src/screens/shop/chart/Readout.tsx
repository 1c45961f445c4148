/*
 * Shows a small box with a day and, for each line it is given, the chain's colour, name and price
 * on that day. It looks the prices up with the same function as the dots on the plot, so both
 * agree for the same day.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import { priceDay } from '@/lib/prices/format';
import { dayAt } from '@/lib/prices/history/pricePoint';
import { priceOn } from '@/lib/prices/history/priceSeries';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, shadows, space, tabular } from '@/ui/theme/tokens';
import type { ChartLine } from './chartLine';

interface ReadoutProps {
  day: number;
  /**
   * In the order given, which is the reverse of how the lines are painted.
   */
  lines: readonly ChartLine[];
  money: Intl.NumberFormat;
  /**
   * Has to place the box sideways, with left or right; the box itself fixes just its top.
   */
  style: StyleProp<ViewStyle>;
}

/** What each chain asked on one day. */
export function Readout({ day, lines, money, style }: ReadoutProps) {
  const locale = useUiLocale();
  return (
    <View style={[styles.box, style]} testID="price-readout">
      <Text style={styles.day}>{priceDay(dayAt(day), locale)}</Text>
      {lines.map((line) => {
        // A chain without a price keeps its row and shows a dash, so the number of rows stays the
        // same while the pointer moves.
        const price = priceOn(line, day);
        return (
          <View key={line.retailer} style={styles.row}>
            <View style={[styles.dot, { backgroundColor: line.color }]} />
            <Text numberOfLines={1} style={styles.name}>
              {line.name}
            </Text>
            <Text style={styles.price}>{price === null ? '—' : money.format(price)}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The name may shrink and is then cut to one line, while the price keeps its full width.
 */
const styles = StyleSheet.create({
  box: {
    ...raised,
    ...shadows.card,
    position: 'absolute',
    top: 0,
    minWidth: 140,
    gap: 2,
    padding: space.xs,
    borderRadius: radius.xs,
  },
  day: { ...sans(12, 'semibold'), color: colors.muted },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  name: { ...sans(12), flexGrow: 1, flexShrink: 1, color: colors.inkSoft },
  price: { ...sans(12, 'bold'), ...tabular, flexShrink: 0 },
});
