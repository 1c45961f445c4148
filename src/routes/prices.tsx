/*
 * The prices outside the tabs. `landing` holds only for a user of exactly null, so undefined does
 * not count.
 */
import { PricesScreen } from '@/screens/shop/browse/PricesScreen';
import { useAccount } from '@/state/account';

export default function PricesRoute() {
  return <PricesScreen landing={useAccount(({ user }) => user === null)} />;
}
