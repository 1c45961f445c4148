import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasketIsFull } from '@/lib/prices/basket/useBasketQty';
import { MAX_LINES } from '@/state/stored/savedBasket';
import { Banner } from '@/ui/notices/Banner';

interface BasketFullProps {
  style?: StyleProp<ViewStyle>;
}

/** Says why no further product can be added, for as long as that is so. */
export function BasketFull({ style }: BasketFullProps) {
  const t = useT();
  if (!useBasketIsFull()) return null;
  return (
    <View style={style}>
      <Banner tone="warning">{t.basketFull(MAX_LINES)}</Banner>
    </View>
  );
}
