import { QueryObserver, queryOptions, useQueryClient } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';
import { whenIdle } from '@/platform/launch/idle';
import { catalogFoodsIfLoaded, loadCatalogFoods } from './catalog';

const catalogLoaded = queryOptions({
  queryKey: ['catalog-loaded'],
  queryFn: async () => {
    await loadCatalogFoods();
    await new Promise<void>(whenIdle);
    return true;
  },
  // The built-in foods load without a network, and the next caller repeats a load that failed.
  networkMode: 'always',
  retry: false,
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
});

/**
 * While `wanted`, has the catalog loaded, and draws the caller again once it is in and nothing more urgent is left. Whole
 * lists of pictures and scores call this, so they are drawn as a transition, which a press can interrupt.
 */
export function useLoadedCatalog(wanted: boolean): void {
  const queryClient = useQueryClient();
  const [, setLoaded] = useState(false);
  const waiting = wanted && !catalogFoodsIfLoaded();

  useEffect(() => {
    if (!waiting) return;
    const observer = new QueryObserver(queryClient, catalogLoaded);
    function drawOnceLoaded() {
      if (observer.getCurrentResult().isSuccess) startTransition(() => setLoaded(true));
    }
    const stop = observer.subscribe(drawOnceLoaded);
    drawOnceLoaded();
    return stop;
  }, [queryClient, waiting]);
}
