import { useQuery } from '@tanstack/react-query';
import { whenIdle } from '@/platform/launch/idle';
import { catalogFoodsIfLoaded, loadCatalogFoods } from './catalog';

async function loadAndRest(): Promise<true> {
  await loadCatalogFoods();
  await new Promise<void>(whenIdle);
  return true;
}

/** While `wanted`, has the catalog loaded, and draws the caller again once it is in and nothing more urgent is left. */
export function useLoadedCatalog(wanted: boolean): void {
  const waiting = wanted && !catalogFoodsIfLoaded();
  useQuery({
    queryKey: ['catalog-loaded'],
    queryFn: loadAndRest,
    enabled: waiting,
    subscribed: waiting,
    // Whole lists of pictures and scores call this, and would be drawn when the load begins too.
    notifyOnChangeProps: ['data'],
    // The built-in foods load without a network, and the next caller repeats a load that failed.
    networkMode: 'always',
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
}
