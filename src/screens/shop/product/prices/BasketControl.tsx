import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { Button } from '@/ui/controls/Button';
import { QtyStepper } from '../../kit/QtyStepper';
import { useBasketQty } from '../../kit/useBasketQty';

interface BasketControlProps {
  /** The shelf product. */
  id: string;
  /** Compact and in the accent colour, for the head and the bar. In a card it is a light pill of the card's width. */
  filled?: boolean;
}

export function BasketControl({ id, filled }: BasketControlProps) {
  const t = useT();
  const inBasket = useBasketQty(id) > 0;

  return inBasket ? (
    <View style={styles.row}>
      <QtyStepper id={id} compact />
    </View>
  ) : (
    <Button
      label={t.shopAdd}
      icon="basket-outline"
      size="sm"
      variant={filled ? 'primary' : 'secondary'}
      onPress={() => useBasket.getState().add(id)}
      style={filled && styles.compact}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  compact: { alignSelf: 'flex-start' },
});
