/*
 * The prices as the shop tab's first screen, with `inApp` where `/prices` passes `landing`.
 */
import { PricesScreen } from '@/screens/shop/browse/PricesScreen';

export default function ShopRoute() {
  return <PricesScreen inApp />;
}
