import type { Href } from 'expo-router';

type ShopRoutes = Record<'search' | 'basket' | 'household', Href>;

const IN_APP: ShopRoutes = { search: '/shop', basket: '/shop/basket', household: '/shop/household' };
const PUBLIC: ShopRoutes = { search: '/prices', basket: '/basket', household: '/household' };

/** The shop's paths inside its tab, or those for visitors. */
export function shopRoutes(inApp: boolean): ShopRoutes {
  return inApp ? IN_APP : PUBLIC;
}
