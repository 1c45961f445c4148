import type { UiLocale } from '@/i18n/locale';
import type { PriceList, PriceOffer } from '@/lib/catalog/shelf/prices';
import { type ChainSet, isChosen } from '../basket/chains';
import { chainName } from '../shelf/names';

/** Unit prices are rounded to the cent, so the same pack never works out exactly alike. */
const PACK_TOLERANCE = 0.01;

/** The offers of the chosen chains, the cheapest first, under the names that the interface gives the chains. */
export function shownOffers(prices: PriceList | null | undefined, chains: ChainSet, locale: UiLocale): PriceOffer[] {
  return (prices?.offers ?? [])
    .filter(({ retailer }) => isChosen(retailer, chains))
    .map((offer) => ({ ...offer, name: chainName(offer.retailer, offer.name, locale) }));
}

/** Whether one unit price speaks for all the offers. */
export function isSamePackEverywhere(offers: readonly PriceOffer[]): boolean {
  const packsPerUnit = offers.map(({ perUnit, price }) => perUnit / price);
  const [first = 0] = packsPerUnit;
  return first > 0 && packsPerUnit.every((packs) => Math.abs(packs - first) <= PACK_TOLERANCE * first);
}
