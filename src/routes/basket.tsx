import { BasketScreen } from '@/screens/shop/basket/BasketScreen';

export default function BasketRoute() {
  return <BasketScreen />;
}
