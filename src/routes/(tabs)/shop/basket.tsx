/*
 * The basket within the shop tab. The route outside the tabs shows it without `inApp`.
 */
import { BasketScreen } from '@/screens/shop/basket/BasketScreen';

export default function ShopBasketRoute() {
  return <BasketScreen inApp />;
}
