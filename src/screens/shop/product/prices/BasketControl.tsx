import { router, useNavigationContainerRef, usePathname } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useBasketIsFull, useBasketQty } from '@/lib/prices/basket/useBasketQty';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { space } from '@/ui/theme/tokens';
import { BasketFull } from '../../kit/BasketFull';
import { QtyStepper } from '../../kit/QtyStepper';
import { useShopRoutes } from '../../kit/shopRoutes';

interface BasketControlProps {
  /** The shelf product. */
  id: string;
  /** Compact and in the accent colour, for the head and the bar. In a card it is a light pill of the card's width. */
  filled?: boolean;
}

export function BasketControl({ id, filled }: BasketControlProps) {
  const t = useT();
  const inBasket = useBasketQty(id) > 0;
  const full = useBasketIsFull();
  if (full && !inBasket) return <BasketFull />;

  return inBasket ? (
    <View style={[styles.row, !filled && styles.spread]}>
      <QtyStepper id={id} compact />
      <CompareLink />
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

function CompareLink() {
  const t = useT();
  const overShop = usePathname().startsWith('/price/');
  const basket = useShopRoutes().basket;
  const navigation = useNavigationContainerRef();

  function compare() {
    if (!overShop) return router.push(basket);
    if (!router.canDismiss()) return router.replace(basket);
    // In two moves, a task apart: made as one, the basket would take the shop's place in the browser's history.
    const stop = navigation.addListener('state', () => {
      stop();
      setTimeout(() => router.navigate(basket));
    });
    router.back();
  }

  return <TextButton role="link" label={`${t.shopCompare} ›`} aria-label={t.shopCompare} onPress={compare} />;
}

const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: space.md },
  spread: { justifyContent: 'space-between' },
  compact: { alignSelf: 'flex-start' },
});
