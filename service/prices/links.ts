import { chainSearchUrl } from '@/lib/prices/chainLinks';
import { CHAIN_SHOPS } from '@/lib/prices/tables/chainShops';
import type { Product } from '../shelf/products';

/** A catalog comes from outside, so a page that it names counts only when it lies in the chain's own shop. */
function pageWithin(origin: string, page: string | undefined): string | null {
  const address = page && URL.canParse(page, origin) ? new URL(page, origin).href : '';
  return address.startsWith(`${origin}/`) ? address : null;
}

/** The product's page in the chain's web shop, else a search for it, else the front page. Null without a shop. */
export function shopAddress(chainId: string, product: Product | undefined): string | null {
  const origin = CHAIN_SHOPS.get(chainId)?.origin ?? null;
  if (!origin || !product) return origin;

  const { n: name, b: brand, c: category } = product.row;
  return pageWithin(origin, product.pages[chainId]) ?? chainSearchUrl(chainId, { name, brand, category }) ?? origin;
}
