import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { euros } from '@/lib/prices/format';
import { Text } from '@/ui/text/Text';
import { serif, space } from '@/ui/theme/tokens';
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
  const [cheapest] = usePrices(food).offers;

  return (
    <View style={styles.bar}>
      <Text style={styles.from}>{cheapest && t.pricesFrom(money.format(cheapest.price))}</Text>
      <View>
        <BasketControl id={id} filled />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  from: { ...serif(19), flex: 1 },
});
