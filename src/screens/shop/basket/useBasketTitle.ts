import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';

/** None while the open basket is not saved. */
export function useSavedName(): string | undefined {
  return useBasket(({ saved, activeId }) => saved.find(({ id }) => id === activeId)?.name);
}

export function useBasketTitle(): string {
  const t = useT();
  return useSavedName() ?? t.basketTitle;
}
