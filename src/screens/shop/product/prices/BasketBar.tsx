/*
 * Shows the lowest price of a food beside its basket control, in one slim bar. The price comes
 * from usePrices, while the control works from the shelf product's id alone, so it is there even
 * before a price is.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { euros } from '@/lib/prices/format';
import { Text } from '@/ui/text/Text';
import { serif, space } from '@/ui/theme/tokens';
import { SampleLine } from '../../kit/SampleLine';
import { BasketControl } from './BasketControl';
import { usePrices } from './usePrices';

interface BasketBarProps {
  food: Food;
  /** The shelf product. */
  id: string;
}

export function BasketBar({ food, id }: BasketBarProps) {
  const t = useT();
  const money = euros(useUiLocale());
  const { prices, offers } = usePrices(food);
  // Undefined for an empty list. The price text is then blank, but its column keeps its place and
  // the control doesn't jump.
  const [cheapest] = offers;

  return (
    <View style={styles.bar}>
      <View style={styles.price}>
        <Text style={serif(19)}>{cheapest && t.pricesFrom(money.format(cheapest.price))}</Text>
        <SampleLine of={prices} />
      </View>
      <View style={styles.control}>
        <BasketControl id={id} filled />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  price: { flex: 1 },
  control: { maxWidth: '60%' },
});
