import { useQuery } from '@tanstack/react-query';
import { useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { pricesQuery } from '@/lib/catalog/packs/foodPrices';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import { shownOffers } from '@/lib/prices/product/shownOffers';

/** The food's prices once they are known, and those of its offers that concern the user. */
export function usePrices(food: Food) {
  const { data: prices } = useQuery(pricesQuery(food));
  return { prices, offers: shownOffers(prices, useChosenChains(), useUiLocale()) };
}
