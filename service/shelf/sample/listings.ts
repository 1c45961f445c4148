/*
 * Turns a product of the tables into the packs that brands and chains sell. The product's reach
 * sets how many brands make it, how many chains have an own label for it and how widely it is
 * stocked. Each choice is drawn by lot from names, so it comes out the same on every run, and
 * renaming a brand or product draws anew.
 */
import { chance, pickSome, spread } from './chance';
import { type Pack, parsePack } from './pack';
import type { Brand, Product, Reach } from './range';
import { CHAINS, type Chain } from './tables/chains';

const REACHES: Record<Reach, { brands: number; ownLabels: number; stocked: number }> = {
  staple: { brands: 3, ownLabels: 2, stocked: 1 },
  common: { brands: 2, ownLabels: 1, stocked: 0.9 },
  niche: { brands: 1, ownLabels: 0, stocked: 0.55 },
};
const BRANDS_WITH_EVERY_PACK = 2;
const OWN_LABEL_PRICE = 0.8;
const BRAND_SPREAD = 0.09;
const PRODUCT_SPREAD = 0.05;

/** One brand's pack of a product, and the chains that sell it. */
export interface Listing {
  product: Product;
  brand: Brand;
  ownLabel: boolean;
  pack: Pack;
  /** In euros, before each chain sets its own. */
  price: number;
  chains: readonly Chain[];
}

export function listingsOf(product: Product): Listing[] {
  const makers = pickSome(product.makers, REACHES[product.reach].brands, (brand) => brand.en + product.en);
  return Object.entries(product.packs).flatMap(([text, price], index) => {
    const pack = parsePack(text);
    const branded = makers.map((brand) => brandListing(product, brand, pack, price));
    // Only the first pack, the usual one, comes from every chosen brand and as own labels. Further
    // packs come from the first two brands at most.
    return index === 0
      ? [...branded, ...ownLabelListings(product, pack, price)]
      : branded.slice(0, BRANDS_WITH_EVERY_PACK);
  });
}

function brandListing(product: Product, brand: Brand, pack: Pack, goingPrice: number): Listing {
  // The two factors multiply: a going price of 2.00 ends between about 1.73 (0.91 × 0.95) and 2.29
  // (1.09 × 1.05).
  const price = goingPrice * spread(BRAND_SPREAD, brand.en) * spread(PRODUCT_SPREAD, brand.en, product.en);
  const chains = stockists(product.reach, `${brand.en} ${product.en} ${pack.en}`);
  return { product, brand, ownLabel: false, pack, price, chains };
}

function ownLabelListings(product: Product, pack: Pack, goingPrice: number): Listing[] {
  // Chains without an own label drop out before the draw, so they can't use up a place in it.
  const labels = CHAINS.flatMap((chain) => (chain.ownLabel ? [{ chain, brand: chain.ownLabel }] : []));
  const chosen = pickSome(labels, REACHES[product.reach].ownLabels, ({ chain }) => chain.id + product.en);
  const price = goingPrice * OWN_LABEL_PRICE;
  return chosen.map(({ chain, brand }) => ({ product, brand, ownLabel: true, pack, price, chains: [chain] }));
}

function stockists(reach: Reach, name: string): Chain[] {
  // A chain with a range of 0.8 stocks a common product when its lot is below 0.8 × 0.9 = 0.72.
  const chains = CHAINS.filter(({ id, range }) => chance('stocked', id, name) < range * REACHES[reach].stocked);
  // If every chain misses, one is drawn, so no listing is left without a price.
  return chains.length > 0 ? chains : pickSome(CHAINS, 1, ({ id }) => id + name);
}
