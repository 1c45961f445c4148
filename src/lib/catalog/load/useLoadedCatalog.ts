import { useQuery } from '@tanstack/react-query';
import { catalogFoodsIfLoaded, loadCatalogFoods } from './catalog';

/** While `wanted`, has the catalog loaded and draws the caller again once it is in. */
export function useLoadedCatalog(wanted: boolean): void {
  const waiting = wanted && !catalogFoodsIfLoaded();
  useQuery({
    queryKey: ['catalog-loaded'],
    queryFn: () => loadCatalogFoods().then(() => true),
    enabled: waiting,
    subscribed: waiting,
    // The built-in foods load without a network, and the next caller repeats a load that failed.
    networkMode: 'always',
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
}
