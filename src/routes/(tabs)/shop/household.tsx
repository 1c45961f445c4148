/*
 * The household within the shop tab. The route outside the tabs leaves `inApp` out.
 */
import { HouseholdScreen } from '@/screens/shop/household/HouseholdScreen';

export default function ShopHouseholdRoute() {
  return <HouseholdScreen inApp />;
}
