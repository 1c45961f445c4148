import { isOneOf } from '@/lib/values/lists';

/** What the product screen is open for: to look, to choose a food for the screen beneath, or to log a meal. */
export type ProductMode = 'view' | 'pick' | 'log';

export function productMode(param: string, shop: boolean): ProductMode {
  if (shop) return 'view';
  return isOneOf(['view', 'pick'], param) ? param : 'log';
}

export type BasketPlace = 'head' | 'bar' | 'card';

/** Where the screen offers the basket. A scanned pack has a shelf product only through its prices, so it gets the card. */
export function basketPlace(mode: ProductMode, isShelfProduct: boolean, wide: boolean): BasketPlace | null {
  if (mode === 'pick') return null;
  if (!isShelfProduct) return 'card';
  if (wide) return 'head';
  return mode === 'view' ? 'bar' : 'card';
}
