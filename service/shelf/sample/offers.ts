import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { toCents, toEuros } from '@/lib/prices/cents';
import { roundTo, roundToStep } from '@/lib/values/numbers';
import { chance, spread } from './chance';
import type { Listing } from './listings';

/** No chain is cheap throughout: each is keener in some aisles than in others. */
const AISLE_SPREAD = 0.05;
const PRICE_SPREAD = 0.03;
const ON_OFFER_SHARE = 0.05;
/** Less than a fifth is no offer to the shop's filter. */
const SAVING = { least: 0.2, most: 0.35, step: 0.05 };
const ROUND_PRICES_FROM = 5;

/** Cheapest first, as the app expects. */
export function offersOf(listing: Listing, id: string): ShelfOffer[] {
  return listing.chains.map((chain) => offerAt(chain.id, listing, id)).sort((a, b) => a[1] - b[1]);
}

function offerAt(chain: string, { product, pack, price }: Listing, id: string): ShelfOffer {
  const usual = priceTag(price * spread(AISLE_SPREAD, chain, product.aisle.en) * spread(PRICE_SPREAD, chain, id));
  const perUnit = (euros: number) => roundTo(euros / pack.size.q, 2);
  if (chance('offer', chain, id) >= ON_OFFER_SHARE) return [chain, usual, perUnit(usual), 0];

  const saving = roundToStep(SAVING.least + (SAVING.most - SAVING.least) * chance('saving', chain, id), SAVING.step);
  const reduced = toEuros(Math.floor(toCents(usual) * (1 - saving)));
  return [chain, reduced, perUnit(reduced), 1, usual];
}

/** Small prices go by the cent; larger ones end in nine. */
function priceTag(euros: number): number {
  return roundTo(euros < ROUND_PRICES_FROM ? euros : roundTo(euros, 1) - 0.01, 2);
}
