import type { Href } from 'expo-router';
import { useAccount } from '@/state/account';

type ShopRoutes = Record<'search' | 'basket' | 'household', Href>;

const IN_APP: ShopRoutes = { search: '/shop', basket: '/shop/basket', household: '/shop/household' };
const PUBLIC: ShopRoutes = { search: '/prices', basket: '/basket', household: '/household' };

/** The shop's paths inside its tab, or those for visitors. */
export function shopRoutes(inApp: boolean): ShopRoutes {
  return inApp ? IN_APP : PUBLIC;
}

/** For the product screen, which is not told where it was opened from. */
export function useShopRoutes(): ShopRoutes {
  return shopRoutes(useAccount(({ user }) => user !== null));
}

/** Where leaving the shop leads. */
export function useHomePath(): Href {
  return useAccount(({ user }) => (user ? '/' : '/welcome'));
}
